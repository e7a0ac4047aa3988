using LanternMarch.Tables;
using LanternMarch.UserData;

namespace LanternMarch;

/// <summary>The free reward for an absence (x1), and the same once more for jewels (x2).</summary>
public enum OfflineRewardKind { x1 = 1, x2 = 2 }

// How far the hunters march on while the player is away.
public sealed partial class Logic_OfflineMode
{
    public static double GetOfflineStagePerMin(StatTeam team) => team[STAT.OFFLINE_SPEED] * 0.01f + 2;
    public static double GetOfflineStagePerSec(StatTeam team) => GetOfflineStagePerMin(team) / 60;

    /// <summary>The highest stage that the hunters reach during an absence, however long it is.</summary>
    public static int GetOfflineLimitStage(int maxStage, int curStage) =>
        Math.Max(curStage, (int)Math.Ceiling(Rules.Db.data.offlineLimitStage * maxStage / 100));

    /// <summary>The stage that the hunters reach from baseStage in the current hell, after so many seconds.</summary>
    public static int CalcReach(UserDataCore record, OfflineRewardKind kind, int baseStage, double stagePerSec, int seconds)
    {
        var gained = (int)(stagePerSec * seconds) * (kind == OfflineRewardKind.x2 ? 2 : 1);
        return Math.Min(baseStage + gained, GetOfflineLimitStage(record.stageInfo.GetMaxStage(), baseStage));
    }
}
