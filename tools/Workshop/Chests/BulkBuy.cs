/*
 * Sends a purchase for the product id typed into the field. The button is off from Build until the
 * routine begun in Start has seen the server ready. A click then looks the id up in the shop
 * table, and the product's kind decides between BuyBox and BuyStuff.
 */
using LanternMarch.Network;
using LanternMarch.Tables;
using LanternMarch.UI;
using static LanternMarch.Engine.Parts;

namespace LanternMarch.Workshop;

/// <summary>Buys any product of the shop by its id.</summary>
sealed class BulkBuy : Component, ILoggable
{
    InputField inputField;
    TextButton button;

    public string LogPrefix() => Dbg.Prefix("IAP", "Dummy");

    protected override void Build()
    {
        this.Fit().Also<BulkBuy, Row>(static r => r.Gap = 12).With(
            inputField = Kit.TextField("Product"), button = Kit.PrimaryButton("Buy", OnButtonClick).Size(200, 56));
        SetReadyToBuy(false);
    }

    protected override void Start() => StartRoutine(WaitForServer());

    IEnumerator<Wait> WaitForServer()
    {
        yield return ServerMan.In.WaitForServerReady();
        SetReadyToBuy(true);
    }

    public void OnButtonClick()
    {
        // An unknown id is only logged, and nothing is sent. Both calls pass null for the
        // purchase.
        if (!Shop.Db.data.TryGetValue(inputField.Text, out var product)) this.I("Invalid shop id!");
        else if (product.buyKind == BuyKind.itemBox) Client.In.BuyBox(product.id, purchase: null);
        else Client.In.BuyStuff(product.id, purchase: null);
    }

    public void SetReadyToBuy(bool isReady) => button.Interactable = isReady;
}
