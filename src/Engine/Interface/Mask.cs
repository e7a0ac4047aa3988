using System.Numerics;

namespace LanternMarch.Engine;

/// <summary>Shows its object and all below it only within its rect, and lets them be touched only there. It can't be turned.</summary>
public sealed class Mask : Component, IPaintScope
{
    public void Enter(Painter painter)
    {
        var (area, place) = (Object.Rect.Area, Object.WorldMatrix);
        var (a, b) = (Vector2.Transform(area.Min, place), Vector2.Transform(area.Max, place));
        painter.State.Clip = painter.State.Clip.And(new Box(Vector2.Min(a, b), Vector2.Max(a, b)));
    }
}
