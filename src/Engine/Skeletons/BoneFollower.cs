using System.Numerics;

namespace LanternMarch.Engine;

/// <summary>
/// Keeps its object on a bone of a figure: a muzzle, a flame on a staff. The object hangs below the figure's own object and
/// is already in place when the animation's events are raised.
/// </summary>
public sealed class BoneFollower : Component
{
    SkeletonState? state;
    int bone;

    /// <summary>False, and the object stays where it is, when the figure has no such bone.</summary>
    public bool Follow(SkeletonAnimation figure, string boneName)
    {
        Let();
        state = figure.State;
        bone = state?.Data.FindBone(boneName) ?? -1;
        if (bone < 0) state = null;
        if (state == null) return false;
        state.Moved += Move;
        Move();
        return true;
    }

    /// <summary>Leaves the object where it is.</summary>
    public void Let()
    {
        if (state != null) state.Moved -= Move;
        state = null;
    }

    protected internal override void OnDestroy() => Let();

    void Move()
    {
        var place = state!.BonePoint(bone);
        Object.LocalPosition = new Vector3(place, Object.LocalPosition.Z);
    }
}
