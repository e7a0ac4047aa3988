using LanternMarch.Network.Packet;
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

        /// <summary>Jewels for being paid again, as the player was told: of an absence that was partly paid before, the whole's.</summary>
        public int cost;

        public bool twice;
    }

    internal static ClaimOffRes Run(Visit visit, ClaimOffReq req)
    {
        var (record, document) = (visit.Record, $"absence/{visit.User}");
        var kind = PrimTools.ToEnum<OfflineRewardKind>(req.kind, ignoreCase: false);
        var last = visit.Read<Paid>(document) ?? new();
        // Paid when the clock ran ahead: it would stand in the way of every absence until then.
        if (kind == OfflineRewardKind.x1 && last.to > visit.Now) last = new();
        var paid = kind == OfflineRewardKind.x1
            ? new()
            {
                from = Math.Max(req.tsOff, last.to), to = Math.Min(req.tsOn, visit.Now), stage = Math.Max(1, record.stageInfo.stage),
                cost = new LoginCache { offTs = req.tsOff, onTs = req.tsOn }.Calc2xRewardCost(),
            }
            : new Paid { from = last.from, to = last.to, stage = last.stage, cost = last.cost, twice = true };
        var absence = new LoginCache { offTs = paid.from, onTs = paid.to };
        if (absence.CalcTermSec() <= 0 || paid.twice && (last.twice || last.to != req.tsOn))
        {
            Log.Svr.E("There is no absence to pay for.");
            return new() { stage = record.stageInfo.stage };
        }
        visit.Write(document, paid);
        if (paid.twice) record.Pay(AssetKind.jewel, paid.cost);
        return Gain(visit, kind, paid.stage, absence.CalcTermSec(), req);
    }

    static ClaimOffRes Gain(Visit visit, OfflineRewardKind kind, int from, int seconds, ClaimOffReq req)
    {
        var (record, team) = (visit.Record, TeamStage.SumUp(visit.Record));
        var output = SoulRules.GetOutputPerSecond(team, record);
        Visit.Compare("the souls of a second", req.soul, output);

        var before = record.stageInfo.maxStage;
        var reach = Logic_OfflineMode.CalcReach(record, kind, from, Logic_OfflineMode.GetOfflineStagePerSec(team), seconds);
        if (reach > record.stageInfo.stage) record.stageInfo.MoveStage(reach);
        record.stageInfo.AddSoul(output * seconds);
        return new() { items = visit.DropBoxes(before, reach), soul = output * seconds, stage = reach, warp = reach - from };
    }
}
