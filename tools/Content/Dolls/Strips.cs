using SkiaSharp;

namespace LanternMarch.Content;

/// <summary>Draws every animation of a figure as eight frames in a row, with its events marked and their effects in place.</summary>
sealed class Strips : IDisposable
{
    const int Shown = 8, Left = 10, Gap = 20;

    readonly FigurePainter figure;
    readonly ShownEffects effects;
    readonly SKPaint ink = new() { Color = SKColor.Parse("#CDBFA3"), IsAntialias = true };
    readonly SKPaint mark = new() { Color = SKColor.Parse("#FF8A2B"), IsAntialias = true };
    readonly SKFont font;
    readonly int cell, height;

    Strips(FigurePainter figure, ShownEffects effects, SKTypeface typeface)
    {
        (this.figure, this.effects) = (figure, effects);
        font = new SKFont(typeface, 14);
        (cell, height) = ((int)(figure.Size.X * 1.25f), (int)(figure.Size.Y * 1.2f));
    }

    public void Dispose()
    {
        ink.Dispose();
        mark.Dispose();
        font.Dispose();
    }

    /// <summary>
    /// Saves "fighter_ID.png" for all figures, or for the wishes: "darkKnight", "darkKnight/attack,skill" for a part of it, or
    /// "darkKnight/attack/DK0301" with that weapon in hand.
    /// </summary>
    public static void Save(string sources, string @out, string folder, string[] wishes)
    {
        Directory.CreateDirectory(folder);
        using var typeface = Typeface.Open(@out);
        SkeletonBuilder.Figures(sources).AsParallel().ForAll(figure =>
        {
            var wish = wishes.FirstOrDefault(w => w.Split('/')[0] == figure.Name);
            if (wish == null && wishes.Length > 0) return;
            using var painter = new FigurePainter(figure);
            using var strips = new Strips(painter, new ShownEffects(painter, figure.ReadScript()), typeface);
            if (wish?.Split('/').ElementAtOrDefault(2) is { } weapon)
                painter.Hold(WeaponPictures.All(Path.Combine(sources, "pictures", "weapons")).Single(p => p.Name == $"weapon/{weapon}"));
            strips.Save(Path.Combine(folder, $"fighter_{figure.Name}.png"), (wish?.Split('/').ElementAtOrDefault(1) ?? "").Split(','));
        });
    }

    void Save(string file, params string[] beginnings)
    {
        var row = height + Gap;
        var animations = figure.Data.Animations.Where(a => Array.Exists(beginnings, a.Name.StartsWith)).ToList();
        using var surface = SKSurface.Create(new SKImageInfo(Left + Shown * cell, row * animations.Count));
        surface.Canvas.Clear(SKColor.Parse("#332B47"));
        for (var i = 0; i < animations.Count; i++) DrawRow(surface.Canvas, animations[i], i * row);
        PictureShow.Save(surface.Snapshot(), file);
    }

    void DrawRow(SKCanvas canvas, AnimationData animation, int top)
    {
        var ground = top + height - 12;
        canvas.DrawRect(0, ground, Left + Shown * cell, 1, ink);
        var speed = animation.Stride == 0 ? ""
            : $", {animation.Stride:0.00} units a loop, {animation.Stride / animation.Length:0.0} a second";
        Write(canvas, $"{animation.Name}: {animation.Frames} frames{speed}", 8, top + 16, ink);
        var frames = FramesOf(animation);
        for (var i = 0; i < Shown; i++)
        {
            var x = Left + cell * (i + .45f);
            effects.Draw(canvas, animation, frames[i], x, ground, behind: true);
            figure.Draw(canvas, animation, frames[i], x, ground, outfit: i);
            effects.Draw(canvas, animation, frames[i], x, ground, behind: false);
            Write(canvas, frames[i].ToString(), Left + cell * i + 4, ground + 16, ink);
            var events = animation.Events.Where(e => MathF.Round(e.Time * AnimationData.FrameRate) == frames[i]).Select(e => e.Name);
            Write(canvas, string.Join(' ', events), Left + cell * i + 24, ground + 16, mark);
        }
    }

    void Write(SKCanvas canvas, string text, float x, float y, SKPaint paint) => canvas.DrawText(text, x, y, SKTextAlign.Left, font, paint);

    /// <summary>Evenly spread, but each moved to the nearest event.</summary>
    static int[] FramesOf(AnimationData animation)
    {
        var last = animation.Stride > 0 || animation.Events.Length == 0 && animation.Name.StartsWith("idle") ? Shown : Shown - 1;
        var frames = Enumerable.Range(0, Shown).Select(i => animation.Frames * i / last).ToArray();
        foreach (var frame in animation.Events.Select(e => (int)MathF.Round(e.Time * AnimationData.FrameRate)).Distinct())
            if (!frames.Contains(frame)) frames[Enumerable.Range(1, Shown - 2).MinBy(i => Math.Abs(frames[i] - frame))] = frame;
        return frames;
    }
}
