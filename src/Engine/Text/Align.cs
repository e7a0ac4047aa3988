using System.Numerics;

namespace LanternMarch.Engine;

/// <summary>Nine places in a rectangle: where a text stands in its box, or a thing in its frame.</summary>
public enum Align { TopLeft, Top, TopRight, Left, Centre, Right, BottomLeft, Bottom, BottomRight }

public static class Aligns
{
    /// <summary>From 0 to 1, from the lower left corner.</summary>
    public static Vector2 Share(this Align place) => new((int)place % 3 / 2f, 1 - (int)place / 3 / 2f);
}
