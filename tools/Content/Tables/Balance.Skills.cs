using static LanternMarch.STAT;

namespace LanternMarch.Content;

/// <summary>What skills and weapons are worth.</summary>
static partial class Balance
{
    /// <summary>A value by grade: at level 1, what each further level adds, and the factor on both from grade to grade.</summary>
    public sealed record ByGrade(double Start, double Add, double PerGrade);

    /// <summary>What a skill of this kind gives. Null for what no skill gives.</summary>
    public static ByGrade? SkillValue(STAT stat) => stat switch
    {
        // Percent on percent: these decide how far the hunters get, and grow accordingly.
        ATK or DEF or MAXHP => new(10, 5, 1.7),
        PVP_ATK or PVP_DEF or PVP_HP or RAID_ATK or RAID_DEF or RAID_HP => new(15, 8, 1.7),
        TEAM_ATK or TEAM_DEF or TEAM_HP => new(4, 2, 1.6),
        TEAM_PVP_ATK or TEAM_PVP_DEF or TEAM_PVP_HP or TEAM_RAID_ATK or TEAM_RAID_DEF or TEAM_RAID_HP => new(6, 3, 1.6),
        B_MORE_SOUL => new(10, 4, 1.5),

        // Points that only add up. The chances among them have caps.
        CRIT_DMG => new(8, 2, 1.3),
        TEAM_CRIT_DMG => new(3, 0.8, 1.3),
        CRIT_RATE or DODGE or DEF_PEN or ACCURACY or ATK_SPD => new(2, 0.3, 1.15),
        TEAM_CRIT_RATE or TEAM_DODGE or TEAM_DEF_PEN or TEAM_ACC or TEAM_ATK_SPD => new(1, 0.12, 1.15),
        MOV_SPD => new(10, 1, 1.1),
        TEAM_MOV_SPD => new(5, 0.5, 1.1),
        H_LV_COST_DOWN or B_LV_COST_DOWN => new(5, 2, 1.4),
        MORE_ESSENCE => new(4, 1, 1.3),
        OFFLINE_SPEED => new(10, 3, 1.3),
        // With all her skills, the assassin brings the march through stages that it knows in two thirds of the time.
        STAGE_SKIP => new(4, 0.5, 1.1),
        STAGE_SKIP_DOUBLE => new(3, 0.4, 1.1),
        FEVER_ATK_UP => new(10, 3, 1.3),
        FEVER_MOV_SPD_UP or FEVER_GAGE_MORE => new(5, 1, 1.2),
        FEVER_MAX_BONUS => new(5, 1, 1.2),

        // Whole levels and seconds: what is behind the point does not count yet.
        TEAM_LV_UP => new(1, 0.5, 1.3),
        H_MAX_LV_UP => new(20, 4, 1.2),
        E_LV_DOWN => new(1, 0.15, 1.15),
        E_ATK_LV_DOWN or E_DEF_LV_DOWN or E_HP_LV_DOWN => new(1, 0.25, 1.15),
        B_GET_TIME_DOWN => new(1, 0.1, 1),
        _ => null,
    };

    /// <summary>
    /// What a weapon gives. Levels run to 30, and to 50 with what transcending counts for, so a weapon at its best has some
    /// ten times the strength it was found with; the next grade begins where a well-kept one of the last stands.
    /// </summary>
    public static ByGrade? WeaponValue(STAT stat) => stat switch
    {
        ATK or DEF or MAXHP => new(10, 2, 2.8),
        RAID_ATK or RAID_DEF or RAID_HP or PVP_ATK or PVP_DEF or PVP_HP => new(10, 2, 2.2),
        TEAM_ATK or TEAM_DEF or TEAM_HP => new(1, 0.2, 2.2),
        B_MORE_SOUL => new(2, 0.4, 2),
        H_LV_COST_DOWN or B_LV_COST_DOWN => new(1, 0.2, 1.6),
        OFFLINE_SPEED => new(1, 0.1, 1.6),
        MORE_ESSENCE => new(0.5, 0.05, 1.6),
        CRIT_DMG => new(4, 0.4, 1.5),
        CRIT_RATE or DODGE or DEF_PEN or ACCURACY or ATK_SPD => new(1, 0.1, 1.3),
        MOV_SPD => new(5, 0.3, 1.2),
        _ => null,
    };

    /// <summary>
    /// The hunters' active skills: each number at level 1 and what a level adds. The first is mostly the damage of one hit in
    /// percent of attack; all hits of a skill together come to three or four blows for one enemy, or two for everyone near.
    /// </summary>
    public static readonly IReadOnlyDictionary<STAT, (float Start, float Add)[]> ActiveSkills = new Dictionary<STAT, (float, float)[]>
    {
        [DARKKNIGHT_ACTIVE_01] = [(220, 18)],
        [DARKKNIGHT_ACTIVE_02] = [(340, 28)],
        [ASSASSIN_ACTIVE_01] = [(130, 11)], // three hits
        [ASSASSIN_ACTIVE_02] = [(80, 7)], // three hits
        [RAKSHASA_ACTIVE_01] = [(160, 13), (220, 18)], // the first blow, the second
        [RAKSHASA_ACTIVE_02] = [(260, 22), (50, -0.8f)], // and what share of the enemies' blows he feels
        [EXORCIST_ACTIVE_01] = [(32, 2.6f)], // eight times
        [EXORCIST_ACTIVE_02] = [(15, 0.6f), (5, 0.05f)], // percent weaker, seconds
        [VOODOODOCTOR_ACTIVE_01] = [(30, 1.5f), (10, 0), (22, 0)], // his skeletons' share; the levels for a second and a third
        [VOODOODOCTOR_ACTIVE_02] = [(130, 11)], // three bombs
        [DEMONHUNTER_ACTIVE_01] = [(380, 31), (3, 0.05f)], // and the seconds of the mark
        [DEMONHUNTER_ACTIVE_02] = [(75, 6)], // four bolts
        [WITCH_ACTIVE_01] = [(95, 8)], // three bolts
        [WITCH_ACTIVE_02] = [(85, 7)], // five strikes
        [GUMIHO_ACTIVE_01] = [(60, 5)], // ten beads
        [GUMIHO_ACTIVE_02] = [(280, 23)],
        [BARBARIAN_ACTIVE_01] = [(90, 7.5f)], // for five seconds, about as many blows
        [BARBARIAN_ACTIVE_02] = [(60, -1), (4, 0.05f), (3, 0.05f)], // the share he feels, for how long; how long they come to him
        [INQUISITOR_01] = [(2, 1)], // levels off the enemies
        [INQUISITOR_02] = [(250, 21)],
        [RONIN_ACTIVE_01] = [(300, 25), (85, 0.3f), (85, 0.3f), (85, 0.3f), (85, 0.3f), (85, 0.3f)], // each a part of the hit before
        [RONIN_ACTIVE_02] = [(80, 6.5f)], // five cuts
        [FALLENANGEL_ACTIVE_01] = [(15, 1), (6, 0.1f)], // percent stronger, seconds
        [FALLENANGEL_ACTIVE_02] = [(360, 30)],
    };
}
