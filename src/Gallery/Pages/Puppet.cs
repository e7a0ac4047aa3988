/*
 * Assembles a still figure from the sprites filed under one name, each on its own child object, so
 * that callers move or scale the whole through the returned parent.
 */
using System.Numerics;

namespace LanternMarch.Gallery;

/// <summary>A figure put together from its parts as they were drawn, standing still.</summary>
static class Puppet
{
    static readonly Vector2 feet = new(160, 300);

    internal static SceneObject Build(SceneObject parent, string name)
    {
        var figure = new SceneObject(name, parent) { LocalScale = new Vector3(0.55f) };
        foreach (var part in World.Current.Content.Sprites.Sprites)
        {
            if (!part.Name.StartsWith(name + "/") || part.Name.EndsWith("_blink")) continue;
            // Drawn y grows downwards and scene y upwards, hence the minus: a pivot at (160, 200)
            // lands 100 pixels above the feet.
            var joint = (part.Pivot - feet) / Sprite.PixelsPerUnit;
            new SceneObject(part.Name, figure) { LocalPosition = new Vector3(joint.X, -joint.Y, 0) }.Add<SpriteGraphic>(g => g.Sprite = part);
        }
        return figure;
    }
}
