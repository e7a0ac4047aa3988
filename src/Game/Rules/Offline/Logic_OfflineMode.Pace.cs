using LanternMarch.Tables;

namespace LanternMarch;

public sealed partial class Logic_OfflineMode
{
    /// <summary>The stage up to which the hunters march on while the player is away.</summary>
    public static int GetOfflineLimitStage(int maxStage, int curStage) =>
        Math.Max(curStage, (int)Math.Ceiling(Rules.Db.data.offlineLimitStage * maxStage / 100));

    public static double GetOfflineStagePerMin(StatTeam team) => team[STAT.OFFLINE_SPEED] * 0.01f + 2;
}
