using System.Globalization;
using System.Numerics;

namespace LanternMarch.Content;

/// <summary>
/// What the text files say of one figure: its own lines and those of the families it is like.
/// content/animations/README.md explains the words.
/// </summary>
sealed class AnimationScript
{
    /// <summary>From the doll's pixels to the screen's, where it differs from its folder's.</summary>
    public float? Scale { get; set; }

    /// <summary>How long the figure's steps are, compared with those that its families were written with.</summary>
    public float Pace { get; set; } = 1;
    public Dictionary<string, Pose> Poses { get; } = [];
    public Dictionary<string, Animation> Animations { get; } = [];

    /// <summary>How parts that nobody moves trail behind, by the beginning of their names.</summary>
    public Dictionary<string, Follower> Followers { get; } = [];
    public Dictionary<string, Grip> Grips { get; } = [];

    /// <summary>Slots that one of several parts fills, by slot.</summary>
    public Dictionary<string, string[]> Outfits { get; } = [];

    /// <summary>Points that logic asks for, such as the tip of a staff, by name.</summary>
    public Dictionary<string, (string Part, Vector2 At)> Points { get; } = [];

    /// <summary>A talker's poses stand on its drawing: data-touched="face:talk head:5" is the pose "touched".</summary>
    public void AddPosesOf(Doll doll)
    {
        foreach (var (name, text) in doll.Data.Where(d => d.Value.Contains(':')))
            Poses.TryAdd(name, new Pose("", text.Split(' ').Select(t => t.Split(':')).Where(t => t[0] != "face")
                .ToDictionary(t => t[0], t => new[] { float.Parse(t[1], CultureInfo.InvariantCulture) })));
    }
}

/// <summary>Values by control. Base is the pose they are laid over; empty for the figure as drawn.</summary>
sealed record Pose(string Base, IReadOnlyDictionary<string, float[]> Controls);

/// <summary>Where an equipped weapon's grip lies on the drawing, and how far it is turned clockwise from upright.</summary>
sealed record Grip(Vector2 At, float Turn, bool Mirrored);

/// <summary>
/// Swings a second, damping (1 comes to rest without swinging), how much it hangs (1 always points where it was drawn),
/// how much the wind of walking lifts it, and the most degrees it gives way.
/// </summary>
sealed record Follower(float Swings, float Damping, float Hang, float Wind, float Most);

/// <summary>A loop says how many frames it has; any other animation ends with its last key.</summary>
sealed record Animation(string Name, int Loop)
{
    public bool Loops => Loop > 0;
    public int Frames => Loops ? Loop : Keys.Max(k => k.Frame);

    /// <summary>Other animations that are played within this one, from a frame on.</summary>
    public List<(string Animation, int From)> Parts { get; } = [];
    public List<Key> Keys { get; } = [];
    public List<(int Frame, string Name)> Events { get; } = [];
    public List<Wave> Waves { get; } = [];
    public List<(string Part, string Picture, int From, int To)> Pictures { get; } = [];
    public Walk? Walk { get; set; }

    /// <summary>The animation with the keys and events of its parts, each part as this fighter's files define it.</summary>
    public Animation Whole(AnimationScript script)
    {
        if (Parts.Count == 0) return this;
        var whole = new Animation(Name, Loop) { Walk = Walk };
        whole.Add(this, 0);
        foreach (var (name, from) in Parts)
        {
            var part = script.Animations.GetValueOrDefault(name)
                ?? throw new InvalidDataException($"animation {Name}: there is no animation \"{name}\"");
            whole.Add(part.Whole(script), from);
        }
        return whole;
    }

    void Add(Animation part, int from)
    {
        Keys.AddRange(part.Keys.Select(k => k with { Frame = k.Frame + from }));
        Events.AddRange(part.Events.Select(e => (e.Frame + from, e.Name)));
        Pictures.AddRange(part.Pictures.Select(p => (p.Part, p.Picture, p.From + from, p.To + from)));
        Waves.AddRange(part.Waves);
    }
}

/// <summary>A whole pose at a frame, or only some controls of it when Pose is null.</summary>
sealed record Key(int Frame, string? Pose, IReadOnlyDictionary<string, float[]> Controls, string Arrival);

/// <summary>Swings a control to and fro: so many times a loop, later by Phase (a part of one swing).</summary>
sealed record Wave(string Control, float[] Amounts, float Times, float Phase);

/// <summary>
/// Steps that never slide: the way of one loop in the pixels of a doll with a hunter's legs, how high a foot is lifted,
/// which part of the loop it stands (none: it flies), and how the body rises and falls.
/// </summary>
sealed record Walk(float Stride, float Lift, float Ground, float Bounce)
{
    /// <summary>The same gait on longer or shorter legs, with longer or shorter steps.</summary>
    public Walk For(float legs, float pace) => this with { Stride = Stride * legs * pace, Lift = Lift * legs, Bounce = Bounce * legs };
}
