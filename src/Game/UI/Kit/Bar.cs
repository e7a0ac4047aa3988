using System.Numerics;
using static LanternMarch.Engine.Parts;

namespace LanternMarch.UI;

/// <summary>A gauge from 0 to 1.</summary>
public sealed class Bar : Component
{
    // Below this its slanted end would break.
    const float ShortestFill = 16;
    // Width of the track's frame.
    const float Edge = 2;

    float value;
    string size = "";
    float slant;
    Image fill;

    /// <summary>Its colour, by what it measures: one of the names at <see cref="Kit.Bar"/>.</summary>
    public string Kind { set => fill.Sprite = Kit.Sprite($"{size}_{value}"); }

    public float Value
    {
        get => value;
        set
        {
            this.value = Math.Clamp(value, 0, 1);
            fill.Enabled = this.value > 0;
            var width = Math.Max(ShortestFill, Object.Rect.Width);
            // A full one hides its slanted end behind the frame.
            fill.Rect.AnchorMax = new Vector2(Math.Max(this.value * (width + slant), ShortestFill) / width, 1);
        }
    }

    /// <summary>Moves to a value in a moment.</summary>
    public Tween GoTo(float value, float seconds = 0.2f)
    {
        Tweens.Kill(this);
        return this.Animate(static b => b.Value, static (b, v) => b.Value = v, value, seconds).Ease(Ease.OutQuad);
    }

    internal void Look(string size, string kind, float slant)
    {
        (this.size, this.slant) = (size, slant);
        Object.Add<Image>(i => (i.Sprite, i.TakesTouches) = (Kit.Sprite($"{size}_track"), false));
        this.With(Area().Fill(0, 0, Edge, 0).Also<Rect, Mask>().With(fill = Kit.Ornament($"{size}_{kind}").Fill()));
    }
}

public static partial class Kit
{
    /// <summary>Kinds: "hp_ally", "hp_enemy", "souls", "fever", "progress". Thin ones stand on the field and in cards.</summary>
    public static Bar Bar(string kind, float value, float width, bool thin = true)
    {
        var bar = Part<Bar>(b => b.Look(thin ? "bar_thin" : "bar", kind, slant: thin ? 4 : 8)).Size(width, thin ? 12 : 20);
        bar.Value = value;
        return bar;
    }

    /// <summary>How far something is, in words: "64.0%".</summary>
    public static string Percent(float share) => $"{share * 100:F1}%";
}
