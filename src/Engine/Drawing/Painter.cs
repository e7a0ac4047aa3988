using System.Numerics;

namespace LanternMarch.Engine;

/// <summary>How a quad's pixels are treated on their way to the screen.</summary>
public readonly record struct Look(Blend Blend = Blend.Normal, float Grey = 0, Colour Fill = default)
{
    // Fill paints the shape in one colour, as strong as its alpha: the flash of a hit.
}

public enum Blend { Normal, Additive }

/// <summary>
/// What holds for everything painted until it changes: the scope that parents set for their children. Layer is a place
/// in <see cref="Layers"/>; nothing shows outside the clip, a box in the world.
/// </summary>
public record struct PaintState(int Layer, int Order, float Alpha, Box Clip);

/// <summary>A painted rectangle: corners in the world (upper left first, clockwise), texture points from 0 to 1 likewise.</summary>
public struct Quad
{
    public TexturePage Page;
    public Vector2 P0, P1, P2, P3;
    public Vector2 T0, T1, T2, T3;
    public Colour Colour;
    public Look Look;
}

/// <summary>Collects one picture as a sorted list of quads: by layer, then order, then the turn in which they were painted.</summary>
public sealed partial class Painter
{
    public PaintState State;

    /// <summary>Adds a quad under the current state; its clip and opacity are filled in here.</summary>
    public void Add(in Quad quad) => throw new NotImplementedException();
}
