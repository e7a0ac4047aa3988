namespace LanternMarch.Engine;

/// <summary>Places its object's active children in their order, and is as large as they need.</summary>
public abstract class LayoutGroup : Component, IContent
{
    Margins padding;
    Align align = Align.TopLeft;

    public Margins Padding { get => padding; set => Change(ref padding, value); }

    /// <summary>Where the children stand in room that they don't fill.</summary>
    public Align Align { get => align; set { align = value; Changed(); } }

    public abstract float Measure(int axis);
    internal abstract void Place(int axis);

    protected float Inset(int axis) => axis == 0 ? padding.Left + padding.Right : padding.Top + padding.Bottom;

    /// <summary>The length left inside the padding.</summary>
    protected float Room(int axis) => Object.Rect.SizeSoFar[axis] - Inset(axis);

    /// <summary>Puts a child at a distance from the left or upper edge inside the padding.</summary>
    protected void Lay(Rect child, int axis, float distance, float length)
    {
        var outer = Object.Rect;
        var edge = axis == 0 ? padding.Left + distance : outer.SizeSoFar.Y - padding.Top - distance - length;
        child.Lay(axis, edge, length, outer);
    }

    /// <summary>The share of spare room before the children, from the left or from above.</summary>
    protected float Before(int axis) => axis == 0 ? align.Share().X : 1 - align.Share().Y;

    protected void Change<T>(ref T field, T value) where T : struct, IEquatable<T>
    {
        if (field.Equals(value)) return;
        field = value;
        Changed();
    }

    protected void Changed() => Object.Rect.Invalidate();

    protected internal override void Awake() => Changed();
}
