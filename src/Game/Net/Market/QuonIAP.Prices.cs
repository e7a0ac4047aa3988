/*
 * Asks the store for the prices of the products sold for cash and keeps them by product id.
 * RegisterProducts sends the request, TakePrices reads the answer into productMeta through
 * TakePrice, and the getters serve from there. WaitForPrices is a coroutine that watches isAsking
 * and readyToBuy, and offers the player another try while there are no prices. Purchase relies on
 * the same state: it sells only when readyToBuy is set and HasProduct finds the product.
 */
using System.Globalization;
using System.Text.Json;
using LanternMarch.Tables;
using LanternMarch.UI;
using LanternMarch.ZorbePlus.Vakt;

namespace LanternMarch.Network;

public sealed partial class QuonIAP
{
    const float SecondsToAnswer = 15;

    /// <summary>In the currency's main unit, and as the store writes it.</summary>
    public sealed record PriceInfo(double price, string priceStr);

    /// <summary>
    /// By the store's product id, which is also the id of the shop row. Refilled from each answer.
    /// </summary>
    readonly Dictionary<string, PriceInfo> productMeta = [];
    /// <summary>
    /// True from a request until its answer, failure or timeout; WaitForPrices holds while it is
    /// set.
    /// </summary>
    bool isAsking;

    public string currencyCode { get; set; } = "";

    /// <summary>From the first price that bears one.</summary>
    public string currencySymbol { get; set; } = "";

    /// <summary>Asks the store what its products cost here.</summary>
    public void RegisterProducts()
    {
        LogTest("RegisterProducts()", "");
        // Set before the store is called, so that a wait begun right afterwards sees the request
        // as open.
        isAsking = true;
        var answer = this.InTime<string?>(SecondsToAnswer, null, msg =>
        {
            isAsking = false;
            // The table is read anew even if readyToBuy is already set, and an unreadable answer
            // doesn't unset it.
            if (msg != null) readyToBuy |= TakePrices(msg);
            else this.W("The store sent no prices.");
        });
        Sdk.GetPriceLocalization([.. Shop.Db.data.Values.Where(row => row.NeedIAP()).Select(row => row.id)], new(msg =>
        {
            LogTest("price Localization success: {0}", msg);
            answer(msg);
        }, msg =>
        {
            this.W("getPriceLocalization fail: {0}", ZQUtils.Mask(msg));
            answer(null);
        }));
    }

    /// <summary>Ends when there are prices, or the player goes on without the store.</summary>
    public IEnumerator<Wait> WaitForPrices()
    {
        if (!readyToBuy) this.L("Wait for readyToBuy...");
        while (true)
        {
            yield return Wait.For(() => !isAsking);
            if (readyToBuy) yield break;
            // Stays null while the dialog is open, which tells "no answer yet" from a no.
            bool? triesAgain = null;
            PopupMsg.DialogYesNo(
                PopupMsg.NOTICE,
                Kit.Say("The merchant does not answer. Knock again?", "상인이 대답하지 않습니다. 다시 두드려 볼까요?"),
                () => triesAgain = true, () => triesAgain = false);
            yield return Wait.For(() => triesAgain != null);
            if (triesAgain == false) yield break;
            RegisterProducts();
        }
    }

    public bool HasProduct(string productId) => productMeta.ContainsKey(productId);
    public double GetPrice(string productId) => Find(productId)?.price ?? 0;
    public string GetPriceStr(string productId) => Find(productId)?.priceStr ?? "";

    /// <summary>
    /// A miss is logged as an error and gives price 0 and an empty text; HasProduct asks quietly.
    /// </summary>
    PriceInfo? Find(string productId)
    {
        if (productMeta.TryGetValue(productId, out var info)) return info;
        this.E("Not found productId! - {0}", productId);
        return null;
    }

    bool TakePrices(string msg)
    {
        productMeta.Clear();
        try
        {
            var value = JsonElement.Parse(msg).GetProperty("value");
            currencyCode = value.GetProperty("price_currency_code").GetString() ?? "";
            var shown = value.GetProperty("price_old");
            foreach (var product in value.GetProperty("price").EnumerateObject()) TakePrice(product, shown);
        }
        catch (Exception e) when (e is JsonException or KeyNotFoundException or InvalidOperationException)
        {
            this.E("Pasing failed!");
            return false;
        }
        this.L("registered products: {0}, currencySymbol: '{1}'", productMeta.Count, currencySymbol);
        return true;
    }

    /// <summary>The store's prices are in millionths. A product without a price or its text can't be bought.</summary>
    void TakePrice(JsonProperty product, JsonElement shown)
    {
        // Going through text accepts both a JSON number and a string: 990000 and "990000" each end
        // as 0.99.
        if (!long.TryParse($"{product.Value}", CultureInfo.InvariantCulture, out var micros)
            || !shown.TryGetProperty(product.Name, out var text) || text.ValueKind != JsonValueKind.String)
        {
            this.W("The store's price of {0} can't be read.", product.Name);
            return;
        }
        productMeta[product.Name] = new(micros / 1e6, ConvertPriceStr(text.GetString()!));
        LogTest("{0}", $"[{productMeta.Count}] {product.Name} - price: {GetPrice(product.Name)}, priceStr: {GetPriceStr(product.Name)}");
    }

    /// <summary>Puts a blank between the sign and the amount: "$ 0.99".</summary>
    string ConvertPriceStr(string priceStr)
    {
        var amount = priceStr.AsSpan().IndexOfAnyInRange('0', '9');
        // A text without digits counts wholly as the sign, which keeps the slices below in range.
        if (amount < 0) amount = priceStr.Length;
        if (currencySymbol == "") currencySymbol = priceStr[..amount];
        return $"{priceStr[..amount]} {priceStr[amount..]}";
    }
}
