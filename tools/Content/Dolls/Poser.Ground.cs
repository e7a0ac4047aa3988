using System.Numerics;

namespace LanternMarch.Content;

/// <summary>What lies on the ground, comes out of it, or must not sink into it.</summary>
sealed partial class Poser
{
    /// <summary>Pixels of a part that may be below the ground before it hides.</summary>
    const float Buried = 8;

    /// <summary>What hasn't come out of the ground yet can't be seen.</summary>
    void Bury(PosedFrame posed)
    {
        for (var i = 1; i < posed.Alpha.Length; i++)
            if (posed.Lowest(i) + posed.Shift[0].Y < -Buried) posed.Alpha[i] = 0;
    }

    /// <summary>How far the body must rise for its lowest part to lie on the ground; less than nothing if it hangs above.</summary>
    float Sunk(PosedFrame posed) => -Enumerable.Range(1, rig.Joints.Count - 1).Where(IsBody).Min(posed.Lowest);

    /// <summary>Whether the part must not sink into the ground. Limbs and loosely hanging parts may: they give way.</summary>
    bool IsBody(int joint) => rig.Joints[joint] is { Outline.Length: > 0 } part && !IsHeld(part) && !IsStub(part)
        && !rig.Limbs.Exists(l => l.Upper == joint || l.Lower == joint || l.End == joint)
        && !script.Followers.Keys.Any(part.Name.StartsWith);

    /// <summary>
    /// A held weapon follows its hand, unless it is let go. A staff that would sink into the ground slides up through the hand.
    /// </summary>
    void PlaceHeld(PosedFrame posed, int joint, int frame)
    {
        posed.Place(joint);
        var dropped = Get(rig.Joints[joint].Name, frame, 0, 0, 0);
        var move = new Vector2(dropped[1], dropped[2] + MathF.Min(posed.Depth(joint), 24));
        posed.Shift[joint] = PosedFrame.Turned(move, -posed.Facing[rig.Joints[joint].Parent]);
        posed.Place(joint);
    }
}
