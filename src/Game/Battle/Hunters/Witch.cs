/*
 * Both skills open a zone at the nearest foe and differ only in how far beyond him it lies.
 */
using System.Numerics;

namespace LanternMarch.Battle;

public sealed class Witch : Hunter
{
    protected override bool Do(string moment)
    {
        switch (moment)
        {
            case "act_skill_01_hit_01": OpenZoneOverNearest(ahead: Action.targetValues[0]); return true;
            case "act_skill_02_hit_01": OpenZoneOverNearest(ahead: 0); return true;
            default: return base.Do(moment);
        }
    }

    void OpenZoneOverNearest(float ahead)
    {
        // The offset follows the side she faces, not his; 0 puts the zone right at him.
        if (FindNearest() is { } target) OpenZone(new Vector3(target.footPoint.Position.X + ahead * Side, Constant.MAP.LAND_CENTER_Y, 0));
    }
}
