using LanternMarch.Tables;
using LanternMarch.UserData;

namespace LanternMarch.NStat;

/// <summary>What a hunter's weapons add to his own stats on a panel. In battle they count only while one is equipped.</summary>
public sealed class Stat_Weapon(UserDataCore record)
{
    public readonly DicStat stats = new();

    public void CalculateEquipStat(string actorID)
    {
        stats.Clear();
        var owned = record.weapons.ExportWeapons(Weapon.GetWeaponsHunters(actorID));
        WeaponStatCalc.CalcOptions(stats, owned, record.hunters.GetEquipWeapon(actorID));
    }
}
