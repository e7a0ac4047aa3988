/*
 * Fixed lists of stats, grouped by whose they are: a fighter's own, one hunter's with bonuses, a
 * team's, and a team's in duels. Each list is written out in full, so a stat added to one does not
 * reach the others by itself.
 */
using static LanternMarch.STAT;

namespace LanternMarch.Tables;

public sealed partial class Stat
{
    /// <summary>A fighter's own stats.</summary>
    public static ReadOnlySpan<STAT> GetBaseStats() =>
        [ATK, DEF, MAXHP, HP, DEF_PEN, CRIT_RATE, CRIT_DMG, DODGE, ACCURACY, ATK_SPD, MOV_SPD, ATK_RNG];

    /// <summary>The base stats and one hunter's bonuses in duels and raids.</summary>
    public static ReadOnlySpan<STAT> GetPersonalStats() =>
    [
        ATK, DEF, MAXHP, HP, DEF_PEN, CRIT_RATE, CRIT_DMG, DODGE, ACCURACY, ATK_SPD, MOV_SPD, ATK_RNG,
        PVP_ATK, PVP_DEF, PVP_HP, RAID_ATK, RAID_DEF, RAID_HP,
    ];

    /// <summary>
    /// The first thirteen, up to TEAM_PVP_HP, are the same as in GetPVPTeamStats, so a change to
    /// those concerns both lists.
    /// </summary>
    public static ReadOnlySpan<STAT> GetTeamStats() =>
    [
        TEAM_ATK, TEAM_DEF, TEAM_HP, TEAM_DEF_PEN, TEAM_DODGE, TEAM_ACC, TEAM_CRIT_DMG, TEAM_CRIT_RATE, TEAM_ATK_SPD, TEAM_MOV_SPD,
        TEAM_PVP_ATK, TEAM_PVP_DEF, TEAM_PVP_HP, TEAM_RAID_ATK, TEAM_RAID_DEF, TEAM_RAID_HP,
        B_MORE_SOUL, B_GET_TIME_DOWN, B_LV_COST_DOWN, H_LV_COST_DOWN, MORE_ESSENCE, OFFLINE_SPEED, STAGE_SKIP, TEAM_LV_UP, H_MAX_LV_UP,
        E_ATK_LV_DOWN, E_DEF_LV_DOWN, E_HP_LV_DOWN, E_LV_DOWN,
        FEVER_ATK_UP, FEVER_MOV_SPD_UP, FEVER_GAGE_MORE, FEVER_MAX_BONUS,
        COIN_PILE_MORE_COIN, COIN_PILE_RATE_UP, COIN_PILE_JEWEL_LIMIT_UP,
        HIDE_LV, STAGE_SKIP_DOUBLE, EXPEDIT_RATE_UP, H_ATK_LV_UP, H_DEF_LV_UP, H_HP_LV_UP, GANJI,
    ];

    /// <summary>
    /// Leaves out the raid bonuses and all that follows them in GetTeamStats.
    /// </summary>
    public static ReadOnlySpan<STAT> GetPVPTeamStats() =>
    [
        TEAM_ATK, TEAM_DEF, TEAM_HP, TEAM_DEF_PEN, TEAM_DODGE, TEAM_ACC, TEAM_CRIT_DMG, TEAM_CRIT_RATE, TEAM_ATK_SPD, TEAM_MOV_SPD,
        TEAM_PVP_ATK, TEAM_PVP_DEF, TEAM_PVP_HP,
    ];
}
