using LanternMarch.Tables;

namespace LanternMarch;

public static class DuelPoints
{
    /// <summary>The ranking points of a duel, after so many wins in a row.</summary>
    public static int Of(PvpResultType result, int winStack)
    {
        var row = PvpSingleReward.Get(result.ToString())!;
        return row.point + (result == PvpResultType.win
            ? Math.Min(row.bonusMax, row.bonus * Math.Max(0, winStack - 1))
            : winStack * Math.Min(row.bonusMax, row.bonus));
    }
}
