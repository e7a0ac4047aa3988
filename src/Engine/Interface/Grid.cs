/*
 * Lays children out in equal cells, counting only those that LaidOutChild returns. Measure tells
 * the size wanted and Place sets the children, one axis at a time. Both take the column count from
 * Across, which may depend on the width, so the width must be settled before the height.
 */
using System.Numerics;

namespace LanternMarch.Engine;

/// <summary>Children in cells of one size, row by row from the upper left.</summary>
public sealed class Grid : LayoutGroup
{
    int columns;
    Vector2 cell = new(80), gap;

    /// <summary>0: as many as there is room for.</summary>
    public int Columns { get => columns; set => Change(ref columns, value); }

    /// <summary>A width of 0 shares the room among the columns.</summary>
    public Vector2 Cell { get => cell; set => Change(ref cell, value); }
    public Vector2 Gap { get => gap; set => Change(ref gap, value); }

    /// <summary>
    /// The last column needs no gap, so the room is lent one: 250 wide, cells of 80 and gaps of 5
    /// give 255.01 / 85, so 3. The 0.01 absorbs rounding.
    /// </summary>
    int Across => columns > 0 ? columns : Math.Max(1, (int)((Room(0) + gap.X + 0.01f) / (cell.X + gap.X)));

    public override float Measure(int axis)
    {
        var count = 0;
        for (var i = 0; i < Object.Children.Count; i++)
            if (Object.LaidOutChild(i) != null) count++;
        // Rows round up: 7 children, 3 across, make 3.
        var cells = axis == 0 ? Math.Min(count, columns > 0 ? columns : count) : (count + Across - 1) / Across;
        // Without children the trailing gap would leave a negative size.
        return Inset(axis) + Math.Max(0, cells * (cell[axis] + gap[axis]) - gap[axis]);
    }

    internal override void Place(int axis)
    {
        var across = Across;
        var length = cell[axis] > 0 ? cell[axis] : (Room(axis) - gap[axis] * (across - 1)) / across;
        var at = cell[axis] > 0 ? (Room(axis) - (Measure(axis) - Inset(axis))) * Before(axis) : 0;
        var place = 0;
        for (var i = 0; i < Object.Children.Count; i++)
            if (Object.LaidOutChild(i) is { } child)
            {
                // With 3 across, the child at place 4 gets column 1, row 1.
                Lay(child, axis, at + (axis == 0 ? place % across : place / across) * (length + gap[axis]), length);
                place++;
            }
    }
}
