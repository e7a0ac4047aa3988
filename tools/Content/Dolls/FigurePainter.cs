using System.Numerics;
using System.Xml.Linq;
using SkiaSharp;
using Svg.Skia;

namespace LanternMarch.Content;

/// <summary>Draws a figure at any moment of its animations, straight from its drawing, at the size of the field.</summary>
sealed class FigurePainter : IDisposable
{
    readonly Dictionary<string, (SKSvg Art, Vector2 Pivot)> parts = [];
    string? held;

    public FigurePainter(Figure figure)
    {
        var doll = Doll.Read(figure.Doll);
        Data = SkeletonBuilder.Bake(figure);
        Size = doll.Canvas * Data.Slots[0].Own[0].Place.M22;
        foreach (var part in doll.Parts)
        {
            parts[$"{doll.Name}/{part.Id}"] = (Art(part, doll.Canvas, withEyes: true), part.Pivot);
            if (part.CanBlink) parts[$"{doll.Name}/{part.Id}_blink"] = (Art(part, doll.Canvas, withEyes: false), part.Pivot);
        }
    }

    public SkeletonData Data { get; }

    /// <summary>The size of the drawing's canvas on the screen.</summary>
    public Vector2 Size { get; }

    /// <summary>Puts a weapon, or a pair of them, where the figure has a grip for it.</summary>
    public void Hold(Picture weapon)
    {
        var svg = SKSvg.CreateFromSvg($"""
            <svg xmlns="http://www.w3.org/2000/svg" width="{weapon.Size.X}" height="{weapon.Size.Y}">{weapon.Art}</svg>
            """);
        parts[weapon.Name] = (svg, weapon.Pivot);
        held = weapon.Name;
    }

    static SKSvg Art(DollPart part, Vector2 canvas, bool withEyes)
    {
        var art = part.Art(withEyes);
        var svg = new XElement(art.Name.Namespace + "svg", new XAttribute("viewBox", $"0 0 {canvas.X} {canvas.Y}"),
            new XAttribute("width", canvas.X), new XAttribute("height", canvas.Y), new XAttribute("overflow", "visible"), art);
        return SKSvg.CreateFromSvg(svg.ToString());
    }

    /// <summary>Puts another outfit on a figure that has several.</summary>
    void Dress(SkeletonState state, int outfit)
    {
        foreach (var slot in Data.Slots.Where(s => s.Own.Length > 1 && !s.Own[1].Name.EndsWith("_blink")))
            state.Attach(slot.Name, slot.Own[outfit % slot.Own.Length].Name);
    }

    public void Draw(SKCanvas canvas, AnimationData animation, int frame, float x, float ground, int outfit = 0)
    {
        var state = new SkeletonState(Data);
        if (held != null)
            foreach (var slot in Data.Slots.Where(s => s.Grip != s.Own[0].Place)) state.Attach(slot.Name, held);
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

    /// <summary>Where a bone is at a moment, in the figure's own space.</summary>
    public Vector2 PointAt(AnimationData animation, float seconds, string bone)
    {
        var state = new SkeletonState(Data);
        state.Set(animation.Name);
        state.Advance(seconds + 0.001f);
        return state.BonePoint(Data.FindBone(bone));
    }

    public void Dispose()
    {
        foreach (var (art, _) in parts.Values) art.Dispose();
    }
}
