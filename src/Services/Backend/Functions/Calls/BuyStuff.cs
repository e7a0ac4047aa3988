/*
 * Charges for a product and has ShopSale give it, with an output above zero only for souls.
 */
using LanternMarch.Network.Packet;

namespace LanternMarch.Services;

/// <summary>Sells what is no box.</summary>
static class BuyStuff
{
    internal static BuyStuffRes Run(FunctionCall call, BuyStuffReq req)
    {
        if (!call.Charge(req.product, req.pay, out var product)) return new() { product = req.product, again = true };
        var output = BigNum.zero;
        if (product.buyKind == BuyKind.soul)
        {
            // Worked out from the record; the figure that the game sent, or 0 without one, is only
            // compared.
            output = SoulRules.GetBringerOutput(TeamStage.SumUp(call.Record), call.Record);
            FunctionCall.Compare("the bringer's output", req.param?.bn ?? 0, output);
        }
        ShopSale.Give(call.Record, product, output, call.Now);
        return new() { product = product.id };
    }
}
