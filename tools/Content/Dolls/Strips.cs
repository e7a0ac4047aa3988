using System.Numerics;
using System.Xml.Linq;
using SkiaSharp;
using Svg.Skia;

namespace LanternMarch.Content;

/// <summary>Draws every animation of a figure as eight frames in a row, at the size of the field, with its events marked.</summary>
sealed class Strips : IDisposable
{
    const int Shown = 8, Left = 10, Gap = 20;

    readonly SkeletonData data;
    readonly Dictionary<string, (SKSvg Art, Vector2 Pivot)> parts = [];
    readonly SKPaint ink = new() { Color = SKColor.Parse("#CDBFA3"), IsAntialias = true };
    readonly SKPaint mark = new() { Color = SKColor.Parse("#FF8A2B"), IsAntialias = true };
    readonly SKFont font;
    readonly int cell, height;
    string? held;

    Strips(Figure figure, SKTypeface typeface)
    {
        font = new SKFont(typeface, 14);
        var doll = Doll.Read(figure.Doll);
        data = SkeletonBuilder.Bake(figure);
        var scale = data.Slots[0].Own[0].Place.M22;
        (cell, height) = ((int)(doll.Canvas.X * scale * 1.25f), (int)(doll.Canvas.Y * scale * 1.2f));
        foreach (var part in doll.Parts)
        {
            parts[$"{doll.Name}/{part.Id}"] = (Art(part, doll.Canvas, eyes: true), part.Pivot);
            if (part.CanBlink) parts[$"{doll.Name}/{part.Id}_blink"] = (Art(part, doll.Canvas, eyes: false), part.Pivot);
        }
    }

    /// <summary>Puts a weapon, or a pair of them, where the figure has a grip for it.</summary>
    void Hold(Picture weapon)
    {
        var svg = SKSvg.CreateFromSvg($"""
            <svg xmlns="http://www.w3.org/2000/svg" width="{weapon.Size.X}" height="{weapon.Size.Y}">{weapon.Art}</svg>
            """);
        parts[weapon.Name] = (svg, weapon.Pivot);
        held = weapon.Name;
    }

    static SKSvg Art(DollPart part, Vector2 canvas, bool eyes)
    {
        var art = new XElement(part.Source);
        art.SetAttributeValue("display", null);
        if (!eyes) art.Descendants().Where(e => e.Attribute("class")?.Value == "eye").ToList().ForEach(e => e.Remove());
        var svg = new XElement(art.Name.Namespace + "svg", new XAttribute("viewBox", $"0 0 {canvas.X} {canvas.Y}"),
            new XAttribute("width", canvas.X), new XAttribute("height", canvas.Y), new XAttribute("overflow", "visible"), art);
        return SKSvg.CreateFromSvg(svg.ToString());
    }

    public void Dispose()
    {
        foreach (var (art, _) in parts.Values) art.Dispose();
        ink.Dispose();
        mark.Dispose();
        font.Dispose();
    }

    /// <summary>
    /// Saves "fighter_ID.png" for all figures, or for the wishes: "darkKnight", "darkKnight/attack" for a part of it, or
    /// "darkKnight/attack/DK0301" with that weapon in hand.
    /// </summary>
    public static void Save(string sources, string @out, string folder, string[] wishes)
    {
        Directory.CreateDirectory(folder);
        using var typeface = SKTypeface.FromFile(Path.Combine(@out, "fonts", "NanumGothic_400Regular.ttf"));
        SkeletonBuilder.Figures(sources).AsParallel().ForAll(figure =>
        {
            var wish = wishes.FirstOrDefault(w => w.Split('/')[0] == figure.Name);
            if (wish == null && wishes.Length > 0) return;
            using var strips = new Strips(figure, typeface);
            if (wish?.Split('/').ElementAtOrDefault(2) is { } weapon)
                strips.Hold(WeaponPictures.All(Path.Combine(sources, "pictures", "weapons")).Single(p => p.Name == $"weapon/{weapon}"));
            strips.Save(Path.Combine(folder, $"fighter_{figure.Name}.png"), wish?.Split('/').ElementAtOrDefault(1) ?? "");
        });
    }

    void Save(string file, string beginning)
    {
        var row = height + Gap;
        var animations = data.Animations.Where(a => a.Name.StartsWith(beginning)).ToList();
        using var surface = SKSurface.Create(new SKImageInfo(Left + Shown * cell, row * animations.Count));
        surface.Canvas.Clear(SKColor.Parse("#332B47"));
        for (var i = 0; i < animations.Count; i++) DrawRow(surface.Canvas, animations[i], i * row);
        using var stream = File.Create(file);
        surface.Snapshot().Encode(SKEncodedImageFormat.Png, 90).SaveTo(stream);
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
            DrawFigure(canvas, animation, frames[i], i, Left + cell * (i + .45f), ground);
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

    /// <summary>Who has a choice of outfits stands there in another one each time.</summary>
    void Dress(SkeletonState state, int outfit)
    {
        foreach (var slot in data.Slots.Where(s => s.Own.Length > 1 && s.Own[1].Name != "blink"))
            state.Attach(slot.Name, slot.Own[outfit % slot.Own.Length].Name);
    }

    void DrawFigure(SKCanvas canvas, AnimationData animation, int frame, int outfit, float x, float ground)
    {
        var state = new SkeletonState(data);
        if (held != null)
            foreach (var slot in data.Slots.Where(s => s.Grip != s.Own[0].Place)) state.Attach(slot.Name, held);
        if (animation.Name.StartsWith("idle")) Dress(state, outfit);
        state.Set(animation.Name);
        state.Advance((frame + .01f) / AnimationData.FrameRate);
        foreach (var sprite in new SkeletonPose(state).Now())
        {
            if (sprite.Alpha < .1f) continue;
            var (art, pivot) = parts[sprite.Sprite];
            // Pixels run downwards, the figure's space upwards.
            var m = Matrix3x2.CreateTranslation(-pivot) * Matrix3x2.CreateScale(1 / Sprite.PixelsPerUnit, -1 / Sprite.PixelsPerUnit)
                * sprite.Place
                * Matrix3x2.CreateScale(Sprite.PixelsPerUnit, -Sprite.PixelsPerUnit) * Matrix3x2.CreateTranslation(x, ground);
            canvas.Save();
            canvas.Concat(new SKMatrix(m.M11, m.M21, m.M31, m.M12, m.M22, m.M32, 0, 0, 1));
            canvas.DrawPicture(art.Picture);
            canvas.Restore();
        }
    }
}
