using System.Numerics;

namespace LanternMarch.Engine;

/// <summary>The window's pixels as they lie over the world, y down.</summary>
readonly struct PixelGrid(Vector2 origin, float perUnit)
{
    internal static PixelGrid Current => Camera.Main is { } camera
        ? new(camera.ToWindow(Vector2.Zero), camera.Frame.Size.Y / (2 * camera.HalfHeight))
        : new(Canvas.ScreenSize / 2, Sprite.PixelsPerUnit);

    internal float PerReferencePixel => perUnit / Sprite.PixelsPerUnit;

    internal Vector2 FromWorld(Vector2 point) => origin + new Vector2(point.X, -point.Y) * perUnit;

    internal Vector2 ToWorld(Vector2 pixel) => (pixel - origin) * new Vector2(1, -1) / perUnit;
}
