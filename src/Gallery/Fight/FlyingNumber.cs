/*
 * Shows one number that rises and fades. Overheads keeps and reuses these: Begin sets all anew,
 * Rise moves it once a frame until it returns false, and Covers tells whether its starting place
 * is still taken.
 */
using System.Numerics;
using LanternMarch.UI;
using static LanternMarch.Engine.Parts;

namespace LanternMarch.Gallery;

/// <summary>What a blow took, on its way up.</summary>
sealed class FlyingNumber : Component
{
    Label label = null!;
    Vector2 start, size;
    float age, strength;

    protected override void Build() => this.With(label = Label("", Theme.Text).At(Align.Centre));

    internal void Begin(string text, TextStyle style, float strength, Vector2 start, Vector2 size)
    {
        (label.Style, label.Text) = (style, text);
        (this.strength, this.start, this.size, age) = (strength, start, size, 0);
    }

    /// <summary>Near its end it may be covered.</summary>
    internal bool Covers(Vector2 place, Vector2 other) =>
        age < 0.9f * FightLook.NumberSeconds && Box.Around(start, size).Overlaps(Box.Around(place, other));

    /// <summary>False when it is gone.</summary>
    internal bool Rise(Vector2 camera)
    {
        var share = Math.Min(1, age / FightLook.NumberSeconds);
        // The start is a place in the world; taking off the camera each frame keeps the number
        // there while the view moves.
        Object.Rect.Offset = (start - camera) * Sprite.PixelsPerUnit + new Vector2(0, FightLook.NumberRise * Ease.OutQuint(share));
        label.Colour = label.Colour.WithAlpha(strength * (1 - Ease.InCirc(share)));
        age += Time.Delta;
        return share < 1;
    }
}
