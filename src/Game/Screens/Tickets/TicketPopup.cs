/*
 * Connects the popup's controls with its model TicketBuy<T>: OnOpen subscribes Refresh, Refresh
 * keeps the offer and redraws from it, and clicks go back through the offer's delegates.
 */
using LanternMarch.UI;
using LanternMarch.UIData;

namespace LanternMarch.UITickets;

/// <summary>Sells tickets of one kind for jewels.</summary>
public abstract partial class TicketPopup<T>(TicketKind kind, string boughtForm = "") : UIObject where T : TicketBuy<T>, new()
{
    TicketOffer _data;

    public override void OnOpen(object? param)
    {
        base.OnOpen(param);
        Follow(TicketBuy<T>.In, Refresh);
    }

    void Refresh(TicketOffer data)
    {
        // Kept before the buttons are set, because Offer reads _data; the click handlers use it
        // later.
        _data = data;
        ticket.Refresh();
        tmpJewelCount.Show(data.curJewel);
        tmpTicketCount.SetFormat(boughtForm, data.ticketBoughtCnt, data.ticketBuyMaxCnt);
        Offer(btn1Buy, 1, data.ticketCost);
        Offer(btnAllBuy, data.ticketBuyPossibleCnt, data.ticketCostMax);
    }

    /// <summary>
    /// Needs something left to buy and enough jewels: with 50 jewels a price of 50 is on, one of 51
    /// is off.
    /// </summary>
    void Offer(DealButton button, int count, int price) =>
        button.Offer($"X {count}", $"{price:N0}", isOn: _data.ticketBuyPossibleCnt > 0 && _data.curJewel >= price);

    void OnClick1Buy() => _data.onBuy(1);
    void OnClickAllBuy() => _data.onBuy(_data.ticketBuyPossibleCnt);
    void OnClickPlus() => _data.onPlus();
}

/// <summary>
/// The UIData prefix picks the model, since this popup has the same name.
/// </summary>
public sealed class DunTicketBuy() : TicketPopup<UIData.DunTicketBuy>(TicketKind.dun, "({0}/{1})");
public sealed class Pop_EliteDungeonTicketBuy() : TicketPopup<EliteDungeonTicketBuy>(TicketKind.elite, "{0}/{1}");
public sealed class DunDropTicketBuy() : TicketPopup<UIData.DunDropTicketBuy>(TicketKind.dundrop);
public sealed class PvpTicketBuy() : TicketPopup<UIData.PvpTicketBuy>(TicketKind.pvp);
