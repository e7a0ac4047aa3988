using LanternMarch.Tables;
using LanternMarch.UserData;

namespace LanternMarch;

/// <summary>The souls that a team takes in, and what its levels cost of them.</summary>
public static class SoulRules
{
    /// <summary>A discount of d takes d / (d + 100) off the price: 25 takes a fifth, and none ever takes all.</summary>
    public static BigNum GetLvUpCost(StatTeam team, string actorID, int soulLv)
    {
        var isBringer = actorID == Hunters.bringer;
        var cost = isBringer ? BringerLvUpCost.GetLvUpCost(soulLv) : SoulLvUpCost.GetLvUpCost(soulLv);
        double discount = team[isBringer ? STAT.B_LV_COST_DOWN : STAT.H_LV_COST_DOWN];
        return discount == 0 ? cost : cost - cost * (discount / (discount + 100));
    }

    /// <summary>Seconds from one delivery of the bringer to the next.</summary>
    public static int GetBringDelay(StatTeam team, UserDataCore record) => Math.Max(1,
        (GetBringer(record)?.delay ?? 0) - team.stats.GetWhole(STAT.B_GET_TIME_DOWN) - GetDelayCutByRebirths(record));

    public static int GetDelayCutByRebirths(UserDataCore record) =>
        Math.Min(record.playInfo.totalSamCount, Rules.Db.data.samBringDelayDecMax);

    /// <summary>Souls of one delivery.</summary>
    public static BigNum GetBringerOutput(StatTeam team, UserDataCore record) =>
        (GetBringer(record)?.output ?? BigNum.zero) * ((double)(team[STAT.B_MORE_SOUL] * 0.01f) + 1);

    public static BigNum GetOutputPerSecond(StatTeam team, UserDataCore record) =>
        GetBringerOutput(team, record) / GetBringDelay(team, record);

    static BringerSoul.Data? GetBringer(UserDataCore record) => BringerSoul.Get(record.hunters.GetSoulLv(Hunters.bringer));
}
