using static StbTrueTypeSharp.StbTrueType;

namespace LanternMarch.Engine;

/// <summary>
/// Moves a letter's level strokes to whole pixels and makes them whole pixels thick; what lies between is stretched along.
/// Syllables of many strokes stay readable that way where they are small.
/// </summary>
sealed unsafe class StrokeFit
{
    // In ems.
    const float Level = 0.006f, ShortestStroke = 0.04f, ThickestStroke = 0.17f;

    // Moved outlines count 64 steps a pixel.
    internal const int Steps = 64;

    record struct Stroke(float Bottom, float Top)
    {
        internal int Low, High;
    }

    readonly float em, pixelsPerEm;
    readonly PixelFit edges;
    readonly List<(float From, float To)> moves = [];

    /// <summary>Thickness is that of the typeface's strokes; em, bottom and top are in the font's own units.</summary>
    internal StrokeFit(ReadOnlySpan<stbtt_vertex> outline, float em, int bottom, int top, float pixelsPerEm, float thickness)
    {
        (this.em, this.pixelsPerEm) = (em, pixelsPerEm);
        edges = new PixelFit(bottom / em, top / em, pixelsPerEm);
        moves.Add((bottom, edges.Bottom));
        moves.Add((top, edges.Top));
        var strokes = Find(outline);
        if (!Place(strokes, bottom, top, thickness)) return;
        foreach (var stroke in strokes)
        {
            moves.Add((stroke.Bottom, stroke.Low));
            moves.Add((stroke.Top, stroke.High));
        }
        moves.Sort();
    }

    internal PixelFit Edges => edges;

    internal void Move(Span<stbtt_vertex> outline)
    {
        foreach (ref var point in outline) (point.y, point.cy) = (Moved(point.y), Moved(point.cy));
    }

    short Moved(float y)
    {
        var i = 1;
        while (i < moves.Count - 1 && moves[i].From < y) i++;
        var ((from, to), (nextFrom, nextTo)) = (moves[i - 1], moves[i]);
        var share = nextFrom > from ? (y - from) / (nextFrom - from) : 0;
        return (short)MathF.Round((to + (nextTo - to) * share) * Steps);
    }

    /// <summary>From the lowest up. Outlines run clockwise: to the right above the ink, to the left below it.</summary>
    List<Stroke> Find(ReadOnlySpan<stbtt_vertex> outline)
    {
        var (lows, highs) = (new List<float>(), new List<float>());
        float x = 0, y = 0;
        foreach (ref readonly var point in outline)
        {
            if (point.type == STBTT_vcurve) Take(point.cx, point.cy);
            if (point.type != STBTT_vmove) Take(point.x, point.y);
            (x, y) = (point.x, point.y);
        }
        lows.Sort();
        highs.Sort();
        var strokes = new List<Stroke>();
        foreach (var low in lows)
        {
            var next = highs.FindIndex(h => h > low + Level * em);
            var isInside = strokes.Count > 0 && low <= strokes[^1].Top;
            if (next >= 0 && highs[next] - low < ThickestStroke * em && !isInside) strokes.Add(new Stroke(low, highs[next]));
        }
        return strokes;

        void Take(float nextX, float nextY)
        {
            var isEdge = MathF.Abs(nextY - y) <= Level * em && MathF.Abs(nextX - x) >= ShortestStroke * em;
            if (isEdge) (nextX > x ? highs : lows).Add((y + nextY) / 2);
            (x, y) = (nextX, nextY);
        }
    }

    /// <summary>False if there are more strokes than pixels.</summary>
    bool Place(List<Stroke> strokes, int bottom, int top, float thickness)
    {
        var scale = (edges.Top - edges.Bottom) / (float)(top - bottom);
        // Strokes of two pixels would fill small letters up, so the step from one to two comes late.
        var due = thickness * pixelsPerEm;
        var thick = due < 1.9f ? 1 : (int)MathF.Round(due);
        var room = edges.Bottom;
        for (var i = 0; i < strokes.Count; i++)
        {
            var stroke = strokes[i];
            var middle = edges.Bottom + ((stroke.Bottom + stroke.Top) / 2 - bottom) * scale;
            stroke.Low = Math.Max(room, (int)MathF.Round(middle - thick / 2f));
            stroke.High = stroke.Low + thick;
            strokes[i] = stroke;
            room = stroke.High + 1;
        }
        // Strokes that were pushed beyond the upper edge move back down.
        var ceiling = edges.Top;
        for (var i = strokes.Count - 1; i >= 0 && strokes[i].High > ceiling; i--)
        {
            strokes[i] = strokes[i] with { High = ceiling, Low = ceiling - thick };
            ceiling -= thick + 1;
        }
        return strokes.Count == 0 || strokes[0].Low >= edges.Bottom;
    }
}
