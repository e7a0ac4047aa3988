using System.Numerics;

namespace LanternMarch.Engine;

/// <summary>
/// Keeps its object on a bone of a figure, whatever skeleton that has: a muzzle, a flame on a staff. The object hangs below
/// the figure's own object and is already in place when the animation's events are raised.
/// </summary>
public sealed class BoneFollower : Component
{
    SkeletonAnimation? figure;
    string boneName = "";
    SkeletonData? skeleton;
    int bone;

    /// <summary>False, and the object stays where it is, while the figure has no such bone.</summary>
    public bool Follow(SkeletonAnimation figure, string boneName)
    {
        Release();
        (this.figure, this.boneName, skeleton, bone) = (figure, boneName, null, -1);
        figure.Moved += Move;
        Move();
        return bone >= 0;
    }

    /// <summary>Follows no longer; the object stays where it is.</summary>
    public void Release()
    {
        if (figure != null) figure.Moved -= Move;
        figure = null;
    }

    protected internal override void OnDestroy() => Release();

    void Move()
    {
        if (figure!.Skeleton != skeleton)
        {
            skeleton = figure.Skeleton;
            bone = skeleton?.FindBone(boneName) ?? -1;
        }
        if (bone >= 0) Object.LocalPosition = new Vector3(figure.PointOf(bone), Object.LocalPosition.Z);
    }
}
