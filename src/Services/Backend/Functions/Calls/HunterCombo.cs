using LanternMarch.Network.Packet;

namespace LanternMarch.Services;

/// <summary>Raises skills and rebirth levels, for essence. A level that can't be had costs nothing.</summary>
static class HunterCombo
{
    internal static HunterComboRes Run(FunctionCall call, HunterComboReq req)
    {
        foreach (var step in req.sms ?? [])
            if (!EssenceSteps.RaiseHunter(call.Record, step.id)) Log.Svr.E("The hunter {0} can't be raised any further.", step.id);
        foreach (var step in req.sks ?? [])
            if (!EssenceSteps.RaiseSkill(call.Record, step.id)) Log.Svr.E("The skill {0} can't be raised any further.", step.id);
        return new();
    }
}
