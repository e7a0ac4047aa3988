/*
 * Charges for the product first, then unpacks its box into the record and notes the purchase; a
 * refused charge returns with again set before anything is given.
 */
using LanternMarch.Network.Packet;

namespace LanternMarch.Services;

/// <summary>Sells a box, and opens it.</summary>
static class BuyBox
{
    internal static BuyBoxRes Run(FunctionCall call, BuyBoxReq req)
    {
        if (!call.Charge(req.product, req.pay, out var product)) return new() { product = req.product, again = true };
        var unpacked = RewardBox.NewUnpack(product.buyTargetID, product.quantity, call.Fighters);
        unpacked.ToUserData(call.Record, call.Now);
        call.Record.shopInfo.RecordBought(product.id, call.Now);
        return new() { product = product.id, unpacked = unpacked };
    }
}
