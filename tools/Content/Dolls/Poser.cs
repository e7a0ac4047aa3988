using System.Numerics;

namespace LanternMarch.Content;

/// <summary>
/// Turns an animation's controls into joints. Trunk, arms and weapons are told which way they face in the picture; feet
/// are told where they stand, and the knees follow.
/// </summary>
sealed class Poser
{
    const float Degree = MathF.PI / 180;

    /// <summary>Parts that keep their own way whatever carries them, and what share of the trunk's lean they take when nobody says.</summary>
    static readonly Dictionary<string, float> Upright = new() { ["hip"] = .3f, ["body"] = 0, ["torso"] = 1, ["head"] = .35f };

    readonly Rig _rig;
    readonly AnimationScript _script;
    readonly Animation _animation;
    readonly Dictionary<string, Timeline> _controls = [];
    readonly HashSet<string> _used = [];

    Poser(Rig rig, AnimationScript script, Animation animation)
    {
        (_rig, _script, _animation) = (rig, script, animation);
        var names = animation.Keys.SelectMany(k => k.Controls.Keys.Concat(k.Pose == null ? [] : PoseOf(k.Pose).Keys)).Concat(animation.Waves.Select(w => w.Control));
        foreach (var name in names.Distinct()) _controls[name] = new Timeline(animation, name, PoseOf);
    }

    public static List<PosedFrame> Pose(Rig rig, AnimationScript script, Animation animation)
    {
        var poser = new Poser(rig, script, animation);
        var frames = Enumerable.Range(0, animation.Frames + 1).Select(poser.At).ToList();
        foreach (var name in poser._controls.Keys.Except(poser._used))
            throw new InvalidDataException($"animation {animation.Name}: \"{name}\" moves nothing on this figure");
        return frames;
    }

    /// <summary>A pose with all that it is laid over.</summary>
    IReadOnlyDictionary<string, float[]> PoseOf(string name)
    {
        if (name == "") return new Dictionary<string, float[]>();
        var pose = _script.Poses.GetValueOrDefault(name) ?? throw new InvalidDataException($"animation {_animation.Name}: there is no pose \"{name}\"");
        var all = new Dictionary<string, float[]>(PoseOf(pose.Base));
        foreach (var (control, value) in pose.Controls) all[control] = value;
        return all;
    }

    bool Has(string control) => _controls.ContainsKey(control);

    float[] Get(string control, float frame, params float[] drawn)
    {
        _used.Add(control);
        return _controls.TryGetValue(control, out var timeline) ? timeline.At(frame, drawn) : drawn;
    }

    PosedFrame At(int frame)
    {
        var posed = new PosedFrame(_rig);
        PlaceRoot(posed, frame);
        for (var i = 1; i < _rig.Joints.Count; i++)
        {
            var name = _rig.Joints[i].Name;
            if (Has(name + ".size") && Get(name + ".size", frame, 1, 1) is var size) posed.Size[i] = new(size[0], size[1]);
            if (Has(name + ".alpha")) posed.Alpha[i] = Get(name + ".alpha", frame, 1)[0];
            if (_rig.Joints[i].Parent == 0 && i == 1) PlaceTrunk(posed, i, frame);
            else if (_rig.Limbs.Find(l => l.Upper == i || l.Lower == i || l.End == i) is { } limb) PlaceLimb(posed, limb, i, frame);
            else PlacePart(posed, i, frame);
        }
        return posed;
    }

    void PlaceRoot(PosedFrame posed, int frame)
    {
        var (go, spin, squash) = (Get("go", frame, 0, 0), -Get("spin", frame, 0)[0] * Degree, Get("squash", frame, 1)[0]);
        var middle = _rig.Joints[1].Drawn;
        posed.Turn[0] = spin;
        // A paper doll turns about its own height by growing narrow and showing its mirror image.
        posed.Size[0] = new(MathF.Cos(Get("yaw", frame, 0)[0] * Degree) / MathF.Sqrt(squash), squash);
        posed.Shift[0] = new Vector2(go[0], go[1]) + middle - PosedFrame.Turned(middle, spin);
    }

