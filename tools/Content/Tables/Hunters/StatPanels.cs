using LanternMarch.Tables;
using static LanternMarch.STAT;
using static LanternMarch.UISTAT;

namespace LanternMarch.Content;

/// <summary>Which figures each panel shows, in which order.</summary>
static class StatPanels
{
    static readonly (UISTAT Panel, STAT[] Shows)[] panels =
    [
        (HunterBaseStat, [ATK, DEF, MAXHP, CRIT_RATE, CRIT_DMG, ACCURACY, DODGE, DEF_PEN, ATK_SPD, MOV_SPD]),
        (HunterStatAdd, [ATK, DEF, MAXHP, CRIT_RATE, CRIT_DMG, ACCURACY, DODGE, DEF_PEN, ATK_SPD, MOV_SPD]),
        (TeamStatMine, [TEAM_ATK, TEAM_DEF, TEAM_HP, TEAM_CRIT_RATE, TEAM_CRIT_DMG, TEAM_ATK_SPD, TEAM_MOV_SPD, TEAM_LV_UP]),
        (ContentStatMine, [RAID_ATK, RAID_DEF, RAID_HP, PVP_ATK, PVP_DEF, PVP_HP]),
        (PortraitStat, [ATK, DEF, MAXHP]),
        (NextSamStat, [ATK, DEF, MAXHP]),
        (PlayInfo,
        [
            CUR_THEME_MAX_STAGE, TOTAL_SAMSARA_COUNT, TOTAL_ESSENCE_AMOUNT,
            OFFLINE_STAGE_PER_MIN, OFFLINE_LIMIT_STAGE, OFFLINE_LIMIT_ESSENCE,
        ]),
        (TeamBonus,
        [
            B_MORE_SOUL, B_GET_TIME_DOWN, B_LV_COST_DOWN, H_LV_COST_DOWN, MORE_ESSENCE, OFFLINE_SPEED, STAGE_SKIP, STAGE_SKIP_DOUBLE,
            TEAM_LV_UP, H_MAX_LV_UP, E_LV_DOWN, E_ATK_LV_DOWN, E_DEF_LV_DOWN, E_HP_LV_DOWN,
            FEVER_ATK_UP, FEVER_MOV_SPD_UP, FEVER_GAGE_MORE, FEVER_MAX_BONUS,
        ]),
        (TeamStatBonus,
        [
            TEAM_ATK, TEAM_DEF, TEAM_HP, TEAM_CRIT_RATE, TEAM_CRIT_DMG, TEAM_ACC, TEAM_DODGE, TEAM_DEF_PEN, TEAM_ATK_SPD, TEAM_MOV_SPD,
            TEAM_PVP_ATK, TEAM_PVP_DEF, TEAM_PVP_HP, TEAM_RAID_ATK, TEAM_RAID_HP,
        ]),
    ];

    public static void Fill(TableBook book)
    {
        foreach (var (panel, stats) in panels)
            foreach (var stat in stats)
            {
                var text = StatText.Of(stat);
                book.Get<UIStat.DataSet>().data.Add($"{panel}.{stat}", new()
                {
                    id = $"{panel}.{stat}", typeID = panel, statID = stat, nameLangID = text.Name.In(book),
                    unitLangID = text.Unit is { } unit && !IsPlain(panel, stat) ? unit.In(book) : 0,
                });
            }
    }

    /// <summary>A fighter's own strength and speed are numbers; everywhere else the same figures are percentages on them.</summary>
    static bool IsPlain(UISTAT panel, STAT stat) =>
        panel is HunterBaseStat or PortraitStat or NextSamStat && stat is ATK or DEF or MAXHP or MOV_SPD;
}
