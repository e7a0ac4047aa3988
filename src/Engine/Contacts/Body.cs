/*
 * A target for attacks: while enabled it is listed in the world's ContactPass, which places it and
 * tests attacks against it.
 */
namespace LanternMarch.Engine;

/// <summary>Where an actor can be hit: a sphere.</summary>
public sealed class Body : ContactShape
{
    public float Radius { get; set; } = 0.5f;

    /// <summary>
    /// The larger scale counts: radius 0.5 at scale (2, 3) gives 1.5.
    /// </summary>
    internal float WorldRadius => Radius * Math.Max(WorldScale.X, WorldScale.Y);

    protected internal override void OnEnable()
    {
        base.OnEnable();
        Contacts.Value.Add(this);
    }

    /// <summary>
    /// This also clears it from each attack's Touching, without raising Left.
    /// </summary>
    protected internal override void OnDisable() => Contacts.Value.Remove(this);
}
