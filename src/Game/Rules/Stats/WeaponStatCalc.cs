using LanternMarch.Tables;

namespace LanternMarch;

/// <summary>Adds the bonuses of weapons: some count as soon as a weapon is owned, others while it is equipped.</summary>
public static class WeaponStatCalc
{
    public static void CalcOwnsOptions(DicStat stats, IEnumerable<GD.Weapon> weapons)
    {
        foreach (var weapon in weapons)
            if (Weapon.Get(weapon.id) is { } row)
                Add(stats, weapon, row.grade, [row.opt_own_01, row.opt_own_02, row.opt_own_03, row.opt_own_04]);
    }

    public static void CalcEquipsOptions(DicStat stats, IEnumerable<GD.Weapon> weapons)
    {
        foreach (var weapon in weapons) CalcEquipOptions(stats, weapon);
    }

    public static void CalcEquipOptions(DicStat stats, GD.Weapon equip)
    {
        if (Weapon.Get(equip.id) is { } row)
            Add(stats, equip, row.grade, [row.opt_01, row.opt_02, row.opt_03, row.opt_04]);
    }

    /// <summary>All of one hunter's weapons, of which he has equipped one or none.</summary>
    public static void CalcOptions(DicStat stats, IReadOnlyCollection<GD.Weapon> owns, string? equip)
    {
        CalcOwnsOptions(stats, owns);
        if (owns.FirstOrDefault(weapon => weapon.id == equip) is { } equipped)
            CalcEquipOptions(stats, equipped);
    }

    static void Add(DicStat stats, GD.Weapon weapon, int grade, ReadOnlySpan<STAT> options)
    {
        foreach (var option in options)
            if (option != STAT.NONE)
                Stat.AccumulateWeaponStat(stats, option, grade, weapon.lv, weapon.cw);
    }
}
