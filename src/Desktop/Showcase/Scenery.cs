using System.Numerics;
using LanternMarch.Engine;

namespace LanternMarch.Desktop.Showcase;

/// <summary>A place's layers, each rolling by as fast as it is near.</summary>
sealed class Scenery : Component
{
    const float PixelsPerSecond = 70;

    readonly List<(SpriteGraphic Layer, float Rate)> layers = [];

    /// <summary>How far the camera has gone, in reference pixels.</summary>
    internal float Way { get; set; } = 300;

    internal static void Build(string place, string sky = "sky", string far = "far") => new SceneObject(place).Add<Scenery>(s =>
    {
        s.Lay($"{place}_{sky}", 0, "Default");
        s.Lay($"{place}_{far}", 0.12f, "Default");
        s.Lay($"{place}_middle", 0.4f, "Default");
        s.Lay($"{place}_ground", 1, "Default");
        s.Lay($"{place}_front", 1.35f, "Effect_9");
    });

    void Lay(string name, float rate, string sorting)
    {
        var thing = new SceneObject(name, Object);
        thing.Add<Sorting>(s => s.Layer = sorting);
        layers.Add((thing.Add<SpriteGraphic>(g =>
        {
            g.Sprite = Object.World.Content.Sprites.Find("place/" + name);
            (g.Tiles, g.Size) = (rate > 0, new Vector2(1280, 720));
        }), rate));
    }

    protected override void Update()
    {
        Way += Time.Delta * PixelsPerSecond;
        // On whole pixels, or a hairline shows between two tiles.
        foreach (var (layer, rate) in layers) layer.Offset = new Vector2(-MathF.Round(Way * rate), 0);
    }
}
