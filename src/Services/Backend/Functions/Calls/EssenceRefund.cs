using LanternMarch.Network.Packet;

namespace LanternMarch.Services;

/// <summary>Takes a hunter's rebirth levels and skills back, with the essence that they cost.</summary>
static class EssenceRefund
{
    internal static EssenceRefundRes Run(FunctionCall call, EssenceRefundReq req)
    {
        var total = Logic_EssenceRefund.Refund(call.Record, req.hunter);
        FunctionCall.Compare("a refund", req.sam + req.skill, total);
        return new();
    }
}
