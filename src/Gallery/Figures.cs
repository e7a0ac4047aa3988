using System.Numerics;

namespace LanternMarch.Gallery;

/// <summary>Fighters as they stand on the field, each with a shadow.</summary>
static class Figures
{
    const float Width = 130;

    /// <summary>A figure at a point of the ground; the nearer ones stand before the others.</summary>
    internal static SceneObject Add(string name, float x, float y, string animation, SceneObject? parent = null, bool isFoe = false)
    {
        var place = new SceneObject(name, parent) { LocalPosition = new Vector3(x, y, 0) };
        var shadow = new SceneObject("Shadow", place);
        // Below all figures: so they are drawn in one go, and lie on nobody's head.
        shadow.Add<Sorting>(s => (s.Layer, s.Order) = ("Object_0", -2000));
        shadow.Add<SpriteGraphic>(g => (g.Sprite, g.Size, g.Colour) =
            (World.Current.Content.Sprites.Find("fx/soft_glow/0"), new Vector2(Width, 26), Colour.Hex("#0E0C14B0")));

        var body = new SceneObject("Body", place);
        body.Add<Sorting>(s => (s.Layer, s.Order, s.AsOne) = ("Object_0", OrderAt(y), true));
        if (World.Current.Content.Skeletons.GetValueOrDefault(name) is { } skeleton)
        {
            if (isFoe) body.LocalTurn = 180;
            var state = body.Add<SkeletonAnimation>(f => f.Skeleton = skeleton).State!;
            if (skeleton.Animations.Any(a => a.Name == animation)) state.Set(animation, loops: true);
        }
        else Puppet.Build(body, name);
        return place;
    }

    internal static int OrderAt(float y) => (int)(y * -100);

    /// <summary>Lets it walk so fast that its feet don't slide.</summary>
    internal static void Walk(SceneObject figure, float speed)
    {
        if (figure.FindDown<SkeletonAnimation>()?.State is { Animation: { Stride: > 0 } steps } state)
            state.TimeScale = speed * steps.Length / steps.Stride;
    }
}
