using LanternMarch.DirizuroCommon;
using LanternMarch.Tables;
using LanternMarch.UserData;

namespace LanternMarch;

// Souls, and the levels that they buy.
public sealed partial class Logic_GameNormalPlay
{
    public static bool IsMaxSoulLv(int soulLv) =>
        soulLv >= Rules.Db.data.maxSoulLv + TeamStat.stats.GetWhole(STAT.H_MAX_LV_UP) || soulLv >= SoulLvUpCost.GetMaxLv();

    /// <summary>
    /// Buys as many levels as there are souls for, up to that number, and tells how many. <see cref="Network.PackStageClear"/> sees that souls
    /// were spent, and reports the levels.
    /// </summary>
    public int HunterSoulLvUp(string hunterID, int upCount)
    {
        var hunters = UserDataMan.data.hunters;
        var level = hunters.GetSoulLv(hunterID);
        var (gained, total) = (0, BigNum.zero);
        for (; gained < upCount && !IsMaxSoulLv(level + gained); gained++)
        {
            var more = total + Logic_UserTeam.In.GetHunterSoulLvUpCost(hunterID, level + gained);
            if (!Run.CheckEnoughSoul(more)) break;
            total = more;
        }
        if (gained == 0) return 0;

        Run.UseSoul(total);
        hunters.AddSoulLv(hunterID, gained);
        Logic_UserTeam.In.ChangedActorData(hunterID);
        Broadcaster.SendEvent(Constant.EVENT.REFRESH_UI);
        CondiMan.BroadCast(ConditionKind.soulLv, 1, hunterID, CondiInfo.ValueType.cur, level + gained);
        return gained;
    }

    /// <summary>To be called when the lantern bearer delivers souls.</summary>
    public void BringerBringSoul(BigNum amount)
    {
        Run.AddSoul(amount);
        Broadcaster.SendEvent(Constant.EVENT.REFRESH_UI);
    }
}
