using LanternMarch.Network.Packet;
using LanternMarch.UserData;

namespace LanternMarch.Services;

/// <summary>Takes over how far the run is. New best stages bring boxes.</summary>
static class StageClear
{
    internal static StageClearRes Run(FunctionCall call, StageClearReq req)
    {
        var record = call.Record;
        foreach (var (hunter, lv) in req.hunters ?? [])
            if (record.hunters.HasHunter(hunter)) record.hunters.lvs[hunter] = lv;
        var (before, reached) = (record.stageInfo.maxStage, req.maxStage ?? record.stageInfo.maxStage);
        record.stageInfo.SetStage(req.stage, reached);
        record.stageInfo.SetSoul(req.soul);
        // Otherwise a game that is killed would be paid for the hours that it played. Whoever only looks at the gates plays none.
        if (reached > 0) call.Stamp(TimeStamps.Kind.recent);
        return new() { items = call.DropBoxes(before, reached) };
    }
}
