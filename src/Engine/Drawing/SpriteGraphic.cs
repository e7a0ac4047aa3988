using System.Numerics;

namespace LanternMarch.Engine;

/// <summary>A sprite in the world, its pivot on the object's place.</summary>
public sealed class SpriteGraphic : Graphic
{
    public Sprite? Sprite { get; set; }
    public bool FlipX { get; set; }
    public bool FlipY { get; set; }
    public Look Look { get; set; }

    /// <summary>In reference pixels; null for the sprite's own.</summary>
    public Vector2? Size { get; set; }

    /// <summary>Repeats the picture over the size instead of stretching it; the offset makes it roll by.</summary>
    public bool Tiles { get; set; }
    public Vector2 Offset { get; set; }

    public Filling Filling { get; set; }

    /// <inheritdoc cref="Stamp.Shine"/>
    public float Shine { get; set; }

    public override string Shown => Sprite?.Name ?? "";

    protected internal override void Paint(Painter painter)
    {
        if (Sprite is not { } sprite) return;
        const float pixel = 1 / Sprite.PixelsPerUnit;
        var place = Matrix3x2.CreateScale(FlipX ? -pixel : pixel, FlipY ? -pixel : pixel) * Object.WorldMatrix;
        if (IsPlain) painter.Add(sprite, place, Colour, Look);
        else
            painter.Add(new Stamp(sprite, place, Stamp.AreaOf(sprite, Size ?? sprite.Size))
            {
                Colour = Colour, Look = Look, Tiles = Tiles, Offset = Offset, Filling = Filling, Shine = Shine,
            });
    }

    /// <summary>Plain sprites, which most are, take a shorter way through the painter.</summary>
    bool IsPlain => Size == null && !Tiles && Filling.From == FillFrom.Everywhere && Shine == 0;
}
