using System.Numerics;

namespace LanternMarch.Engine;

/// <summary>
/// A picture stretched over its rect; what its sprite keeps at the margins keeps its size. Without a sprite, a plain area.
/// </summary>
public sealed class Image : Widget, IContent
{
    Sprite? sprite;

    public Image() => TakesTouches = true;

    public Sprite? Sprite
    {
        get => sprite;
        set
        {
            if (sprite == value) return;
            sprite = value;
            if (Rect.FitWidth || Rect.FitHeight) Rect.Invalidate();
        }
    }

    public Look Look { get; set; }

    /// <summary>Shows a part of the picture: a bar, or a clock.</summary>
    public Filling Filling { get; set; }

    /// <summary>Stays in proportion, as large as the rect allows.</summary>
    public bool KeepsShape { get; set; }

    public bool IsGrey { get => Look.Grey > 0; set => Look = Look with { Grey = value ? 1 : 0 }; }
    public float FillAmount { get => Filling.Amount; set => Filling = Filling with { Amount = value }; }

    public override string Shown => sprite?.Name ?? Object.Name;

    public float Measure(int axis) => sprite?.Size[axis] ?? 0;

    protected internal override void Paint(Painter painter)
    {
        var picture = sprite ?? Blank.Sprite;
        var area = Rect.Area;
        if (KeepsShape) area = Box.Around(area.Centre, picture.Size * Math.Min(area.Size.X / picture.Size.X, area.Size.Y / picture.Size.Y));
        area = PixelGrid.Current.Align(area, Object.WorldMatrix, keepSize: picture.Slice == default && sprite != null);
        var stamp = new Stamp(picture, Object.WorldMatrix, area) { Colour = Colour * Tint, Look = Look, Filling = Filling, Shine = Shine };
        painter.Add(stamp);
        if (stamp.Colour is not { R: <= 1, G: <= 1, B: <= 1 }) AddLight(painter, stamp);
    }

    /// <summary>What a colour has beyond 1 comes on top, as light: so a picture gets brighter than it is.</summary>
    static void AddLight(Painter painter, Stamp stamp)
    {
        var (r, g, b, a) = stamp.Colour;
        stamp.Colour = new Colour(Math.Max(0, r - 1), Math.Max(0, g - 1), Math.Max(0, b - 1), a);
        stamp.Look = stamp.Look with { Blend = Blend.Additive };
        stamp.Shine = 0;
        painter.Add(stamp);
    }
}
