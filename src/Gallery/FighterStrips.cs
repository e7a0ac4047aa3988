using System.Numerics;
using LanternMarch.UI;
using static LanternMarch.Engine.Parts;

namespace LanternMarch.Gallery;

/// <summary>All animations of a figure, each as eight moments in a row, as the game draws them.</summary>
static class FighterStrips
{
    const int Shown = 8, Width = 200, Height = 220;

    /// <summary>Returns the picture's size.</summary>
    internal static (int Width, int Height) Build(SkeletonData figure)
    {
        var size = new Vector2(Shown * Width, figure.Animations.Count * Height);
        var camera = new SceneObject("Camera").Add<Camera>(c => c.Background = Colour.Hex("#332B47"));
        (camera.Aspect, camera.HalfHeight) = (size.X / size.Y, size.Y / 2 / Sprite.PixelsPerUnit);
        // Not a canvas, which would grow to the sheet's size.
        var names = new SceneObject("Names") { LocalScale = new Vector3(1 / Sprite.PixelsPerUnit) }.Rect;
        for (var row = 0; row < figure.Animations.Count; row++)
        {
            var animation = figure.Animations[row];
            var top = size.Y / 2 - row * Height;
            names.With(Label(animation.Name, Theme.Text).At(Align.Centre, 60 - size.X / 2, top - 16));
            for (var i = 0; i < Shown; i++)
            {
                var place = new Vector3((i + 0.45f) * Width - size.X / 2, top - Height + 24, 0) / Sprite.PixelsPerUnit;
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
}
