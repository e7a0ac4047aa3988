using System.Numerics;

namespace LanternMarch.Content;

/// <summary>
/// A doll's joints, seen from the ground point between its feet: the doll's pixels, y upwards, facing right whichever way
/// it was drawn. Angles run against the clock.
/// </summary>
sealed class Rig
{
    /// <summary>Drawn is the joint's place on the doll; Outline is what is painted, seen from there.</summary>
    public sealed record Joint(string Name, int Parent, Vector2 Drawn, Vector2[] Outline)
    {
        public Vector2 Middle { get; } = Outline.Aggregate(Vector2.Zero, Vector2.Add) / Math.Max(Outline.Length, 1);
        public float Reach { get; } = Outline.Length == 0 ? 0 : Outline.Max(p => p.Length());
    }

    /// <summary>Two bones and what they carry: a hand, a foot, or (End -1) just their tip.</summary>
    public sealed record Limb(string Name, int Upper, int Lower, int End, Vector2 Tip)
    {
        public bool IsLeg => Name.Contains("leg");
    }

    readonly Dictionary<string, int> index = [];
    readonly Vector2 ground;

    public List<Joint> Joints { get; } = [];
    public List<Limb> Limbs { get; } = [];

    public Rig(Doll doll, AnimationScript script)
    {
        ground = new Vector2(doll.Canvas.X / 2, doll.Canvas.Y == 320 ? 300 : doll.Canvas.Y);
        IsMirrored = doll.Data.GetValueOrDefault("faces") == "left";
        Add("root", "", Vector2.Zero, []);
        for (var waiting = doll.Parts.ToList(); waiting.Count > 0;)
        {
            var part = waiting.Find(p => p.Parent == "" || index.ContainsKey(p.Parent))
                ?? throw new InvalidDataException($"{doll.Name}: {waiting[0].Id} hangs on {waiting[0].Parent}, which is no part");
            waiting.Remove(part);
            Add(part.Id, part.Parent == "" ? "root" : part.Parent, Seen(part.Pivot), Outline.Of(part.Source));
        }
        foreach (var (name, (part, at)) in script.Points) Add(name, part, Seen(at), []);
        foreach (var part in doll.Parts.Where(p => p.Id.EndsWith("_upper"))) AddLimb(part.Id[..^6]);
    }

    /// <summary>Drawn facing left.</summary>
    public bool IsMirrored { get; }

    /// <summary>Whether the figure is cut off by a counter or a screen's edge, below which its parts may hang.</summary>
    public bool IsSeated => Find("seat") >= 0;

    /// <summary>How long the figure's legs are, compared with a hunter's.</summary>
    public float LegSize => Limbs.Where(l => l.IsLeg).Select(l => (Joints[l.Upper].Drawn.Y - l.Tip.Y) / 56).DefaultIfEmpty(1).Average();

    /// <summary>From the doll's canvas to the figure's own space.</summary>
    public Vector2 Seen(Vector2 canvas) => new((canvas.X - ground.X) * (IsMirrored ? -1 : 1), ground.Y - canvas.Y);

    public int Find(string name) => index.GetValueOrDefault(name, -1);

    void Add(string name, string parent, Vector2 at, Vector2[] outline)
    {
        index[name] = Joints.Count;
        Joints.Add(new Joint(name, parent == "" ? -1 : index[parent], at, [.. outline.Select(p => Seen(p) - at)]));
    }

    void AddLimb(string name)
    {
        var lower = Find(name + "_lower");
        if (lower < 0) return;
        var end = Joints.FindIndex(j => j.Parent == lower && (j.Name.StartsWith("hand") || j.Name.StartsWith("foot")));
        var tip = end >= 0 ? Joints[end].Drawn : Joints[lower].Drawn + Joints[lower].Outline.MinBy(p => p.Y);
        Limbs.Add(new Limb(name, Find(name + "_upper"), lower, end, tip));
    }
}
