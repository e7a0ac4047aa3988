namespace LanternMarch.DirizuroCommon;

/// <summary>All effects on an object and below it, played as one.</summary>
sealed class EffectSet
{
    readonly List<EffectGraphic> effects = [];
    float duration;

    /// <summary>Plays them from the start. Returns when they are over; null if that is up to their owner.</summary>
    public Wait? Play(SceneObject root, float lifeTime)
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
        if (!loops) return Wait.Seconds(duration);
        return lifeTime > 0 ? Wait.Seconds(lifeTime) : default(Wait?);
    }
}
