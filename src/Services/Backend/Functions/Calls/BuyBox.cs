using LanternMarch.Network.Packet;

namespace LanternMarch.Services;

/// <summary>Sells a box, and opens it.</summary>
static class BuyBox
{
    internal static BuyBoxRes Run(Visit visit, BuyBoxReq req)
    {
        if (!visit.Charge(req.product, req.pay, out var product)) return new() { product = req.product, again = true };
        var unpacked = RewardBox.NewUnpack(product.buyTargetID, product.quantity, visit.Fighters);
        unpacked.ToUserData(visit.Record, visit.Now);
        visit.Record.shopInfo.RecordBought(product.id, visit.Now);
        return new() { product = product.id, unpacked = unpacked };
    }
}
