using LanternMarch.Tables;
using LanternMarch.UserData;
using static LanternMarch.Constant;

namespace LanternMarch.UIData;

/// <summary>What tickets of a kind cost: one of them, and a pack.</summary>
public sealed class TicketOffer : IUIData
{
    public int curJewel;

    /// <summary>How many tickets were bought today, and how many may be.</summary>
    public int ticketBoughtCnt, ticketBuyMaxCnt;

    /// <summary>How many a pack holds.</summary>
    public int ticketBuyPossibleCnt;
    public int ticketCost, ticketCostMax;
    public Action onPlus = () => { };
    public Action<int> onBuy = _ => { };
}

/// <summary>Sells tickets for jewels: a pack of a certain size or, without one, all that are left today.</summary>
public abstract class TicketBuy<T>(TicketKind kind, int pack = 0) : UIDataBase<T, TicketOffer> where T : TicketBuy<T>, new()
{
    protected const int BUY_MAX = 10;

    Ticket Ticket => UserDataMan.data.tickets[kind];

    protected override void OnOpenUI()
    {
        Hear(EVENT.REFRESH_UI, PushSoon);
        Hear(EVENT.CHANGE_TICKET, PushSoon);
    }

    public override void SetData(object? param)
    {
        var (offer, ticket, now) = (Db, Ticket, TimeSvr.NowJs);
        offer.curJewel = UserDataMan.data.asset.jewel;
        offer.ticketCost = ticket.CalcBuyPrice(1, now); // also resets what was bought yesterday, so it comes first
        (offer.ticketBoughtCnt, offer.ticketBuyMaxCnt) = (ticket.bc, ticket.tbl.buyCountLimit);
        offer.ticketBuyPossibleCnt = pack > 0 ? pack : offer.ticketBuyMaxCnt - offer.ticketBoughtCnt;
        offer.ticketCostMax = ticket.CalcBuyPrice(offer.ticketBuyPossibleCnt, now);
        (offer.onPlus, offer.onBuy) = (OnPlus, OnBuy);
    }

    void OnPlus() => UIID.Pop_Shop.Open(new Shop.OpenData(Shop.ShopKind.jewel));

    void OnBuy(int count)
    {
        if (UserDataMan.data.asset.CheckEnough(AssetKind.jewel, Ticket.CalcBuyPrice(count, TimeSvr.NowJs)))
            Logic_Network.In.RequestBuyTicket(kind.ToStr(), count);
        else
            Log.UI.W("티켓 구매비용 부족");
    }
}

public sealed class DunTicketBuy() : TicketBuy<DunTicketBuy>(TicketKind.dun);
public sealed class EliteDungeonTicketBuy() : TicketBuy<EliteDungeonTicketBuy>(TicketKind.elite);
public sealed class DunDropTicketBuy() : TicketBuy<DunDropTicketBuy>(TicketKind.dundrop, BUY_MAX);
public sealed class PvpTicketBuy() : TicketBuy<PvpTicketBuy>(TicketKind.pvp, BUY_MAX);
