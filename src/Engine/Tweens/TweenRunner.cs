/*
 * Hooks into its world's tween phase, where each frame advances the listed tweens, then drops
 * those neither playing nor paused.
 */
namespace LanternMarch.Engine;

/// <summary>Plays a world's tweens, in the order in which they were started.</summary>
sealed class TweenRunner
{
    static readonly WorldLocal<TweenRunner> current = new(() => new TweenRunner(World.Current));

    readonly List<Tween> tweens = [];

    TweenRunner(World world)
    {
        Clock = world.Clock;
        world.Each(Phase.Tweens, Step);
    }

    internal static TweenRunner Current => current.Value;

    internal Clock Clock { get; }
    internal IReadOnlyList<Tween> All => tweens;

    internal void Add(Tween tween)
    {
        if (!tween.IsListed) tweens.Add(tween);
        tween.IsListed = true;
    }

    void Step()
    {
        // The count is read first, so tweens added meanwhile wait a frame.
        for (int i = 0, count = tweens.Count; i < count; i++) tweens[i].Advance(Clock);
        // Clearing the flag lets Add list a dropped tween again.
        tweens.RemoveAll(static t => !(t.IsListed = t.IsRunning));
    }
}
