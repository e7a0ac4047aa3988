using LanternMarch.Network;
using LanternMarch.Network.Packet;
using LanternMarch.Tables;
using LanternMarch.UserData;

namespace LanternMarch.Services;

/// <summary>Raises and transcends weapons step by step, then equips some.</summary>
static class WeaponCombo
{
    internal static WeaponComboRes Run(Visit visit, WeaponComboReq req)
    {
        foreach (var step in req.lvUps ?? [])
            if (visit.Record.weapons.GetWeapon(step.weapon) is not { } weapon) Log.Svr.E("The weapon {0} is not owned.", step.weapon);
            else if (step.cw == true) Transcend(visit.Record, step.weapon, weapon);
            else Upgrade(visit.Record, step.weapon, weapon);
        foreach (var equip in req.equips ?? []) visit.Record.hunters.SetWeaponEquip(equip.hunter, equip.weapon);
        return new();
    }

    static void Upgrade(UserDataCore record, string id, Weapons.Data weapon)
    {
        // Before the price, which is nothing past the table's last row.
        if (weapon.GetLv() >= Rules.GetWeaponMaxLv(weapon.GetCw()))
        {
            Log.Svr.E("The weapon {0} has its highest level.", id);
            return;
        }
        var grade = Weapons.ExtractGrade(id);
        record.Pay(BigsetKind.stone, WeaponUpgrade.GetRequireStone(weapon.GetLv(), grade));
        record.weapons.WeaponUpgrade(id);
        if (weapon.count >= 0) return;
        Log.Svr.E("{0} copies of the weapon {1} are missing.", -weapon.count, id);
        weapon.count = 0;
    }

    static void Transcend(UserDataCore record, string id, Weapons.Data weapon)
    {
        if (weapon.GetCw() >= Rules.Db.data.maxItemCwLv)
        {
            Log.Svr.E("The weapon {0} can't be transcended any more.", id);
            return;
        }
        var (grade, cw) = (Weapons.ExtractGrade(id), weapon.GetCw());
        record.Pay(BigsetKind.stoneCw, WeaponCwCost.GetCwStoneCost(grade, cw));
        // At its highest level a weapon needs no jewels.
        if (weapon.GetLv() < Rules.GetWeaponMaxLv(cw)) record.Pay(AssetKind.jewel, WeaponCwCost.GetJewelCost(grade, cw));
        weapon.AddCw();
    }
}
