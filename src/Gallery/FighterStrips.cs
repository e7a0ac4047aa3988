using System.Numerics;
using LanternMarch.UI;
using static LanternMarch.Engine.Parts;

namespace LanternMarch.Gallery;

/// <summary>All animations of a figure, each as eight moments in a row, as the game draws them.</summary>
static class FighterStrips
{
    const int Shown = 8;

    /// <summary>Returns the picture's size.</summary>
    internal static (int Width, int Height) Build(SkeletonData figure)
    {
        var cell = CellOf(figure);
        var size = new Vector2(Shown, figure.Animations.Count) * cell;
        var camera = new SceneObject("Camera").Add<Camera>(c => c.Background = Colour.Hex("#332B47"));
        (camera.Aspect, camera.HalfHeight) = (size.X / size.Y, size.Y / 2 / Sprite.PixelsPerUnit);
        // Not a canvas, which would grow to the sheet's size.
        var names = new SceneObject("Names") { LocalScale = new Vector3(1 / Sprite.PixelsPerUnit) }.Rect;
        for (var row = 0; row < figure.Animations.Count; row++)
        {
            var animation = figure.Animations[row];
            var top = size.Y / 2 - row * cell.Y;
            names.With(Label(animation.Name, Theme.Text).At(Align.Centre, 60 - size.X / 2, top - 16));
            for (var i = 0; i < Shown; i++)
            {
                var place = new Vector3((i + 0.45f) * cell.X - size.X / 2, top - cell.Y + 24, 0) / Sprite.PixelsPerUnit;
                var moment = new SceneObject(animation.Name) { LocalPosition = place };
                var state = moment.Add<SkeletonAnimation>(f => f.Skeleton = figure).State!;
                state.Set(animation.Name);
                // It must not end, as a loop would begin anew.
                state.Advance(animation.Length * Math.Min(i / (Shown - 1f), 0.999f));
                state.TimeScale = 0;
            }
        }
        return ((int)size.X, (int)size.Y);
    }

    /// <summary>Every part is as large as the figure's whole drawing; it needs some room around that.</summary>
    static Vector2 CellOf(SkeletonData figure)
    {
        var part = figure.Slots[0].Own[0];
        var drawing = World.Current.Content.Sprites.Find(part.Sprite)!.Size * part.Place.M22;
        return new(MathF.Round(drawing.X * 1.15f), MathF.Round(drawing.Y * 1.25f));
    }
}
