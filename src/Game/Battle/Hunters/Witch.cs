using System.Numerics;

namespace LanternMarch.Battle;

public sealed class Witch : Hunter
{
    protected override bool Do(string moment)
    {
        switch (moment)
        {
            case "act_skill_01_hit_01": CallDown(ahead: Action.targetValues[0]); return true;
            case "act_skill_02_hit_01": CallDown(ahead: 0); return true;
            default: return base.Do(moment);
        }
    }

    /// <summary>Her weather comes down on the nearest foe.</summary>
    void CallDown(float ahead)
    {
        if (FindNearest() is { } target) OpenZone(new Vector3(target.footPoint.Position.X + ahead * Side, Constant.MAP.LAND_CENTER_Y, 0));
    }
}