    /// <summary>The part on which all hangs. It sinks as far as the standing feet need.</summary>
    void PlaceTrunk(PosedFrame posed, int joint, int frame)
    {
        var at = Get("at", frame, 0, 0);
        posed.Shift[joint] = new(at[0], at[1] + (_animation.Walk is { } walk ? Steps.Bounce(walk, (float)frame / _animation.Frames) : 0));
        Lean(posed, joint, frame);
        var sink = 0f;
        foreach (var limb in _rig.Limbs.Where(l => l.IsLeg && _rig.Joints[l.Upper].Parent == joint))
        {
            var (foot, lift, _) = Foot(limb, frame);
            var (upper, lower) = Lengths(limb);
            var hip = posed.At[joint] + PosedFrame.Turned(_rig.Joints[limb.Upper].Drawn - _rig.Joints[joint].Drawn, posed.Facing[joint]);
            var reach = (upper + lower) * .997f;
            var aside = MathF.Abs(hip.X - foot.X);
            var highest = foot.Y + MathF.Sqrt(MathF.Max(0, reach * reach - aside * aside));
            // A foot that leaves the ground lets go of the body bit by bit, and so does one too far away to stand on.
            sink = MathF.Max(sink, (hip.Y - highest) * Math.Clamp(1 - lift / 12, 0, 1) * Math.Clamp((reach - aside) / 8, 0, 1));
        }
        posed.Shift[joint].Y -= sink;
        posed.Place(joint);
    }

    void Lean(PosedFrame posed, int joint, int frame)
    {
        var name = _rig.Joints[joint].Name;
        var trunk = Has("torso") ? Get("torso", frame, 0)[0] : 0;
        posed.Face(joint, -Get(name, frame, trunk * Upright[name])[0] * Degree);
    }

    void PlacePart(PosedFrame posed, int joint, int frame)
    {
        var name = _rig.Joints[joint].Name;
        if (Upright.ContainsKey(name))
        {
            Lean(posed, joint, frame);
            return;
        }
        if (_script.Grips.ContainsKey(name))
        {
            PlaceHeld(posed, joint);
            return;
        }
        var value = Get(name, frame, 0, 0, 0);
        posed.Turn[joint] = -value[0] * Degree;
        posed.Shift[joint] = new(value[1], value[2]);
        posed.Place(joint);
    }

    /// <summary>A weapon's way is its hand's matter; the end of a staff that would sink into the ground slides up through the hand.</summary>
    void PlaceHeld(PosedFrame posed, int joint)
    {
        posed.Place(joint);
        var up = MathF.Min(posed.Depth(joint), 24);
        posed.Shift[joint] = PosedFrame.Turned(new(0, up), -posed.Facing[_rig.Joints[joint].Parent]);
        posed.Place(joint);
    }

    void PlaceLimb(PosedFrame posed, Rig.Limb limb, int joint, int frame)
    {
        if (limb.IsLeg) PlaceLeg(posed, limb, joint, frame);
        else if (joint == limb.End) PlaceHand(posed, joint, frame);
        else
        {
            var parent = posed.Facing[_rig.Joints[limb.Upper].Parent] / Degree;
            var (upper, lower) = (Way(limb.Upper, limb), Way(limb.Lower, limb));
            var ways = Get(limb.Name, frame, upper + parent, lower + parent);
            posed.Face(joint, (joint == limb.Upper ? ways[0] - upper : ways[1] - lower) * Degree);
        }
    }

