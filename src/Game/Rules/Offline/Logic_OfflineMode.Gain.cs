using LanternMarch.UserData;

namespace LanternMarch;

public sealed partial class Logic_OfflineMode
{
    public static double GetOfflineStagePerSec(StatTeam team) => (double)(team[STAT.OFFLINE_SPEED] * 0.01) / 60 + 2 / 60.0;

    /// <summary>How far the hunters march in the hell they are in, while the player is away for so many seconds.</summary>
    public static int CalcReach(UserDataCore record, OfflineRewardKind kind, int baseStage, double stagePerSec, int seconds)
    {
        var gained = (int)(stagePerSec * seconds) * (kind == OfflineRewardKind.x2 ? 2 : 1);
        return Math.Min(baseStage + gained, GetOfflineLimitStage(record.stageInfo.GetMaxStage(), baseStage));
    }
}

/// <summary>The reward for an absence, or the same once more for jewels.</summary>
public enum OfflineRewardKind { x1 = 1, x2 = 2 }
