using System.Numerics;

namespace LanternMarch.Content;

sealed partial class Poser
{
    /// <summary>From the wrist to the knuckles.</summary>
    const float Fist = 14;

    void PlaceLimb(PosedFrame posed, Rig.Limb limb, int joint, int frame)
    {
        if (limb.IsLeg) PlaceLeg(posed, limb, joint, frame);
        else if (joint == limb.End) PlaceHand(posed, joint, frame);
        else if (!Has(limb.Name)) PlacePart(posed, joint, frame);
        else
        {
            var parent = posed.Facing[rig.Joints[limb.Upper].Parent] / Degree;
            var (upper, lower) = (Way(limb.Upper, limb), Way(limb.Lower, limb));
            var ways = Get(limb.Name, frame, upper + parent, lower + parent);
            if (joint == limb.Upper) posed.Face(joint, (ways[0] - upper) * Degree);
            else
            {
                posed.Place(joint);
                posed.Face(joint, (AboveGround(ways[1], Lengths(limb).Lower + Fist, posed.At[joint].Y) - lower) * Degree);
            }
        }
    }

    /// <summary>The hand turns so that what it holds points the asked way.</summary>
    void PlaceHand(PosedFrame posed, int hand, int frame)
    {
        var arm = posed.Facing[rig.Joints[hand].Parent];
        var held = rig.Joints.FindIndex(j => j.Parent == hand && IsHeld(j));
        var control = held < 0 ? "" : rig.Joints[held].Name == "weapon_front" ? "weapon" : rig.Joints[held].Name;
        if (!Has(control))
        {
            posed.Face(hand, arm - Get(rig.Joints[hand].Name, frame, 0)[0] * Degree);
            return;
        }
        posed.Place(hand);
        var drawn = WayHeld(rig.Joints[held]);
        var way = AboveGround(Get(control, frame, drawn + arm / Degree)[0], rig.Joints[held].Reach, posed.At[hand].Y);
        posed.Face(hand, (way - drawn) * Degree);
    }

    static bool IsHeld(Rig.Joint joint) => joint.Name.StartsWith("weapon");

    /// <summary>Which way a held thing points as drawn: its grip tells, or else where most of it lies.</summary>
    float WayHeld(Rig.Joint held) =>
        script.Grips.TryGetValue(held.Name, out var grip) ? 180 - grip.Turn * (rig.IsMirrored ? -1 : 1)
        : held.Outline.Length == 0 ? 180
        : MathF.Atan2(held.Middle.Y, held.Middle.X) / Degree + 90;

    /// <summary>A forearm or a long weapon skims the ground where its way would lead below.</summary>
    static float AboveGround(float way, float reach, float height)
    {
        if (height >= reach) return way;
        var least = MathF.Acos(Math.Clamp(height / reach, -1, 1)) / Degree;
        var round = MathF.Round(way / 360) * 360;
        return MathF.Abs(way - round) >= least ? way : round + (way < round ? -least : least);
    }

    /// <summary>Which way a bone points as drawn: 0 down, 90 ahead, 180 up.</summary>
    float Way(int joint, Rig.Limb limb)
    {
        var along = (joint == limb.Upper ? rig.Joints[limb.Lower].Drawn : limb.Tip) - rig.Joints[joint].Drawn;
        return MathF.Atan2(along.Y, along.X) / Degree + 90;
    }

    (float Upper, float Lower) Lengths(Rig.Limb limb)
    {
        var (shoulder, elbow) = (rig.Joints[limb.Upper].Drawn, rig.Joints[limb.Lower].Drawn);
        return (Vector2.Distance(shoulder, elbow), Vector2.Distance(elbow, limb.Tip));
    }

    /// <summary>Where the ankle (or the tip of a leg without a foot) belongs, how high the sole is, and how the foot is turned.</summary>
    (Vector2 At, float Lift, float Turn) Foot(Rig.Limb limb, int frame)
    {
        var value = Get(limb.End >= 0 ? rig.Joints[limb.End].Name : limb.Name, frame, 0, 0, 0);
        var (move, turn) = (new Vector2(value[0], value[1]), value[2]);
        if (animation.Walk is { Ground: > 0 } walk)
        {
            var step = Steps.Foot(walk, (float)frame / animation.Frames + Steps.PhaseOf(limb.Name));
            var pair = rig.Limbs.Where(l => l.IsLeg && l.Name[..4] == limb.Name[..4]).Average(l => l.Tip.X);
            move += new Vector2(step.X + (pair - limb.Tip.X) * .7f, step.Y);
            turn += step.Z;
        }
        var at = limb.Tip + move;
        if (limb.End >= 0) at.Y += Raised(limb.Tip.Y, turn);
        return (at, move.Y, -turn * Degree);
    }

    /// <summary>How much a turned foot's ankle must rise so that heel and toes stay above the ground.</summary>
    static float Raised(float ankle, float turn)
    {
        var (sin, cos) = MathF.SinCos(-turn * Degree);
        return -MathF.Min(-13 * sin, 28 * sin) + ankle * cos - ankle;
    }

    void PlaceLeg(PosedFrame posed, Rig.Limb limb, int joint, int frame)
    {
        var (foot, _, turn) = Foot(limb, frame);
        if (joint == limb.End)
        {
            posed.Face(joint, turn);
            return;
        }
        Reach(posed, limb, foot);
        // A paw turns with its leg and must not dig.
        if (limb.End < 0) Reach(posed, limb, foot + new Vector2(0, posed.Depth(limb.Lower)));
    }

    /// <summary>Turns both bones so that the leg ends at the foot, or points there.</summary>
    void Reach(PosedFrame posed, Rig.Limb limb, Vector2 foot)
    {
        posed.Place(limb.Upper);
        var (upper, lower) = Lengths(limb);
        var way = foot - posed.At[limb.Upper];
        var distance = Math.Clamp(way.Length(), MathF.Abs(upper - lower) + 1, upper + lower - .01f);
        var knee = MathF.Acos(Math.Clamp((upper * upper + distance * distance - lower * lower) / (2 * upper * distance), -1, 1));
        var thigh = MathF.Atan2(way.Y, way.X) + knee * Bend(limb);
        posed.Face(limb.Upper, thigh - (Way(limb.Upper, limb) - 90) * Degree);
        posed.Place(limb.Lower);
        var shin = posed.At[limb.Upper] + way / way.Length() * distance - posed.At[limb.Lower];
        posed.Face(limb.Lower, MathF.Atan2(shin.Y, shin.X) - (Way(limb.Lower, limb) - 90) * Degree);
    }

    /// <summary>Knees bend ahead, unless the drawing plainly says otherwise.</summary>
    float Bend(Rig.Limb limb)
    {
        var bent = (Way(limb.Upper, limb) - Way(limb.Lower, limb)) % 360;
        return bent < -15 ? -1 : 1;
    }
}
