using LanternMarch.Network.Packet;
using LanternMarch.Tables;

namespace LanternMarch.Services;

/// <summary>Raises skills and rebirth levels, for essence. A level that can't be had costs nothing.</summary>
static class HunterCombo
{
    internal static HunterComboRes Run(Visit visit, HunterComboReq req)
    {
        var record = visit.Record;
        foreach (var step in req.sms ?? [])
        {
            var lv = record.hunters.GetSamsaraLv(step.id);
            if (record.hunters.AddSamsaraLv(step.id, 1)) record.Pay(BigsetKind.essence, EssenceCost.Get(lv)!.samLvUp);
            else Log.Svr.E("The hunter {0} can't be raised to rebirth level {1}.", step.id, lv + 1);
        }
        foreach (var step in req.sks ?? [])
        {
            var lv = record.skills.GetSkillLv(step.id);
            if (EssenceCost.IsMaxSkillLv(lv))
            {
                Log.Svr.E("The skill {0} can't be raised to level {1}.", step.id, lv + 1);
                continue;
            }
            record.skills.AddSkillLv(step.id, 1);
            record.Pay(BigsetKind.essence, EssenceCost.GetSkillCost(lv, UserData.Skills.ExtractGrade(step.id)));
        }
        return new();
    }
}
