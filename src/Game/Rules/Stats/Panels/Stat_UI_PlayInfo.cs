/*
 * Fills the panel from three sources: counters in the record, the offline rules and the rebirth
 * rules. The base class calls Find for each table row, and Write passes each stored value through
 * Tell. The hunter id plays no part here.
 */
using LanternMarch.Tables;
using LanternMarch.UserData;

namespace LanternMarch.NStat;

/// <summary>How far the player has come, and what an absence or a rebirth brings him.</summary>
public sealed class Stat_UI_PlayInfo(UserDataCore record, TeamStage team) : Stat_UI(UISTAT.PlayInfo)
{
    protected override BigNum? Find(UIStat.Data row, string actorID)
    {
        var maxStage = record.stageInfo.GetMaxStage();
        switch (row.statID)
        {
            case STAT.CUR_THEME_MAX_STAGE: return maxStage;
            case STAT.TOTAL_SAMSARA_COUNT: return record.playInfo.totalSamCount;
            case STAT.TOTAL_ESSENCE_AMOUNT: return record.playInfo.totalEssence;
            // With 0 as the current stage, only the share of the best stage counts: at 50 percent,
            // a best stage of 101 gives 50.5, rounded up to 51.
            case STAT.OFFLINE_LIMIT_STAGE: return Logic_OfflineMode.GetOfflineLimitStage(maxStage, 0);
            case STAT.OFFLINE_STAGE_PER_MIN: return Logic_OfflineMode.GetOfflineStagePerMin(team.teamStat);
            case STAT.OFFLINE_LIMIT_ESSENCE: return GetEssence(Logic_OfflineMode.GetOfflineLimitStage(maxStage, 0));
            default:
                LogEx.E(Log.to, "알수없는 스탯 {0}", row.statID);
                // Unlike null, zero overwrites the figure, so the line counts as nothing.
                return BigNum.zero;
        }
    }

    /// <summary>Stages and rebirths in full, as everywhere else: stage 1003 is no "1.0a".</summary>
    protected override string Tell(UIStat.Data row, BigNum value) =>
        row.statID is STAT.CUR_THEME_MAX_STAGE or STAT.OFFLINE_LIMIT_STAGE or STAT.TOTAL_SAMSARA_COUNT
            ? $"{(int)(double)value}" : base.Tell(row, value);

    /// <summary>
    /// Uses the current hell's essence ratio and the team's essence bonus.
    /// </summary>
    BigNum GetEssence(int stage) =>
        Logic_Samsara.GetSamsaraObtainEssence(SAMSARA_KIND.x1, record.stageInfo.theme, stage, team.teamStat);
}
