/*
 * Pays out a rebirth and starts the next run. The stage is read before the run begins anew, and
 * that one number serves the essence, the price, the ranking and the answer. The essence is worked
 * out from the record.
 */
using LanternMarch.Network.Packet;

namespace LanternMarch.Services;

/// <summary>A rebirth: essence for the run, and the next one begins.</summary>
static class Samsara
{
    internal static SamsaraRes Run(FunctionCall call, SamsaraReq req)
    {
        var (record, stage) = (call.Record, call.Record.stageInfo.maxStage);
        var kind = PrimTools.ToEnum<SAMSARA_KIND>(req.kind, ignoreCase: false);
        var essence = Logic_Samsara.GetSamsaraObtainEssence(kind, record.stageInfo.theme, stage, TeamStage.SumUp(call.Record));
        // A difference is only logged: what is credited below is the value worked out here, not
        // the game's.
        FunctionCall.Compare("a rebirth's essence", req.essence, essence);

        record.Pay(AssetKind.jewel, Logic_Samsara.CalcJewelCost(kind, stage));
        if (req.reserved) record.Pay(AssetKind.samReserve, 1);
        record.bigset.essence += essence;
        record.playInfo.SetSamsaraInfo(record.playInfo.totalSamCount + 1, call.Now, record.playInfo.totalEssence + essence);
        Logic_Samsara.BeginAnew(record, stage);
        // A best of 120 stays 120 after a rebirth at stage 80.
        call.Rank(RankingKind.stage, best => Math.Max(best, stage));
        call.Rank(RankingKind.samsara, count => count + 1);
        return new()
        {
            jewel = record.asset.jewel,
            essence = record.bigset.essence,
            totEssence = record.playInfo.totalEssence,
            samTotal = record.playInfo.totalSamCount,
            samTime = call.Now,
            stage = stage,
        };
    }
}
