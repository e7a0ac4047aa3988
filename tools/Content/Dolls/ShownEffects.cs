using System.Collections.Concurrent;
using System.Numerics;
using LanternMarch.Tables;
using SkiaSharp;
using Svg.Skia;

namespace LanternMarch.Content;

/// <summary>The effects that an animation's events show, drawn where the game shows them.</summary>
sealed class ShownEffects(FigurePainter figure, AnimationScript script)
{
    /// <summary>Every strip begins with a small flash: what is drawn is the moment after it.</summary>
    const float Ahead = 1 / 24f;

    static readonly ConcurrentDictionary<string, (EffectPictures Strip, SKSvg[] Frames)> strips = new();

    /// <summary>Draws the effects behind the figure, or those in front of it.</summary>
    public void Draw(SKCanvas canvas, AnimationData animation, int frame, float x, float ground, bool behind)
    {
        foreach (var shown in animation.Events)
            if (EventTables.FindEffect(script, shown.Name) is { } effect && effect.sortOffset < 0 == behind)
                Draw(canvas, effect, animation, shown.Time, (float)frame / AnimationData.FrameRate, x, ground);
    }

    void Draw(SKCanvas canvas, Effect.Data effect, AnimationData animation, float from, float now, float x, float ground)
    {
        var (name, at, scale) = EffectTemplates.PlacingOf(effect.prefabName);
        var (strip, frames) = strips.GetOrAdd(name, Read);
        // Particles have one picture, which tells at least where they begin.
        var number = (int)((now - from + Ahead) * Math.Max(strip.FramesPerSecond, 12));
        if (now < from - 0.001f || number >= frames.Length) return;
        var place = figure.PointAt(animation, effect.isFollow ? now : from, effect.boneName) + at;
        var pivot = strip.File.Point("pivot") * scale;
        canvas.Save();
        canvas.Translate(x + place.X * Sprite.PixelsPerUnit - pivot.X, ground - place.Y * Sprite.PixelsPerUnit - pivot.Y);
        canvas.Scale(scale);
        canvas.DrawPicture(frames[number].Picture);
        canvas.Restore();
    }

    static (EffectPictures, SKSvg[]) Read(string name)
    {
        var strip = new EffectPictures(SvgFile.Read(Sources.File("pictures", "effects", name + ".svg")));
        return (strip, [.. strip.Frames().Select(frame => SKSvg.CreateFromSvg($"""
            <svg xmlns="http://www.w3.org/2000/svg" width="{frame.Size.X}" height="{frame.Size.Y}">{frame.Art}</svg>
            """))]);
    }
}
