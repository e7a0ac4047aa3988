/*
 * Both steps run alike: look the weapon up, stop at its limit, pay, then change the record. Prices
 * depend on the level or cw before the step, so paying has to come first. The highest level is
 * looked up by cw, which is why IsMaxLv has to be asked anew after Transcend.
 */
using LanternMarch.Tables;
using LanternMarch.UserData;

namespace LanternMarch;

/// <summary>Raises and transcends weapons in a record, for their price. False, and nothing happens, where no step is left.</summary>
public static class WeaponSteps
{
    public static bool IsMaxLv(Weapons.Data weapon) => weapon.GetLv() >= Rules.GetWeaponMaxLv(weapon.GetCw());
    public static bool IsMaxCwLv(Weapons.Data weapon) => weapon.GetCw() >= Rules.Db.data.maxItemCwLv;

    /// <summary>At its highest level a weapon is transcended without jewels.</summary>
    public static int GetCwJewelCost(string id, Weapons.Data weapon) =>
        IsMaxLv(weapon) ? 0 : WeaponCwCost.GetJewelCost(Weapons.ExtractGrade(id), weapon.GetCw());

    public static bool Upgrade(UserDataCore record, string id)
    {
        if (record.weapons.GetWeapon(id) is not { } weapon || IsMaxLv(weapon)) return false;
        record.Pay(BigsetKind.stone, WeaponUpgrade.GetRequireStone(weapon.GetLv(), Weapons.ExtractGrade(id)));
        record.weapons.WeaponUpgrade(id);
        // The raise stands even if the count is below zero: at -2, two missing copies are logged
        // and the count goes back to 0.
        if (weapon.count >= 0) return true;
        Log.UD.E("{0} copies of the weapon {1} are missing.", -weapon.count, id);
        weapon.count = 0;
        return true;
    }

    public static bool Transcend(UserDataCore record, string id)
    {
        if (record.weapons.GetWeapon(id) is not { } weapon || IsMaxCwLv(weapon)) return false;
        record.Pay(BigsetKind.stoneCw, WeaponCwCost.GetCwStoneCost(Weapons.ExtractGrade(id), weapon.GetCw()));
        record.Pay(AssetKind.jewel, GetCwJewelCost(id, weapon));
        weapon.AddCw();
        return true;
    }
}
