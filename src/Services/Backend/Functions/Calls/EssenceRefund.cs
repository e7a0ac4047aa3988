using LanternMarch.Network.Packet;

namespace LanternMarch.Services;

/// <summary>Takes a hunter's rebirth levels and skills back, with the essence that they cost.</summary>
static class EssenceRefund
{
    internal static EssenceRefundRes Run(Visit visit, EssenceRefundReq req)
    {
        var total = Logic_EssenceRefund.Refund(visit.Record, req.hunter);
        Visit.Compare("a refund", req.sam + req.skill, total);
        return new();
    }
}
