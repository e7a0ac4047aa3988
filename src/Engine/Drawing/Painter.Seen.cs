using System.Numerics;

namespace LanternMarch.Engine;

/// <summary>Something that shows in the picture, and the box in the world around what is seen of it.</summary>
public readonly record struct Sight(Graphic Graphic, Box Where)
{
    public override string ToString() => $"{Graphic.Shown} at {Where.Centre}";
}

public sealed partial class Painter
{
    readonly List<(Graphic Graphic, int FirstQuad, int EndQuad)> painted = [];

    /// <summary>What the last picture shows, the rearmost first: for tests that ask what a player would see.</summary>
    public List<Sight> Seen()
    {
        var places = new int[vertexCount / 4];
        var place = 0;
        foreach (var stretch in Stretches)
            for (var i = 0; i < stretch.Count; i++) places[stretch.First + i] = place++;
        return painted.OrderBy(p => places[p.FirstQuad]).Select(p => new Sight(p.Graphic, BoxAround(p.FirstQuad, p.EndQuad))).ToList();
    }

    internal void Paint(Graphic graphic)
    {
        var first = vertexCount / 4;
        graphic.Paint(this);
        if (vertexCount / 4 > first) painted.Add((graphic, first, vertexCount / 4));
    }

    Box BoxAround(int firstQuad, int endQuad)
    {
        var box = new Box(new Vector2(float.PositiveInfinity), new Vector2(float.NegativeInfinity));
        foreach (var corner in vertices.AsSpan(firstQuad * 4, (endQuad - firstQuad) * 4))
            box = box.Or(new Box(corner.Position, corner.Position));
        return box;
    }
}
