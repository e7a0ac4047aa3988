namespace LanternMarch.Engine;

/// <summary>Starts tweens over any value, and finds running ones by their target or id.</summary>
public static class Tweens
{
    /// <summary>Changes any value of a component, read and written by two static lambdas.</summary>
    public static Tween<TValue> Animate<TTarget, TValue>(
        this TTarget target, Func<TTarget, TValue> get, Action<TTarget, TValue> set, TValue to, float seconds) where TTarget : Component =>
        new ValueTween<TTarget, TValue>(target.Object, target, get, set, to, seconds);

    /// <inheritdoc cref="Animate{TTarget,TValue}"/>
    public static Tween<TValue> Animate<TValue>(
        this SceneObject target, Func<SceneObject, TValue> get, Action<SceneObject, TValue> set, TValue to, float seconds) =>
        new ValueTween<SceneObject, TValue>(target, target, get, set, to, seconds);

    /// <summary>Several tweens, pauses and calls in a row or side by side, on an object's behalf.</summary>
    public static Sequence Sequence(this SceneObject owner) => new(owner, null);

    /// <inheritdoc cref="Sequence(SceneObject)"/>
    public static Sequence Sequence(this Component owner) => new(owner.Object, owner);

    /// <summary>Ends all tweens of a target or with an id; completing them runs their last callbacks at once.</summary>
    public static void Kill(object targetOrId, bool complete = false)
    {
        var all = TweenRunner.Current.All;
        // Tweens that a last callback starts go on.
        for (int i = 0, count = all.Count; i < count; i++)
            if (all[i].IsOf(targetOrId)) all[i].Kill(complete);
    }

    /// <summary>Whether a tween of this target, or with this id, is on its way.</summary>
    public static bool ArePlaying(object targetOrId)
    {
        foreach (var tween in TweenRunner.Current.All)
            if (tween.IsPlaying && tween.IsOf(targetOrId)) return true;
        return false;
    }

    /// <summary>Holds all tweens where they stand, for a game that stops.</summary>
    public static void PauseAll()
    {
        foreach (var tween in TweenRunner.Current.All) tween.Pause();
    }

    /// <summary>Lets paused tweens go on.</summary>
    public static void ResumeAll()
    {
        foreach (var tween in TweenRunner.Current.All)
            if (tween.IsRunning) tween.Resume();
    }
}
