namespace LanternMarch.DirizuroCommon;

/// <summary>All effects on an object and below it, played as one.</summary>
sealed class EffectSet
{
    readonly List<EffectGraphic> effects = [];
    float duration;
    float left = float.PositiveInfinity;

    /// <summary>Counts down; true once all effects have ended. That is never, if one loops and its owner gave it no life time.</summary>
    public bool IsOverAfter(float seconds) => (left -= seconds) <= 0;

    /// <summary>Plays them from the start.</summary>
    public void Play(SceneObject root, float lifeTime)
    {
        effects.Clear();
        root.Collect(effects);
        var loops = false;
        foreach (var effect in effects)
        {
            loops |= effect.Loops;
            if (!effect.Loops) duration = Math.Max(duration, effect.Duration);
            effect.Play();
        }
        left = !loops ? duration : lifeTime > 0 ? lifeTime : float.PositiveInfinity;
    }
}
