/*
 * Sizes and places an object's children in one line, with axis 0 for a row and 1 for a column.
 * Measure adds up wanted lengths along that axis and takes the largest across it. Place handles
 * one axis per call: PlaceAlong shares out spare or missing room, while PlaceAcross treats each
 * child alone. Inactive and free children take neither room nor gap.
 */
namespace LanternMarch.Engine;

/// <summary>Children side by side, from the left.</summary>
public sealed class Row() : LineLayout(axis: 0);

/// <summary>Children below each other, from above.</summary>
public sealed class Column() : LineLayout(axis: 1);

public abstract class LineLayout(int axis) : LayoutGroup
{
    float gap;
    bool stretch;

    public float Gap { get => gap; set => Change(ref gap, value); }

    /// <summary>Children fill the row's height or the column's width.</summary>
    public bool Stretch { get => stretch; set => Change(ref stretch, value); }

    public override float Measure(int along)
    {
        // Starts one gap short, so n children count n - 1 gaps: lengths 30 and 50 with gap 10 give
        // 90.
        float sum = -gap, widest = 0;
        for (var i = 0; i < Object.Children.Count; i++)
            if (Object.LaidOutChild(i) is { } child)
            {
                var length = child.Wanted(along);
                sum += length + gap;
                widest = Math.Max(widest, length);
            }
        return Inset(along) + (along == axis ? Math.Max(0, sum) : widest);
    }

    internal override void Place(int along)
    {
        if (along == axis) PlaceAlong();
        else PlaceAcross(along);
    }

    void PlaceAlong()
    {
        var spare = Room(axis) - (Measure(axis) - Inset(axis));
        float growing = 0, yielding = 0;
        for (var i = 0; i < Object.Children.Count; i++)
            if (Object.LaidOutChild(i) is { } child)
            {
                growing += child.Grow;
                if (spare < 0 && child.Yields(axis)) yielding += child.Wanted(axis);
            }
        var at = growing > 0 || yielding > 0 ? 0 : spare * Before(axis);
        for (var i = 0; i < Object.Children.Count; i++)
            if (Object.LaidOutChild(i) is { } child)
            {
                var length = child.Wanted(axis);
                // Missing room comes off yielding children in proportion to wanted length: with
                // spare -30, lengths 100 and 50 become 80 and 40. Grow counts only when nothing
                // yields.
                if (yielding > 0) length += child.Yields(axis) ? Math.Max(-length, spare * length / yielding) : 0;
                else if (child.Grow > 0) length = Math.Max(0, length + spare * child.Grow / growing);
                Lay(child, axis, at, length);
                at += length + gap;
            }
    }

    void PlaceAcross(int across)
    {
        var room = Room(across);
        for (var i = 0; i < Object.Children.Count; i++)
            if (Object.LaidOutChild(i) is { } child)
            {
                var length = stretch ? room : child.Wanted(across);
                // Without this cap a child longer than the room keeps its length and sticks out.
                if (child.Fits(across)) length = Math.Min(length, room);
                Lay(child, across, (room - length) * Before(across), length);
            }
    }
}
