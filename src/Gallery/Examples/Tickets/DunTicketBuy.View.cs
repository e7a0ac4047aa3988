/*
 * Lays out the key shop: a purse, the ticket counter, and one button for a single key beside one
 * for all that are left.
 */
using LanternMarch.Tables;
using LanternMarch.UI;
using LanternMarch.UserData;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.Gallery;

partial class DunTicketBuy
{
    CurrencyPill jewels;
    TicketBase ticket;
    Label bought, possible;
    TextButton one, all;

    /// <summary>
    /// The handlers are lambdas because _data is not set until the first Refresh. They read it at
    /// the click and so use the newest count and actions.
    /// </summary>
    protected override void Build() => this.With(
        PopupFrame(Say("Temple keys", "사원 열쇠"), "ticket", Close).With(
            jewels = CurrencyPill("jewel", more: () => _data.onPlus()),
            Row(gap: 16).With(Picture(Assets.GetSprite("dun"), 96), ticket = TicketCounter(TicketKind.dun, Theme.Moment), bought = Label("", Theme.Text)),
            Row(gap: 24).With(
                Captioned(Label("X 1", Theme.Number), one = PriceButton("", "jewel", () => _data.onBuy(1))),
                Captioned(possible = Label("", Theme.Number), all = PriceButton("", "jewel", () => _data.onBuy(_data.ticketBuyPossibleCnt))))));
}
