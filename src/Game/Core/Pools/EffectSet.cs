namespace LanternMarch.DirizuroCommon;

/// <summary>All effects on an object and below it, played as one.</summary>
sealed class EffectSet
{
    readonly List<EffectGraphic> effects = [];
    float duration;
    double end = double.PositiveInfinity;

    /// <summary>They have played to their end; never, if one loops and its owner gave it no life time.</summary>
    public bool IsOver => Time.Now >= end;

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
        end = !loops ? Time.Now + duration : lifeTime > 0 ? Time.Now + lifeTime : double.PositiveInfinity;
    }
}
