/*
 * Lays out the ticket popup for the kind that the subclass names: the ticket and its use, a line
 * on price and purchases, then the player's jewels and two buy buttons. Build keeps the controls
 * that change in fields, and Refresh fills those whenever an offer arrives, so the buttons start
 * with empty captions.
 */
using LanternMarch.Tables;
using LanternMarch.UI;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UITickets;

partial class TicketPopup<T>
{
    CurrencyPill tmpJewelCount;
    TicketBase ticket;
    Label tmpTicketCount;
    DealButton btn1Buy, btnAllBuy;

    protected override void Build() => this.With(
        PopupFrame(Say(Assets.Get(kind)!.nameLangID), "ticket", Close).With(
            Row(gap: 28).Size(592, 144).With(
                Area().Size(144, 144).With(Ornament("halo").Size(230, 230), Picture(Assets.GetSprite(kind.ToStr()), 120)),
                Column(gap: 6).With(
                    ticket = TicketCounter(kind, Theme.Moment),
                    Label(SayUse(), Theme.Speech).Width(420))),
            Row(gap: 8, Align.Right).Size(592, 24).With(
                Label(GetsDearer ? Say("Each costs more than the last.", "살 때마다 비싸집니다.") : "", Theme.SmallBody).Grow(),
                Label(boughtForm == "" ? "" : Say("Bought today", "오늘 산 것"), Theme.Small),
                tmpTicketCount = Label("", Theme.Number)),
            Row(gap: 16).With(
                Area().Size(160, 64).With(tmpJewelCount = CurrencyPill("jewel", more: OnClickPlus).At(Align.Left, 12)),
                btn1Buy = DealButton(ButtonKind.Primary, "", "jewel", clicked: OnClick1Buy).Size(200, 64),
                btnAllBuy = DealButton(ButtonKind.Price, "", "jewel", clicked: OnClickAllBuy).Size(200, 64))));

    /// <summary>
    /// True when the kind's table row raises the price with each purchase. A kind whose row came
    /// back null would throw here, while the popup is being built.
    /// </summary>
    bool GetsDearer => Tables.Tickets.Get(kind.ToStr())!.buyPriceInc > 0;

    /// <summary>
    /// The last arm is the one TicketKind.elite gets. A new kind would fall into it as well, so
    /// give each its own arm.
    /// </summary>
    string SayUse() => kind switch
    {
        TicketKind.dun => Say("Opens one floor of the Sunken Temple.", "가라앉은 사원의 한 층을 엽니다."),
        TicketKind.dundrop => Say("Draws other spoils before you go down.", "내려가기 전에 전리품을 다시 뽑습니다."),
        TicketKind.pvp => Say("Lets you into the ring for one duel.", "결투장에 한 번 들어갑니다."),
        _ => Say("Opens the City of Dark Wind once.", "풍도지옥의 문을 한 번 엽니다."),
    };
}
