using System.Numerics;

namespace LanternMarch.Content;

/// <summary>
/// Turns an animation's controls into joints. Trunk, arms and weapons are told which way they face in the picture; feet
/// are told where they stand, and the knees follow.
/// </summary>
sealed partial class Poser
{
    const float Degree = MathF.PI / 180;

    /// <summary>
    /// Parts that keep their own direction whatever carries them, and the share of the torso's lean that they take if no control says
    /// otherwise.
    /// </summary>
    static readonly Dictionary<string, float> Upright = new() { ["hip"] = .3f, ["body"] = 0, ["torso"] = 1, ["head"] = .35f };

    readonly Rig rig;
    readonly AnimationScript script;
    readonly Animation animation;
    readonly Dictionary<string, Timeline> controls = [];
    readonly HashSet<string> used = [];

    Poser(Rig rig, AnimationScript script, Animation animation)
    {
        (this.rig, this.script, this.animation) = (rig, script, animation);
        var names = animation.Keys.SelectMany(k => k.Controls.Keys.Concat(PoseOf(k.Pose ?? "").Keys))
            .Concat(animation.Waves.Select(w => w.Control));
        foreach (var name in names.Distinct()) controls[name] = new Timeline(animation, name, PoseOf);
    }

    public static List<PosedFrame> Pose(Rig rig, AnimationScript script, Animation animation)
    {
        var poser = new Poser(rig, script, animation);
        var frames = Enumerable.Range(0, animation.Frames + 1).Select(poser.At).ToList();
        foreach (var name in poser.controls.Keys.Except(poser.used))
            throw new InvalidDataException($"\"{name}\" moves nothing on this figure");
        return frames;
    }

    /// <summary>A pose with all that it is laid over.</summary>
    IReadOnlyDictionary<string, float[]> PoseOf(string name)
    {
        if (name == "") return new Dictionary<string, float[]>();
        var pose = script.Poses.GetValueOrDefault(name)
            ?? throw new InvalidDataException($"there is no pose \"{name}\"");
        var all = new Dictionary<string, float[]>(PoseOf(pose.Base));
        foreach (var (control, value) in pose.Controls) all[control] = value;
        return all;
    }

    bool Has(string control) => controls.ContainsKey(control);

    float[] Get(string control, float frame, params float[] drawn)
    {
        used.Add(control);
        return controls.TryGetValue(control, out var timeline) ? timeline.At(frame, drawn) : drawn;
    }

    PosedFrame At(int frame)
    {
        var posed = Place(frame, 0);
        if (Has("lie") && Get("lie", frame, 0)[0] is > 0 and var share) posed = Place(frame, share * Sunk(posed));
        if (Has("buried") && Get("buried", frame, 0)[0] > 0) Bury(posed);
        return posed;
    }

    PosedFrame Place(int frame, float rise)
    {
        var posed = new PosedFrame(rig);
        PlaceRoot(posed, frame);
        for (var i = 1; i < rig.Joints.Count; i++)
        {
            var name = rig.Joints[i].Name;
            if (Has(name + ".size") && Get(name + ".size", frame, 1, 1) is var size) posed.Size[i] = new(size[0], size[1]);
            posed.Alpha[i] = Math.Clamp(Get("alpha", frame, 1)[0] * (Has(name + ".alpha") ? Get(name + ".alpha", frame, 1)[0] : 1), 0, 1);
            if (rig.Joints[i].Parent == 0 && i == 1) PlaceTrunk(posed, i, frame, rise);
            else if (rig.Limbs.Find(l => l.Upper == i || l.Lower == i || l.End == i) is { } limb) PlaceLimb(posed, limb, i, frame);
            else PlacePart(posed, i, frame);
        }
        return posed;
    }

    void PlaceRoot(PosedFrame posed, int frame)
    {
        var (go, spin, squash) = (Get("go", frame, 0, 0), -Get("spin", frame, 0)[0] * Degree, Get("squash", frame, 1)[0]);
        var middle = rig.Joints[1].Drawn;
        posed.Turn[0] = spin;
        // A paper doll turns about its vertical axis by growing narrow and showing its mirror image.
        posed.Size[0] = new(MathF.Cos(Get("yaw", frame, 0)[0] * Degree) / MathF.Sqrt(squash), squash);
        posed.Shift[0] = new Vector2(go[0], go[1]) + middle - PosedFrame.Turned(middle, spin);
    }

    /// <summary>Places the part that carries all others. It sinks as far as the standing feet need.</summary>
    void PlaceTrunk(PosedFrame posed, int joint, int frame, float rise)
    {
        var at = Get("at", frame, 0, 0);
        posed.Shift[joint] = new(at[0], at[1] + (animation.Walk is { } walk ? Steps.Bounce(walk, (float)frame / animation.Frames) : 0));
        Lean(posed, joint, frame);
        var sink = 0f;
        foreach (var limb in rig.Limbs.Where(l => l.IsLeg && rig.Joints[l.Upper].Parent == joint))
        {
            var (foot, lift, _) = Foot(limb, frame);
            var (upper, lower) = Lengths(limb);
            var hip = posed.At[joint] + PosedFrame.Turned(rig.Joints[limb.Upper].Drawn - rig.Joints[joint].Drawn, posed.Facing[joint]);
            var reach = (upper + lower) * .997f;
            var aside = MathF.Abs(hip.X - foot.X);
            var highest = foot.Y + MathF.Sqrt(MathF.Max(0, reach * reach - aside * aside));
            // A foot that leaves the ground lets go of the body bit by bit, and so does one too far away to stand on.
            sink = MathF.Max(sink, (hip.Y - highest) * Math.Clamp(1 - lift / 12, 0, 1) * Math.Clamp((reach - aside) / 8, 0, 1));
        }
        posed.Shift[joint].Y += rise - sink;
        posed.Place(joint);
    }

    void Lean(PosedFrame posed, int joint, int frame)
    {
        var name = rig.Joints[joint].Name;
        var trunk = Has("torso") ? Get("torso", frame, 0)[0] : 0;
        var value = Get(name, frame, trunk * Upright.GetValueOrDefault(name), 0, 0);
        posed.Shift[joint] += new Vector2(value[1], value[2]);
        posed.Face(joint, -value[0] * Degree);
    }

    void PlacePart(PosedFrame posed, int joint, int frame)
    {
        var name = rig.Joints[joint].Name;
        if (Upright.ContainsKey(name))
        {
            Lean(posed, joint, frame);
            return;
        }
        if (IsHeld(rig.Joints[joint]))
        {
            PlaceHeld(posed, joint, frame);
            return;
        }
        if (IsStub(rig.Joints[joint]))
        {
            PlaceStub(posed, joint, frame);
            return;
        }
        var value = Get(name, frame, 0, 0, 0);
        posed.Turn[joint] = -value[0] * Degree;
        posed.Shift[joint] = new(value[1], value[2]);
        posed.Place(joint);
    }
}
