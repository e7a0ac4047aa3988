using System.Numerics;

namespace LanternMarch.Content;

/// <summary>Legs in one piece, as crawlers with six of them have.</summary>
sealed partial class Poser
{
    static bool IsStub(Rig.Joint joint) => joint.Name.StartsWith("leg_") && char.IsAsciiDigit(joint.Name[^1]);

    /// <summary>
    /// The leg's tip stands where the step wants it, the leg leans towards it, and its upper end slides beneath the body. On a figure that
    /// lies, the leg is only turned.
    /// </summary>
    void PlaceStub(PosedFrame posed, int joint, int frame)
    {
        var (name, drawn) = (rig.Joints[joint].Name, rig.Joints[joint].Drawn);
        var value = Get(name, frame, 0, 0);
        if (Get("lie", frame, 0)[0] > 0)
        {
            posed.Turn[joint] = -value[0] * Degree;
            posed.Place(joint);
            return;
        }
        var leg = rig.Joints[joint].Outline.MinBy(p => p.Y);
        var tip = drawn + leg + new Vector2(value[0], value[1]);
        if (animation.Walk is { Ground: > 0 } walk)
        {
            var step = Steps.Foot(walk, (float)frame / animation.Frames + Steps.PhaseOf(name));
            tip += new Vector2(step.X, step.Y);
        }
        posed.Place(joint);
        var way = tip - posed.At[joint];
        posed.Face(joint, MathF.Atan2(way.Y, way.X) - MathF.Atan2(leg.Y, leg.X));
        var missing = tip - posed.At[joint] - PosedFrame.Turned(leg, posed.Facing[joint]);
        posed.Shift[joint] = PosedFrame.Turned(missing, -posed.Facing[rig.Joints[joint].Parent]);
        posed.Place(joint);
    }
}
