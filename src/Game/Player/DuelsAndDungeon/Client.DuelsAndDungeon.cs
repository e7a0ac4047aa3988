using LanternMarch.Network.Packet;
using LanternMarch.PVP;
using LanternMarch.Tables;
using LanternMarch.UserData;

namespace LanternMarch;

// The dungeon, duels, and the tickets for both. A ticket is spent only with the reply, so that game and backend do it in the same order:
// bought tickets go before free ones, and a purchase may be under way.
public sealed partial class Client
{
    public SentPacket? BuyTicket(string kind, int count)
    {
        // The present price: a new day with lower prices may begin before the reply.
        var price = Record.tickets[kind].CalcBuyPrice(count, TimeSvr.NowJs);
        return Send<BuyTicketRes>(PID.BuyTicket, new BuyTicketReq { kind = kind, count = count }, res =>
        {
            Record.Pay(AssetKind.jewel, price);
            Record.tickets[res.kind].BuyTicket(res.count, res.now);
        });
    }

    /// <summary>Enters the dungeon. With relay, goes on after a defeat for jewels: null if the player has too few.</summary>
    public SentPacket? DunEnter(bool relay) =>
        relay && !Record.asset.TryUseJewel(Rules.Db.data.dunRelayCost) ? null : SendReq(PID.DunEnter, new DunEnterReq { relay = relay });

    /// <summary>Has the weapons of the dungeon's next level drawn again. Null without a ticket for that.</summary>
    public SentPacket? DunReward() => !HasTicket(TicketKind.dundrop)
        ? null
        : Send<DunRewardRes>(PID.DunReward, new DunRewardReq(), res =>
        {
            Record.tickets.Use(TicketKind.dundrop, res.now);
            Record.dungeon.rewards.Clear();
            Record.dungeon.rewards.AddRange(res.rewards);
        });

    /// <summary>Reports a cleared level of the dungeon, which costs a ticket and brings its rewards. Null without a ticket.</summary>
    public SentPacket? DunResult(int clearLv) => !HasTicket(TicketKind.dun)
        ? null
        : Send<DunResultRes>(PID.DunResult, new DunResultReq { lv = clearLv }, res => OnDunResult(res, clearLv));

    static void OnDunResult(DunResultRes res, int clearLv)
    {
        Record.tickets.Use(TicketKind.dun, res.now);
        Record.dungeon.maxLv = Math.Max(Record.dungeon.maxLv, clearLv);
        DungeonRewards.Take(Record);
        LocalData.data.gameCache.dunTheme = "";
        if (res.itemBox != null) Record.boxes.AddVal(res.itemBox, 1);
        Record.bigset.stone += res.stoneCnt;
    }

    /// <summary>Asks for an opponent. Null without a ticket.</summary>
    public SentPacket? PvpEnter(PvpData pvpData) => !HasTicket(TicketKind.pvp)
        ? null
        : Send<PvpEnterRes>(PID.PvpEnter, new PvpEnterReq { data = pvpData }, res => Record.tickets.Use(TicketKind.pvp, res.now));

    /// <summary>The result is the name of a <see cref="PvpResultType"/>.</summary>
    public SentPacket? PvpResult(string result) =>
        Send<PvpResultRes>(PID.PvpResult, new PvpResultReq { result = result }, OnPvpResult);

    static void OnPvpResult(PvpResultRes res)
    {
        (Record.playInfo.pvpRankPoint, Record.playInfo.pvpWinStack) = (res.point, res.winStack);
        foreach (var box in new[] { res.itemBox, res.jewelBox })
            if (StringTools.IsOk(box)) Record.boxes.AddVal(box, 1);
    }

    static bool HasTicket(TicketKind kind) => Record.tickets[kind].CalcTotalCount(TimeSvr.NowJs) > 0;
}
