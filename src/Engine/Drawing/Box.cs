/*
 * Arithmetic on two corners that nothing puts in order: Min may exceed Max, which IsEmpty reports.
 */
using System.Numerics;

namespace LanternMarch.Engine;

/// <summary>An upright rectangle, y up.</summary>
public readonly record struct Box(Vector2 Min, Vector2 Max)
{
    /// <summary>
    /// And with this gives the other box back unchanged. Its Centre is NaN, since the infinities
    /// cancel.
    /// </summary>
    public static Box Everything => new(new Vector2(float.NegativeInfinity), new Vector2(float.PositiveInfinity));

    public static Box Around(Vector2 centre, Vector2 size) => new(centre - size / 2, centre + size / 2);

    public Vector2 Size => Max - Min;
    public Vector2 Centre => (Min + Max) / 2;
    /// <summary>
    /// No width or no height is empty too. Boxes from 0 to 1 and from 2 to 3 share Min 2 and Max 1,
    /// hence nothing.
    /// </summary>
    public bool IsEmpty => Min.X >= Max.X || Min.Y >= Max.Y;

    public bool Contains(Vector2 point) => point.X >= Min.X && point.Y >= Min.Y && point.X <= Max.X && point.Y <= Max.Y;
    public bool Contains(in Box other) => Contains(other.Min) && Contains(other.Max);
    /// <summary>
    /// Strict, unlike Contains: boxes that merely share an edge don't overlap.
    /// </summary>
    public bool Overlaps(in Box other) => Min.X < other.Max.X && Min.Y < other.Max.Y && Max.X > other.Min.X && Max.Y > other.Min.Y;

    /// <summary>What both share.</summary>
    public Box And(in Box other) => new(Vector2.Max(Min, other.Min), Vector2.Min(Max, other.Max));

    /// <summary>The smallest box around both.</summary>
    public Box Or(in Box other) => new(Vector2.Min(Min, other.Min), Vector2.Max(Max, other.Max));
}
