/*
 * Hands weapon changes to Client, then counts them for quests and has the red dot checked again.
 * Levels and transcendences count only if Client carried them out, and by then the record holds
 * the new values. For equipping, the record is changed before Client is called, as Client only
 * reports it.
 */
using LanternMarch.UserData;
using static LanternMarch.CondiInfo.ValueType;
using static LanternMarch.Constant;

namespace LanternMarch;

public sealed partial class Logic_Network
{
    public void RequestWeaponUpgrade(string weaponID) => TellLevels(weaponID, Client.In.WeaponUpgrade(weaponID) ? 1 : 0);

    /// <summary>Raises a weapon by as many levels as possible.</summary>
    public void RequestWeaponUpgrades(string weaponID) => TellLevels(weaponID, Client.In.WeaponUpgrades(weaponID));

    public void RequestWeaponTranscend(string weaponID)
    {
        if (!Client.In.WeaponTranscend(weaponID)) return;
        CondiMan.BroadCast(ConditionKind.weaponCw, 0, null, add, 1);
        CondiMan.BroadCast(ConditionKind.weaponCw, 1, weaponID, cur, Record.weapons.GetWeaponCwLv(weaponID, 0));
        // A transcended weapon can be raised further, which may switch on its red dot.
        NotiMan.In.CheckNotiCondition(NotiConKind.weapon);
    }

    /// <summary>Screens call <see cref="Logic_Weapon.WeaponEquip"/>.</summary>
    public void RequestWeaponEquip(string actorID, string weaponID)
    {
        // Logic_Weapon.WeaponEquip has put the weapon in the record by now, so only the report and
        // the quest counts remain.
        Client.In.WeaponEquip(actorID, weaponID);
        CondiMan.BroadCast(ConditionKind.weaponEquip, 0, null, add, 1);
        CondiMan.BroadCast(ConditionKind.weaponEquip, 1, weaponID, add, 1);
        CondiMan.BroadCast(ConditionKind.weaponEquip, 2, actorID, add, 1);
        NotiMan.In.CheckNotiCondition(NotiConKind.weapon);
    }

    /// <summary>Has all hunters equip the weapons of a saved set.</summary>
    public void RequestWeaponPresetLoad(string setId)
    {
        if (Record.wPresets.Get(setId) is not { } preset) return;
        Record.hunters.SetEquipPreset(preset.weapons);
        Logic_UserTeam.In.ChangedEquipAll();
        // The set is already in the record, so this loop only reports it, weapon by weapon, under
        // the hunter taken from the weapon's ID.
        foreach (var weapon in preset.weapons) Client.In.WeaponEquip(Weapons.ExtractHunter(weapon), weapon);
        Tell(EVENT.REFRESH_UI, EVENT.REFRESH_SCROLLVIEW);
        NotiMan.In.CheckNotiCondition(NotiConKind.weapon);
    }

    static void TellLevels(string weaponID, int gained)
    {
        // Zero means that Client refused, so nothing is counted.
        if (gained == 0) return;
        CondiMan.BroadCast(ConditionKind.weaponLv, 0, null, add, gained);
        // Event 0 adds the gain, while this one gives the level reached: from level 3 to 8, they
        // send 5 and 8.
        CondiMan.BroadCast(ConditionKind.weaponLv, 1, weaponID, cur, Record.weapons.GetWeaponLv(weaponID, 1));
        CondiMan.BroadCast(ConditionKind.weaponLv, 2, Weapons.ExtractHunter(weaponID), add, 1);
        NotiMan.In.CheckNotiCondition(NotiConKind.weapon);
    }
}
