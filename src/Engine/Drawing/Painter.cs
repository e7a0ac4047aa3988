using System.Numerics;

namespace LanternMarch.Engine;

/// <summary>
/// What holds for everything painted until it changes: the scope that parents set for their children. Layer is a place
/// in <see cref="Layers"/>; nothing shows outside the clip, a box in the world.
/// </summary>
public record struct PaintState(int Layer, int Order, float Alpha, Box Clip);

/// <summary>
/// Collects one picture as a sorted list of quads: by layer, then order, then the turn in which they were painted.
/// Keep it from picture to picture: once it has grown to a scene's size, it allocates nothing.
/// </summary>
public sealed partial class Painter
{
    Vertex[] vertices = new Vertex[4096];
    int vertexCount;
    readonly List<TexturePage> expected = [];
    Box view;

    public PaintState State;

    /// <summary>
    /// Whether anything can show under the current state: neither wholly transparent nor outside the clip or the camera's view.
    /// </summary>
    internal bool IsInSight => State.Alpha > 0 && !State.Clip.And(view).IsEmpty;

    /// <summary>Four corners a quad, in the order in which they were painted: the stretches say in which they show.</summary>
    public ReadOnlySpan<Vertex> Vertices => vertices.AsSpan(0, vertexCount);

    /// <summary>Pages that will be needed soon.</summary>
    public IReadOnlyList<TexturePage> Expected => expected;

    /// <summary>Says that a sprite will show soon, so that its page is at hand by then.</summary>
    public void Expect(Sprite sprite)
    {
        if (!expected.Contains(sprite.Page)) expected.Add(sprite.Page);
    }

    /// <summary>Paints the running world's picture anew, as its camera sees it.</summary>
    public void Collect()
    {
        (vertexCount, ground) = (0, null);
        painted.Clear();
        expected.Clear();
        Figures.Clear();
        ClearStretches();
        State = new PaintState(Layer: 0, Order: 0, Alpha: 1, Box.Everything);
        view = Camera.MainView;
        var roots = World.Current.Scenes.Roots;
        for (var i = 0; i < roots.Count; i++)
            if (roots[i].IsActive) roots[i].PaintTree(this);
        Sort(0);
    }

    /// <summary>Adds a quad under the current state. What can't be seen is left out.</summary>
    public void Add(in Quad quad)
    {
        if (quad.Colour.A * State.Alpha <= 0) return;
        var bounds = new Box(
            Vector2.Min(Vector2.Min(quad.P0, quad.P1), Vector2.Min(quad.P2, quad.P3)),
            Vector2.Max(Vector2.Max(quad.P0, quad.P1), Vector2.Max(quad.P2, quad.P3)));
        if (!bounds.Overlaps(view) || !bounds.Overlaps(State.Clip)) return;

        var isCut = !State.Clip.Contains(bounds);
        var cutsHere = isCut && IsUpright(quad);
        Continue(quad.Page, isCut && !cutsHere ? State.Clip : Box.Everything);
        Write(quad);
        if (cutsHere) Cut(quad, State.Clip);
    }

    void Write(in Quad quad)
    {
        if (vertexCount == vertices.Length) Array.Resize(ref vertices, vertexCount * 2);
        var corners = vertices.AsSpan(vertexCount, 4);
        vertexCount += 4;
        var (tint, add) = Vertex.Shade(quad.Colour, quad.Look, State.Alpha);
        corners[0] = new() { Position = quad.P0, Texture = quad.T0, Tint = tint, Add = add };
        corners[1] = new() { Position = quad.P1, Texture = quad.T1, Tint = tint, Add = add };
        corners[2] = new() { Position = quad.P2, Texture = quad.T2, Tint = tint, Add = add };
        corners[3] = new() { Position = quad.P3, Texture = quad.T3, Tint = tint, Add = add };
    }

    static bool IsUpright(in Quad q) =>
        q.P0.X == q.P3.X && q.P1.X == q.P2.X && q.P0.Y == q.P1.Y && q.P3.Y == q.P2.Y ||
        q.P0.Y == q.P3.Y && q.P1.Y == q.P2.Y && q.P0.X == q.P1.X && q.P3.X == q.P2.X;

    /// <summary>
    /// Pulls the corners of the last quad, an upright one, back to the clip: cheaper than a clip for the graphics card, which needs a draw
    /// call of its own.
    /// </summary>
    void Cut(in Quad quad, in Box clip)
    {
        var (along, down) = (quad.P1 - quad.P0, quad.P3 - quad.P0);
        foreach (ref var corner in vertices.AsSpan(vertexCount - 4, 4))
        {
            corner.Position = Vector2.Clamp(corner.Position, clip.Min, clip.Max);
            var from = corner.Position - quad.P0;
            corner.Texture = quad.T0
                + (quad.T1 - quad.T0) * (Vector2.Dot(from, along) / along.LengthSquared())
                + (quad.T3 - quad.T0) * (Vector2.Dot(from, down) / down.LengthSquared());
        }
    }
}
