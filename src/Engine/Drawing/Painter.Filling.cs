using System.Numerics;

namespace LanternMarch.Engine;

public sealed partial class Painter
{
    struct Corner(Vector2 at, Vector2 texture)
    {
        public Vector2 At = at, Texture = texture;
    }

    /// <summary>Adds what a filling leaves of a quad: it is cut along straight lines, two at most.</summary>
    void AddFilled(in Quad quad, in Stamp stamp)
    {
        var (area, amount) = (stamp.Area, Math.Clamp(stamp.Filling.Amount, 0, 1));
        if (amount == 0) return;
        var (min, edge) = (area.Min, area.Min + area.Size * amount);
        var (max, backEdge) = (area.Max, area.Max - area.Size * amount);
        switch (stamp.Filling.From)
        {
            case FillFrom.Left when stamp.Filling.Softness > 0: AddSoftly(quad, stamp); break;
            case FillFrom.Left: AddBetween(quad, stamp.Place, min, Vector2.UnitX, edge, -Vector2.UnitX); break;
            case FillFrom.Right: AddBetween(quad, stamp.Place, max, -Vector2.UnitX, backEdge, Vector2.UnitX); break;
            case FillFrom.Bottom: AddBetween(quad, stamp.Place, min, Vector2.UnitY, edge, -Vector2.UnitY); break;
            case FillFrom.Top: AddBetween(quad, stamp.Place, max, -Vector2.UnitY, backEdge, Vector2.UnitY); break;
            default:
                AddWedge(quad, stamp, 0, Math.Min(amount, 0.5f));
                if (amount > 0.5f) AddWedge(quad, stamp, 0.5f, amount);
                break;
        }
    }

    /// <summary>Adds a filling that fades towards its edge, in narrow columns of one opacity each.</summary>
    void AddSoftly(in Quad quad, in Stamp stamp)
    {
        const int columns = 64;
        var (area, soft) = (stamp.Area, stamp.Filling.Softness);
        var edge = stamp.Filling.Amount * (1 + soft);
        for (var i = 0; i < columns && edge * columns > i; i++)
        {
            var column = quad with { Colour = quad.Colour.WithAlpha(quad.Colour.A * Math.Min(1, (edge - (float)i / columns) / soft)) };
            AddBetween(column, stamp.Place, area.Min + area.Size * i / columns, Vector2.UnitX, area.Min + area.Size * (i + 1) / columns, -Vector2.UnitX);
        }
    }

    /// <summary>Adds what lies between two hands of a clock, half a turn apart at most; 0 and 1 are the top.</summary>
    void AddWedge(in Quad quad, in Stamp stamp, float from, float to)
    {
        var side = stamp.Filling.From == FillFrom.Clockwise ? 1 : -1;
        var centre = stamp.Area.Centre;
        AddBetween(quad, stamp.Place, centre, Right(from, side), centre, -Right(to, side));
    }

    static Vector2 Right(float turn, int side) => new(float.CosPi(turn * 2) * side, -float.SinPi(turn * 2));

    /// <summary>
    /// Lays the part of a quad that is under a beam over it once more, as warm light: in narrow strips, since it fades towards both sides.
    /// The beam passes over the area.
    /// </summary>
    internal void AddShine(in Quad quad, in Matrix3x2 place, in Box area, float shine)
    {
        if (shine is not (> 0 and < 1)) return;
        const int strips = 16;
        var warm = new Colour(1, 0.82f, 0.48f);
        var across = Vector2.Normalize(new Vector2(1, 0.4f));
        var (start, end) = (Vector2.Dot(area.Min, across), Vector2.Dot(area.Max, across));
        var width = (end - start) * 0.5f;
        var edge = start - width + (end - start + width) * shine;
        for (var i = 0; i < strips; i++)
        {
            var strength = 0.5f * MathF.Pow(float.SinPi((i + 0.5f) / strips), 2);
            var light = quad with { Colour = Colour.White.WithAlpha(strength * quad.Colour.A), Look = new Look(Blend.Additive, Fill: warm) };
            AddBetween(light, place, across * (edge + width * i / strips), across, across * (edge + width * (i + 1) / strips), -across);
        }
    }

    /// <summary>Adds what lies on the inner side of two lines, each given by a point and the direction inwards.</summary>
    void AddBetween(in Quad quad, in Matrix3x2 place, Vector2 point1, Vector2 inwards1, Vector2 point2, Vector2 inwards2)
    {
        ReadOnlySpan<Corner> whole = [new(quad.P0, quad.T0), new(quad.P1, quad.T1), new(quad.P2, quad.T2), new(quad.P3, quad.T3)];
        Span<Corner> once = stackalloc Corner[8], twice = stackalloc Corner[8];
        var count = CutOff(whole, once, point1, inwards1);
        count = CutOff(once[..count], twice, point2, inwards2);
        var piece = quad;
        for (var i = 2; i < count; i += 2)
        {
            (piece.P0, piece.T0) = (twice[0].At, twice[0].Texture);
            (piece.P1, piece.T1) = (twice[i - 1].At, twice[i - 1].Texture);
            (piece.P2, piece.T2) = (twice[i].At, twice[i].Texture);
            var last = twice[Math.Min(i + 1, count - 1)];
            (piece.P3, piece.T3) = (last.At, last.Texture);
            Add(piece, place);
        }
    }

    /// <summary>Cuts a polygon along a line and returns how many corners are left.</summary>
    static int CutOff(ReadOnlySpan<Corner> polygon, Span<Corner> left, Vector2 point, Vector2 inwards)
    {
        var count = 0;
        for (var i = 0; i < polygon.Length; i++)
        {
            var (a, b) = (polygon[i], polygon[(i + 1) % polygon.Length]);
            var (depthA, depthB) = (Vector2.Dot(a.At - point, inwards), Vector2.Dot(b.At - point, inwards));
            if (depthA >= 0) left[count++] = a;
            if (depthA >= 0 == depthB >= 0) continue;
            var t = depthA / (depthA - depthB);
            left[count++] = new(Vector2.Lerp(a.At, b.At, t), Vector2.Lerp(a.Texture, b.Texture, t));
        }
        return count;
    }
}
