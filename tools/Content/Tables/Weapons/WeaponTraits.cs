using static LanternMarch.STAT;
using static LanternMarch.UserData.Hunters;

namespace LanternMarch.Content;

/// <summary>
/// What a hunter's weapons raise. All raise his attack. Of a grade's four, the first two add one figure each, so there is a choice; the
/// third has both, and the fourth has all three. Each also gives something as soon as it is owned (Kept), so none is worthless.
/// </summary>
sealed record WeaponTraits(STAT First, STAT Second, STAT Third, STAT[] Kept)
{
    public static readonly IReadOnlyDictionary<string, WeaponTraits> All = new Dictionary<string, WeaponTraits>
    {
        [darkKnight] = new(DEF, MAXHP, CRIT_DMG, [TEAM_DEF, RAID_DEF, TEAM_HP, H_LV_COST_DOWN]),
        [assassin] = new(CRIT_RATE, ATK_SPD, CRIT_DMG, [TEAM_ATK, PVP_ATK, OFFLINE_SPEED, B_MORE_SOUL]),
        [rakshasa] = new(MAXHP, CRIT_RATE, DEF, [TEAM_HP, RAID_HP, B_MORE_SOUL, TEAM_ATK]),
        [exorcist] = new(ACCURACY, MAXHP, CRIT_RATE, [TEAM_ATK, MORE_ESSENCE, TEAM_DEF, RAID_ATK]),
        [voodooDoctor] = new(MAXHP, DEF, CRIT_DMG, [TEAM_HP, OFFLINE_SPEED, B_LV_COST_DOWN, RAID_HP]),
        [demonHunter] = new(CRIT_DMG, DEF_PEN, ATK_SPD, [TEAM_ATK, RAID_ATK, H_LV_COST_DOWN, PVP_ATK]),
        [witch] = new(CRIT_DMG, CRIT_RATE, MAXHP, [TEAM_ATK, RAID_ATK, TEAM_DEF, MORE_ESSENCE]),
        [gumiho] = new(DODGE, CRIT_RATE, MAXHP, [B_MORE_SOUL, PVP_HP, TEAM_ATK, B_LV_COST_DOWN]),
        [barbarian] = new(MAXHP, CRIT_DMG, ATK_SPD, [TEAM_HP, PVP_HP, TEAM_ATK, OFFLINE_SPEED]),
        [inquisitor] = new(DEF, DEF_PEN, MAXHP, [TEAM_DEF, PVP_DEF, H_LV_COST_DOWN, RAID_DEF]),
        [ronin] = new(ATK_SPD, CRIT_RATE, CRIT_DMG, [TEAM_ATK, PVP_ATK, B_LV_COST_DOWN, MOV_SPD]),
        [fallenAngel] = new(MAXHP, ACCURACY, DEF, [TEAM_HP, TEAM_ATK, MORE_ESSENCE, TEAM_DEF]),
    };

    /// <summary>By the weapon's place in its grade.</summary>
    public STAT[] Worn(int place) => place switch
    {
        0 => [ATK, First],
        1 => [ATK, Second],
        2 => [ATK, First, Second],
        _ => [ATK, First, Second, Third],
    };
}
