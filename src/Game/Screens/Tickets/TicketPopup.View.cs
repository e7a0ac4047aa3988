using LanternMarch.Tables;
using LanternMarch.UI;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UITickets;

partial class TicketPopup<T>
{
    CurrencyPill tmpJewelCount;
    TicketBase ticket;
    Label tmpTicketCount, txtBuyPossibleMaxCount;
    TextButton btn1Buy, btnAllBuy;

    protected override void Build() => this.With(
        PopupFrame(Say(Assets.Get(kind)!.nameLangID), "ticket", Close).Size(620, 400).With(
            tmpJewelCount = CurrencyPill("jewel", more: OnClickPlus).Free().At(Align.TopRight, 40, 92),
            Row(gap: 20).Free().At(Align.Top, 0, 140).With(
                Picture(Assets.GetSprite(kind.ToStr()), 96),
                ticket = TicketCounter(kind, Theme.Moment),
                Captioned(Label(boughtForm == "" ? "" : Say("Bought today", "오늘 산 것"), Theme.Small),
                    tmpTicketCount = Label("", Theme.Number))),
            Row(gap: 24).Free().At(Align.Bottom, 0, 36).With(
                Captioned(Label("X 1", Theme.Number), btn1Buy = PriceButton("", "jewel", OnClick1Buy).Size(200, 56)),
                Captioned(txtBuyPossibleMaxCount = Label("", Theme.Number),
                    btnAllBuy = PriceButton("", "jewel", OnClickAllBuy).Size(200, 56)))));
}
