using System.Numerics;
using LanternMarch.Engine;
using Rectangle = Microsoft.Xna.Framework.Rectangle;

namespace LanternMarch.Desktop;

/// <summary>A part of the world, and the pixels that it fills.</summary>
readonly record struct View(Box World, Rectangle Frame)
{
    /// <summary>What the camera shows. The camera's own frame may end within a pixel; this one is rounded to whole ones.</summary>
    public static View Of(Camera camera)
    {
        var (from, to) = (Round(camera.Frame.Min), Round(camera.Frame.Max));
        var (upperLeft, lowerRight) = (camera.ToWorld(from), camera.ToWorld(to));
        return new(new Box(new(upperLeft.X, lowerRight.Y), new(lowerRight.X, upperLeft.Y)), Span(from, to));
    }

    public Rectangle ToPixels(in Box part)
    {
        var seen = part.And(World);
        var perUnit = new Vector2(Frame.Width, Frame.Height) / World.Size;
        var corner = new Vector2(Frame.X, Frame.Y);
        return Span(Round(corner + new Vector2(seen.Min.X - World.Min.X, World.Max.Y - seen.Max.Y) * perUnit),
            Round(corner + new Vector2(seen.Max.X - World.Min.X, World.Max.Y - seen.Min.Y) * perUnit));
    }

    static Vector2 Round(Vector2 point) => new(MathF.Round(point.X), MathF.Round(point.Y));

    static Rectangle Span(Vector2 from, Vector2 to) => new((int)from.X, (int)from.Y, (int)(to.X - from.X), (int)(to.Y - from.Y));
}
