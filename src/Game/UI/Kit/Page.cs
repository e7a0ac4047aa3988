using System.Numerics;
using static LanternMarch.Engine.Parts;

namespace LanternMarch.UI;

/// <summary>A place as the background of a page: it doesn't move, and is so dim that a figure stands out.</summary>
public sealed class StillPlace : Component
{
    const float Light = 0.62f;

    // How far the layers are scrolled, in pixels: 300 as at a stage's start, and on until the far layer's landmark stands on the left.
    const float FarRate = 0.12f, Way = 300 + 560 / FarRate;

    static readonly Look dim = new(Fill: Theme.Ink.WithAlpha(1 - Light));

    internal void Show(Place place, PlaceVariant variant)
    {
        // Pictures of places are made for the world.
        var layers = new SceneObject("Layers", Object) { LocalScale = new Vector3(Sprite.PixelsPerUnit) };
        foreach (var (layer, rate) in (ReadOnlySpan<(string, float)>)[("sky", 0), ("far", FarRate), ("middle", 0.4f), ("ground", 1)])
            if (place.Picture(layer, variant) is { } picture)
                new SceneObject(layer, layers).Add<SpriteGraphic>(g => (g.Sprite, g.Tiles, g.Size, g.Offset, g.Look) =
                    (picture, true, Canvas.ScreenSize, new Vector2(-MathF.Round(Way * rate % picture.Size.X), 0), dim));
    }
}

public static partial class Kit
{
    /// <summary>The forest where the merchant has his stall.</summary>
    public const string NightMarket = "gumsu";

    /// <summary>
    /// The background of a screen that fills the window: a hell, or another place by its name. It keeps touches from what it hides.
    /// </summary>
    public static Rect Page(string place, params ReadOnlySpan<Component?> parts) => Area().Fill().Also<Rect, TouchArea>().With(
        Part<StillPlace>(p => p.Show(Place.Get(place), Place.Get(place).Variants[0])),
        Ornament("edge_shade").Turned(180).Dock(Align.Top, 280),
        Ornament("edge_shade").Dock(Align.Bottom, 190)).With(parts);
}
