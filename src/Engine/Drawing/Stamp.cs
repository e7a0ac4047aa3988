using System.Numerics;

namespace LanternMarch.Engine;

/// <summary>
/// A sprite laid into an area: stretched to it, or with its margins kept if it has any. The area is in reference pixels,
/// y up; Place takes it into the world.
/// </summary>
public record struct Stamp(Sprite Sprite, Matrix3x2 Place, Box Area)
{
    public Colour Colour { get; set; } = Colour.White;
    public Look Look { get; set; }

    /// <summary>Repeats the picture at its own size instead, shifted by the offset.</summary>
    public bool Tiles { get; set; }
    public Vector2 Offset { get; set; }

    public Filling Filling { get; set; }

    /// <summary>Where a beam of light stands that passes over the picture: from 0 to 1, neither of which shows it.</summary>
    public float Shine { get; set; }

    /// <summary>The area of a sprite whose pivot lies on the origin.</summary>
    public static Box AreaOf(Sprite sprite, Vector2 size)
    {
        var pivot = sprite.Pivot / sprite.Size * size;
        var lowerLeft = new Vector2(-pivot.X, pivot.Y - size.Y);
        return new Box(lowerLeft, lowerLeft + size);
    }
}

/// <summary>How much of a picture shows, from 0 to 1, and from where it grows.</summary>
public readonly record struct Filling(FillFrom From, float Amount)
{
    /// <summary>Over this share of the picture it fades towards its edge. Only from the left.</summary>
    public float Softness { get; init; }
}

/// <summary>The two round ones begin at the top.</summary>
public enum FillFrom { Everywhere, Left, Right, Bottom, Top, Clockwise, Counterclockwise }
