using System.Numerics;

namespace LanternMarch.Engine;

/// <summary>A graphic that fills its object's rect.</summary>
public abstract class Widget : Graphic
{
    public Rect Rect => Object.Rect;

    /// <summary>Stops touches on its area, however transparent it is.</summary>
    public bool TakesTouches { get; set; }

    /// <inheritdoc cref="Stamp.Shine"/>
    public float Shine { get; set; }

    /// <summary>Laid over the colour by the control that it belongs to.</summary>
    internal Colour Tint { get; set; } = Colour.White;
}

/// <summary>Takes touches and shows nothing.</summary>
public sealed class TouchArea : Widget
{
    public TouchArea() => TakesTouches = true;

    protected internal override void Paint(Painter painter) { }
}