    /// <summary>The hand turns so that what it holds points the asked way.</summary>
    void PlaceHand(PosedFrame posed, int hand, int frame)
    {
        var arm = posed.Facing[_rig.Joints[hand].Parent];
        var held = _rig.Joints.FindIndex(j => j.Parent == hand && _script.Grips.ContainsKey(j.Name));
        if (held < 0 || !Has(_rig.Joints[held].Name))
        {
            posed.Face(hand, arm - Get(_rig.Joints[hand].Name, frame, 0)[0] * Degree);
            return;
        }
        posed.Place(hand);
        var drawn = 180 - _script.Grips[_rig.Joints[held].Name].Turn * (_rig.IsMirrored ? -1 : 1);
        var way = AboveGround(Get(_rig.Joints[held].Name, frame, drawn + arm / Degree)[0], held, posed.At[hand].Y);
        posed.Face(hand, (way - drawn) * Degree);
    }

    /// <summary>A long weapon skims the ground where its way would lead below.</summary>
    float AboveGround(float way, int held, float height)
    {
        if (height >= _rig.Joints[held].Reach) return way;
        var least = MathF.Acos(Math.Clamp(height / _rig.Joints[held].Reach, -1, 1)) / Degree;
        var round = MathF.Round(way / 360) * 360;
        return MathF.Abs(way - round) >= least ? way : round + (way < round ? -least : least);
    }

    /// <summary>Which way a bone points as drawn: 0 down, 90 ahead, 180 up.</summary>
    float Way(int joint, Rig.Limb limb)
    {
        var along = (joint == limb.Upper ? _rig.Joints[limb.Lower].Drawn : limb.Tip) - _rig.Joints[joint].Drawn;
        return MathF.Atan2(along.Y, along.X) / Degree + 90;
    }

    (float Upper, float Lower) Lengths(Rig.Limb limb) =>
        (Vector2.Distance(_rig.Joints[limb.Upper].Drawn, _rig.Joints[limb.Lower].Drawn), Vector2.Distance(_rig.Joints[limb.Lower].Drawn, limb.Tip));

    /// <summary>Where the ankle (or the tip of a leg without a foot) belongs, how high the sole is, and how the foot is turned.</summary>
    (Vector2 At, float Lift, float Turn) Foot(Rig.Limb limb, int frame)
    {
        var value = Get(limb.End >= 0 ? _rig.Joints[limb.End].Name : limb.Name, frame, 0, 0, 0);
        var (move, turn) = (new Vector2(value[0], value[1]), value[2]);
        if (_animation.Walk is { } walk)
        {
            var step = Steps.Foot(walk, (float)frame / _animation.Frames + Steps.PhaseOf(limb.Name));
            var pair = _rig.Limbs.Where(l => l.IsLeg && l.Name[..4] == limb.Name[..4]).Average(l => l.Tip.X);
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
        if (joint == limb.Upper) posed.Place(joint);
        var (upper, lower) = Lengths(limb);
        var way = foot - posed.At[limb.Upper];
        var distance = Math.Clamp(way.Length(), MathF.Abs(upper - lower) + 1, upper + lower - .01f);
        var knee = MathF.Acos(Math.Clamp((upper * upper + distance * distance - lower * lower) / (2 * upper * distance), -1, 1));
        var thigh = MathF.Atan2(way.Y, way.X) + knee * Bend(limb);
        if (joint == limb.Upper)
        {
            posed.Face(joint, thigh - (Way(joint, limb) - 90) * Degree);
            return;
        }
        posed.Place(joint);
        var ankle = posed.At[limb.Upper] + way / way.Length() * distance;
        var shin = ankle - posed.At[joint];
        posed.Face(joint, MathF.Atan2(shin.Y, shin.X) - (Way(joint, limb) - 90) * Degree);
    }

    /// <summary>Knees bend ahead, unless the drawing plainly says otherwise.</summary>
    float Bend(Rig.Limb limb)
    {
        var bent = (Way(limb.Upper, limb) - Way(limb.Lower, limb)) % 360;
        return bent < -15 ? -1 : 1;
    }
}
