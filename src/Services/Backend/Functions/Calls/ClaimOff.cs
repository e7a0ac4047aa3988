using LanternMarch.Network.Packet;
using LanternMarch.Tables;
using LanternMarch.UserData;

namespace LanternMarch.Services;

/// <summary>The reward for an absence: the hunters marched on. Each absence pays once, and once more for jewels.</summary>
static class ClaimOff
{
    /// <summary>The absence that was paid last. Times are milliseconds since 1970.</summary>
    internal sealed class Paid
    {
        public long from, to;

        /// <summary>Where the hunters set out.</summary>
        public int stage;

        /// <summary>
        /// Jewels for being paid a second time. They count for the whole absence, as the player was told, even if a part of it had been
        /// paid before.
        /// </summary>
        public int cost;

        public bool twice;
    }

    internal static ClaimOffRes Run(FunctionCall call, ClaimOffReq req)
    {
        var (record, document) = (call.Record, $"absence/{call.User}");
        var kind = PrimTools.ToEnum<OfflineRewardKind>(req.kind, ignoreCase: false);
        var last = call.Read<Paid>(document) ?? new();
        // It was paid up to a time still to come, while the clock ran ahead: until then, no other absence would be paid.
        if (kind == OfflineRewardKind.x1 && last.to > call.Now) last = new();
        var paid = kind == OfflineRewardKind.x1
            ? new()
            {
                from = Math.Max(req.tsOff, last.to), to = Math.Min(req.tsOn, call.Now), stage = Math.Max(1, record.stageInfo.stage),
                cost = new LoginCache { offTs = req.tsOff, onTs = req.tsOn }.Calc2xRewardCost(),
            }
            : new Paid { from = last.from, to = last.to, stage = last.stage, cost = last.cost, twice = true };
        var absence = new LoginCache { offTs = paid.from, onTs = paid.to };
        if (absence.CalcTermSec() <= 0 || paid.twice && (last.twice || last.to != req.tsOn))
        {
            Log.Svr.E("There is no absence to pay for.");
            return new() { stage = record.stageInfo.stage };
        }
        call.Write(document, paid);
        // Otherwise a game that is killed now would tell of the same absence again, with next to nothing to give.
        call.Stamp(TimeStamps.Kind.recent);
        if (paid.twice) record.Pay(AssetKind.jewel, paid.cost);
        return Gain(call, kind, paid.stage, absence.CalcTermSec(), req);
    }

    static ClaimOffRes Gain(FunctionCall call, OfflineRewardKind kind, int from, int seconds, ClaimOffReq req)
    {
        var (record, team) = (call.Record, TeamStage.SumUp(call.Record));
        var output = SoulRules.GetOutputPerSecond(team, record);
        FunctionCall.Compare("the souls of a second", req.soul, output);

        var before = record.stageInfo.maxStage;
        var reach = Logic_OfflineMode.CalcReach(record, kind, from, Logic_OfflineMode.GetOfflineStagePerSec(team), seconds);
        if (reach > record.stageInfo.stage) record.stageInfo.MoveStage(reach);
        // Only so much of an absence brings souls.
        var soul = output * Math.Min(seconds, OfflineMode.GetMaxTime());
        record.stageInfo.AddSoul(soul);
        return new() { items = call.DropBoxes(before, reach), soul = soul, stage = reach, warp = reach - from };
    }
}
