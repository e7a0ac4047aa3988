/*
 * Draws one sheet with a row for each figure that has a blow to show: first the figure at rest,
 * then its blows in the order of HitsOf, by animation name and frame. Save picks the figures
 * first, because their count sets the sheet's height.
 */
using SkiaSharp;

namespace LanternMarch.Content;

/// <summary>
/// Every blow and shot on its own frame, in black beside the figure at rest. What can't be told apart here can't be told apart
/// in a crowd either.
/// </summary>
static class Silhouettes
{
    const int Width = 250, Height = 200, Most = 8;

    public static void Save(string sources, string @out, string file)
    {
        var figures = SkeletonBuilder.Figures(sources).Where(f => HitsOf(f.ReadScript()).Any()).ToList();
        using var typeface = Typeface.Open(@out);
        using var font = new SKFont(typeface, 14);
        using var text = new SKPaint { Color = SKColor.Parse("#3A3350"), IsAntialias = true };
        using var black = new SKPaint { ColorFilter = SKColorFilter.CreateBlendMode(SKColors.Black, SKBlendMode.SrcIn) };
        using var surface = SKSurface.Create(new SKImageInfo(Width * Most, Height * figures.Count));
        var canvas = surface.Canvas;
        canvas.Clear(SKColor.Parse("#CDBFA3"));
        foreach (var (row, figure) in figures.Index())
        {
            using var painter = new FigurePainter(figure);
            // Row 0 has its ground at 180 and its labels at 196, still inside its 200 pixels.
            var ground = Height * (row + 1) - 20;
            canvas.DrawRect(0, ground, Width * Most, 1, text);
            // The figure at rest takes one of the eight places, so at most seven blows fit.
            foreach (var (column, (animation, frame)) in HitsOf(figure.ReadScript()).Prepend(("idle_01", 0)).Take(Most).Index())
            {
                // The filter works on the whole layer at Restore and keeps only its alpha: the
                // parts fuse into one black shape, and the label drawn afterwards keeps its
                // colour.
                canvas.SaveLayer(black);
                painter.Draw(canvas, painter.Data.Animation(animation), frame, Width * (column + .4f), ground);
                canvas.Restore();
                canvas.DrawText(column == 0 ? figure.Name : $"{animation} {frame}", Width * column + 8, ground + 16, SKTextAlign.Left, font, text);
            }
        }
        PictureShow.Save(surface.Snapshot(), file);
    }

    /// <summary>
    /// Several blows on one frame of an animation count once.
    /// </summary>
    static IEnumerable<(string Animation, int Frame)> HitsOf(AnimationScript script) => (
        from animation in script.Animations.Values
        where !animation.Name.StartsWith("userSkill")
        from hit in animation.Whole(script).Events
        where AnimatedFigures.IsBlow(hit.Name)
        orderby animation.Name, hit.Frame
        select (animation.Name, hit.Frame)).Distinct();
}
