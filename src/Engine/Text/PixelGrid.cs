using System.Numerics;

namespace LanternMarch.Engine;

/// <summary>
/// The window's pixels (y down) as they lie over the world: the middle one on the centre. PerReferencePixel tells how many
/// make one of the screen's 1280 x 720, however near the camera is.
/// </summary>
readonly record struct PixelGrid(Vector2 Centre, Vector2 Middle, float PerUnit, float PerReferencePixel)
{
    internal static PixelGrid Current => Camera.Main?.Grid ?? new(Vector2.Zero, Canvas.ScreenSize / 2, Sprite.PixelsPerUnit, 1);

    internal Vector2 FromWorld(Vector2 point) => Middle + (point - Centre) * PerUnit * new Vector2(1, -1);

    internal Vector2 ToWorld(Vector2 pixel) => Centre + (pixel - Middle) / PerUnit * new Vector2(1, -1);

    /// <summary>How large a reference pixel shows under a matrix that leads into the world: 1 on the plain screen.</summary>
    internal float ScaleOf(in Matrix3x2 place) => new Vector2(place.M11, place.M12).Length() * PerUnit / PerReferencePixel;

    /// <summary>
    /// The last step at or before a place. Things often stand just on a step; there they must stay while the camera goes on and
    /// the last digits change.
    /// </summary>
    internal static float Floor(float pixel, int stepsPerPixel = 1) => MathF.Floor(pixel * stepsPerPixel + 0.05f) / stepsPerPixel;

    internal static float Nearest(float pixel) => Floor(pixel + 0.5f);

    /// <summary>Moves an area's edges to the nearest pixels, so that its picture is sharp; not if it is turned or growing.</summary>
    internal Box Align(Box area, in Matrix3x2 place, bool keepSize)
    {
        var isUpright = place.M12 == 0 && place.M21 == 0 && place.M22 == place.M11 && place.M11 > 0;
        if (!isUpright || MathF.Abs(ScaleOf(place) - 1) > 0.001f) return area;
        var min = Align(area.Min, place);
        return new Box(min, keepSize ? min + area.Size : Align(area.Max, place));
    }

    Vector2 Align(Vector2 point, in Matrix3x2 place)
    {
        var pixel = FromWorld(Vector2.Transform(point, place));
        return point + (new Vector2(Nearest(pixel.X), Nearest(pixel.Y)) - pixel) * new Vector2(1, -1) / PerReferencePixel;
    }
}
