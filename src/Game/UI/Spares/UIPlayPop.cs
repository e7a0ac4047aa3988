using System.Numerics;

namespace LanternMarch;

/// <summary>Lets its object pop. The layout says when, as in <c>Also&lt;T, UIPlayPop&gt;(p => p.onEnable += p.PlayPop)</c>.</summary>
public sealed class UIPlayPop : Component
{
    public event Action? onStart, onEnable, onDisable;

    /// <summary>Swells for a moment.</summary>
    public void PlayPop()
    {
        Begin(1);
        Object.PunchScale(new Vector3(0.3f, 0.3f, 0), 0.2f, vibrato: 5, elasticity: 0.4f);
    }

    /// <summary>Grows from almost nothing.</summary>
    public void PlayScale()
    {
        Begin(0.1f);
        Object.ScaleTo(1, 0.25f).Ease(Ease.OutBackBy(2));
    }

    protected override void OnEnable() => onEnable?.Invoke();
    protected override void Start() => onStart?.Invoke();
    protected override void OnDisable() => onDisable?.Invoke();

    void Begin(float scale)
    {
        Tweens.Kill(Object);
        Object.LocalScale = new Vector3(scale);
    }
}
