/*
 * Works out the prices and the number of temple keys left to buy, and carries out a purchase.
 * SetData fills Db from the player's data; the view calls back through onPlus and onBuy. A
 * purchase sends CHANGE_TICKET, which this model hears itself and answers with a new push.
 */
using LanternMarch.DirizuroCommon;
using LanternMarch.Tables;
using LanternMarch.UserData;
using static LanternMarch.Constant;

namespace LanternMarch.UIData;

/// <summary>What keys to the temple cost, and how many more there are today.</summary>
public sealed class DunTicketBuy : UIDataBase<DunTicketBuy, DunTicketBuy.Data>
{
    public sealed class Data : IUIData
    {
        public int curJewel, ticketBoughtCnt, ticketBuyMaxCnt, ticketBuyPossibleCnt, ticketCost, ticketCostMax;
        /// <summary>
        /// Both actions do nothing until SetData sets them, so they can be called at any time.
        /// </summary>
        public Action onPlus = () => { };
        public Action<int> onBuy = _ => { };
    }

    static Ticket Ticket => UserDataMan.data.tickets[TicketKind.dun];

    protected override void OnOpenUI()
    {
        Hear(EVENT.CHANGE_TICKET, PushSoon);
        Hear(EVENT.REFRESH_UI, PushSoon);
    }

    public override void SetData(object? param)
    {
        // One moment for both prices, so that they agree.
        var (ticket, now) = (Ticket, TimeSvr.NowJs);
        Db.curJewel = UserDataMan.data.asset.jewel;
        Db.ticketCost = ticket.CalcBuyPrice(1, now);
        (Db.ticketBoughtCnt, Db.ticketBuyMaxCnt) = (ticket.bc, ticket.tbl.buyCountLimit);
        // With a limit of 5 and 2 bought, 3 are left, and ticketCostMax is the price of those 3
        // together.
        Db.ticketBuyPossibleCnt = Db.ticketBuyMaxCnt - Db.ticketBoughtCnt;
        Db.ticketCostMax = ticket.CalcBuyPrice(Db.ticketBuyPossibleCnt, now);
        (Db.onPlus, Db.onBuy) = (OnPlus, OnBuy);
    }

    void OnPlus() => UIID.Pop_Shop.Open();

    /// <summary>
    /// The price is worked out anew at the click. If the jewels can't be taken, nothing is bought
    /// and no event is sent.
    /// </summary>
    void OnBuy(int count)
    {
        // The game sends a request here. The gallery has nobody to answer it.
        if (!UserDataMan.data.asset.TryUseJewel(Ticket.CalcBuyPrice(count, TimeSvr.NowJs))) return;
        Ticket.BuyTicket(count, TimeSvr.NowJs);
        Broadcaster.SendEvent(EVENT.CHANGE_TICKET);
    }
}
