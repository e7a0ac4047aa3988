using LanternMarch.Network.Packet;

namespace LanternMarch.Services;

/// <summary>Sells what is no box.</summary>
static class BuyStuff
{
    internal static BuyStuffRes Run(Visit visit, BuyStuffReq req)
    {
        if (!visit.Charge(req.product, req.pay, out var product)) return new() { product = req.product, again = true };
        var output = BigNum.zero;
        if (product.buyKind == BuyKind.soul)
        {
            output = SoulRules.GetBringerOutput(TeamStage.SumUp(visit.Record), visit.Record);
            Visit.Compare("the bringer's output", req.param?.bn ?? 0, output);
        }
        ShopSale.Give(visit.Record, product, output, visit.Now);
        return new() { product = product.id };
    }
}
