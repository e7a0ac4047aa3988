using System.Diagnostics.CodeAnalysis;
using LanternMarch.Network.Packet;
using LanternMarch.Tables;

namespace LanternMarch.Services;

sealed partial class FunctionCall
{
    internal const string Purchases = "purchases/";

    /// <summary>
    /// Takes a product's price. False if there is nothing to give: the payment is missing, or its goods were given before.
    /// </summary>
    internal bool Charge(string id, Payment? payment, [NotNullWhen(true)] out Shop.Data? product)
    {
        product = Shop.Get(id) ?? throw new KeyNotFoundException($"There is no product {id}.");
        if (product.NeedIAP() && !Accept(payment)) return false;
        // What was paid in cash is given in any case.
        if (!product.NeedIAP() && !ShopLocks.IsBuyable(Record, product, Now)) Log.Svr.E("The product {0} is not for sale now.", id);
        ShopSale.Pay(Record, product);
        return true;
    }

    bool Accept(Payment? payment)
    {
        if (payment == null)
        {
            Log.Svr.E("A purchase in cash came without its payment.");
            return false;
        }
        var document = $"{Purchases}{User}/{payment.transaction}";
        if (Read<Payment>(document) != null) return false;
        Write(document, payment);
        return true;
    }
}
