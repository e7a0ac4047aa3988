using LanternMarch.Network;

namespace LanternMarch;

// Changes of weapons come in bursts, and are reported together.
public sealed partial class Client
{
    /// <summary>Raises a weapon by one level; false, and nothing happens, if that isn't possible.</summary>
    public bool WeaponUpgrade(string weaponID)
    {
        if (Logic_Weapon.IsUpgradePossible(weaponID) != Logic_Weapon.UpgradePossibleState.possible) return false;
        PackWeaponCombo.PushUpgrade(weaponID, Record.weapons.GetWeaponLv(weaponID, 1), Logic_Weapon.GetUpgradeCost(weaponID));
        Logic_Weapon.Upgrade(weaponID);
        return true;
    }

    /// <summary>Raises a weapon by as many levels as possible, and returns how many.</summary>
    public int WeaponUpgrades(string weaponID)
    {
        var plan = Logic_Weapon.GetInfoToPossibleLvUp(weaponID);
        if (plan.upCnt < 1)
        {
            this.E("[무기레벨업] upCnt <= 0 인데 강화 시도함");
            return 0;
        }
        var (lv, grade) = (Record.weapons.GetWeaponLv(weaponID, 1), UserData.Weapons.ExtractGrade(weaponID));
        for (var i = 0; i < plan.upCnt; i++)
            PackWeaponCombo.PushUpgrade(weaponID, lv + i, Tables.WeaponUpgrade.GetRequireStone(lv + i, grade));
        Logic_Weapon.Upgrade(weaponID, plan);
        return plan.upCnt;
    }

    /// <inheritdoc cref="WeaponUpgrade"/>
    public bool WeaponTranscend(string weaponID)
    {
        if (Logic_Weapon.IsTranscendPossible(weaponID) != Logic_Weapon.TranscendPossibleState.possible) return false;
        PackWeaponCombo.PushTranscend(weaponID, Record.weapons.GetWeaponCwLv(weaponID, 0), Logic_Weapon.GetCwStoneCost(weaponID));
        Logic_Weapon.Transcend(weaponID);
        return true;
    }

    /// <summary>Only reports that a hunter equipped a weapon: the record is changed already.</summary>
    public void WeaponEquip(string actorID, string weaponID) => PackWeaponCombo.PushEquip(actorID, weaponID);
}
