using System.Numerics;

namespace LanternMarch.Engine;

/// <summary>
/// Place and size of an object in the interface, in reference pixels, y up. The anchors are points of the parent, from its
/// lower left corner (0, 0) to its upper right (1, 1): where they meet, the object keeps its size; where they part, it
/// stretches with the parent.
/// </summary>
public sealed partial class Rect : Component
{
    static readonly Vector2 middle = new(0.5f);

    Vector2 anchorMin = middle, anchorMax = middle, pivot = middle, offset, shift, extra;
    bool fitWidth, fitHeight, isFree;
    float grow;

    public Vector2 AnchorMin { get => anchorMin; set => Change(ref anchorMin, value); }
    public Vector2 AnchorMax { get => anchorMax; set => Change(ref anchorMax, value); }

    /// <summary>The point that is laid on the anchor, and about which the object turns and grows.</summary>
    public Vector2 Pivot { get => pivot; set => Change(ref pivot, value); }

    /// <summary>The pivot's way from its anchor, or from where a layout places it.</summary>
    public Vector2 Offset
    {
        get
        {
            Object.World.Layout.Run();
            return offset + Local - placed;
        }
        set
        {
            if (isStale || isAdopted)
            {
                (offset, placed) = (value, Local);
                Invalidate();
                return;
            }
            // No other rect depends on the offset, so moving needs no layout.
            offset = value;
            Local = placed = home + offset + shift;
        }
    }

    /// <summary>
    /// A displacement for a while, as of a pressed button that sinks. It comes on top of the offset, and leaves that as it is.
    /// </summary>
    public Vector2 Shift
    {
        get => shift;
        set
        {
            var (moved, way) = (Local - placed, value - shift);
            shift = value;
            placed = isStale || isAdopted ? placed + way : home + offset + shift;
            Local = placed + moved;
        }
    }

    /// <summary>What the size has beyond the stretch between the anchors; where they meet, the size itself.</summary>
    public Vector2 Extra { get => extra; set => Change(ref extra, value); }

    public Vector2 Size
    {
        get
        {
            Object.World.Layout.Run();
            return size;
        }
        set => (Width, Height) = (value.X, value.Y);
    }

    public float Width { get => Size.X; set => SetLength(0, value); }
    public float Height { get => Size.Y; set => SetLength(1, value); }

    /// <summary>As wide or high as what it holds: a text, a picture, or the children that a layout places.</summary>
    public bool FitWidth { get => fitWidth; set => Change(ref fitWidth, value); }
    public bool FitHeight { get => fitHeight; set => Change(ref fitHeight, value); }

    /// <summary>Its share of the room that is left in a row or column; 0 takes none.</summary>
    public float Grow { get => grow; set => Change(ref grow, value); }

    /// <summary>Keeps to its anchors even where a layout places its siblings.</summary>
    public bool IsFree { get => isFree; set => Change(ref isFree, value); }

    /// <summary>Its area as seen from the object itself.</summary>
    public Box Area
    {
        get
        {
            var size = Size;
            return new Box(-pivot * size, (Vector2.One - pivot) * size);
        }
    }

    /// <summary>The middle of its area, in the world.</summary>
    public Vector2 Centre => Vector2.Transform(Area.Centre, Object.WorldMatrix);

    public bool Contains(Vector2 worldPoint) => Area.Contains(FromWorld(worldPoint));

    /// <summary>A point of the world as seen from the object: in reference pixels, from its pivot.</summary>
    public Vector2 FromWorld(Vector2 point) =>
        Matrix3x2.Invert(Object.WorldMatrix, out var back) ? Vector2.Transform(point, back) : new Vector2(float.PositiveInfinity);

    /// <summary>Fills the parent but for these margins.</summary>
    public void Fill(Margins margins)
    {
        (AnchorMin, AnchorMax) = (Vector2.Zero, Vector2.One);
        Extra = -new Vector2(margins.Left + margins.Right, margins.Top + margins.Bottom);
        Offset = new Vector2(margins.Left, margins.Bottom) * (Vector2.One - pivot) - new Vector2(margins.Right, margins.Top) * pivot;
    }

    void SetLength(int axis, float length)
    {
        if (axis == 0) FitWidth = false;
        else FitHeight = false;
        var changed = extra;
        changed[axis] = anchorMin[axis] == anchorMax[axis] ? length : extra[axis] + length - Size[axis];
        Extra = changed;
    }

    void Change<T>(ref T field, T value) where T : struct, IEquatable<T>
    {
        if (field.Equals(value)) return;
        field = value;
        Invalidate();
    }

    protected internal override void OnEnable() => (Outer ?? this).Invalidate();
    protected internal override void OnDisable() => Outer?.Invalidate();
}
