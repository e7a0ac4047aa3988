namespace LanternMarch;

/// <summary>
/// The lantern's light for all who march on its object and below. When the place around them grows dark, it is the only one left,
/// and they darken the farther they are from it.
/// </summary>
public sealed class Lamplight : Component
{
    /// <summary>In units: everyone up to Near is in full light, and from Far on there is hardly any.</summary>
    const float Near = 1, Far = 8, Darkest = 0.88f;

    bool wasDark;

    public Scenery Scenery { get; set; } = null!;
    public SceneObject Bearer { get; set; } = null!;

    protected override void LateUpdate()
    {
        var dark = 1 - Scenery.Light;
        if (dark == 0 && !wasDark) return;
        wasDark = dark > 0;
        foreach (var figure in Object.FindAllDown<SkeletonAnimation>())
        {
            var distance = MathF.Abs(figure.Object.Position.X - Bearer.Position.X);
            var share = Math.Clamp((distance - Near) / (Far - Near), 0, 1) * Darkest;
            figure.Look = figure.Look with { Fill = Scenery.Dark.WithAlpha(dark * share) };
        }
    }
}
