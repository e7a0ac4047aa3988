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

    /// <summary>Moves an area's edges to the nearest pixels, so that its picture is sharp; not if it is turned or growing.</summary>
    internal Box Align(Box area, in Matrix3x2 place, bool keepSize)
    {
        var isUpright = place.M12 == 0 && place.M21 == 0 && place.M22 == place.M11;
        if (!isUpright || MathF.Abs(place.M11 * Sprite.PixelsPerUnit - 1) > 0.001f) return area;
        var min = Align(area.Min, place);
        return new Box(min, keepSize ? min + area.Size : Align(area.Max, place));
    }

    Vector2 Align(Vector2 point, in Matrix3x2 place)
    {
        var pixel = FromWorld(Vector2.Transform(point, place));
        return point + (new Vector2(MathF.Round(pixel.X), MathF.Round(pixel.Y)) - pixel) * new Vector2(1, -1) / PerReferencePixel;
    }

    internal Vector2 ToWorld(Vector2 pixel) => (pixel - origin) * new Vector2(1, -1) / perUnit;
}
