using System.Numerics;

namespace LanternMarch.Content;

/// <summary>How each joint of a rig stands against its parent at one frame, and where that puts it.</summary>
sealed class PosedFrame(Rig rig)
{
    public readonly float[] Turn = new float[rig.Joints.Count];
    public readonly Vector2[] Shift = new Vector2[rig.Joints.Count];
    public readonly Vector2[] Size = [.. rig.Joints.Select(_ => Vector2.One)];
    public readonly float[] Alpha = [.. rig.Joints.Select(_ => 1f)];

    /// <summary>Place and turn in the figure's space, without what the root does to the whole.</summary>
    public readonly Vector2[] At = new Vector2[rig.Joints.Count];
    public readonly float[] Facing = new float[rig.Joints.Count];

    public void Place(int joint)
    {
        var parent = rig.Joints[joint].Parent;
        if (parent < 0) return;
        At[joint] = At[parent] + Turned(rig.Joints[joint].Drawn - rig.Joints[parent].Drawn + Shift[joint], Facing[parent]);
        Facing[joint] = Facing[parent] + Turn[joint];
    }

    /// <summary>Turns the joint so that it faces a way of its own, whatever it hangs on.</summary>
    public void Face(int joint, float facing)
    {
        Turn[joint] = facing - Facing[rig.Joints[joint].Parent];
        Place(joint);
    }

    /// <summary>How far the part's drawing reaches below the ground.</summary>
    public float Depth(int joint) => MathF.Max(0, -Lowest(joint));

    /// <summary>The height of the part's lowest point.</summary>
    public float Lowest(int joint)
    {
        var lowest = float.MaxValue;
        foreach (var point in rig.Joints[joint].Outline) lowest = MathF.Min(lowest, At[joint].Y + Turned(point, Facing[joint]).Y);
        return lowest;
    }

    public static Vector2 Turned(Vector2 v, float angle)
    {
        var (sin, cos) = MathF.SinCos(angle);
        return new(v.X * cos - v.Y * sin, v.X * sin + v.Y * cos);
    }
}
