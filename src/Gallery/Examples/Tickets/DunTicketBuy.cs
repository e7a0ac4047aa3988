/*
 * Shows the key shop's data and keeps it current. OnOpen follows the model, and each Refresh
 * stores the data for the button handlers and redraws the texts.
 */
namespace LanternMarch.Gallery;

/// <summary>A small popup: sells keys to the temple for jewels.</summary>
sealed partial class DunTicketBuy : UIObject
{
    UIData.DunTicketBuy.Data _data;

    public override void OnOpen(object? param)
    {
        base.OnOpen(param);
        Follow(UIData.DunTicketBuy.In, Refresh);
    }

    void Refresh(UIData.DunTicketBuy.Data data)
    {
        _data = data;
        // Both buttons need keys left and enough jewels: with 100 jewels and prices of 30 and 120,
        // only the single key can be bought.
        var isLeft = data.ticketBuyPossibleCnt > 0;
        jewels.Show(data.curJewel);
        ticket.Refresh();
        bought.Text = $"({data.ticketBoughtCnt}/{data.ticketBuyMaxCnt})";
        possible.Text = $"X {data.ticketBuyPossibleCnt}";
        (one.Text, one.Interactable) = ($"{data.ticketCost}", isLeft && data.curJewel >= data.ticketCost);
        (all.Text, all.Interactable) = ($"{data.ticketCostMax}", isLeft && data.curJewel >= data.ticketCostMax);
    }
}
