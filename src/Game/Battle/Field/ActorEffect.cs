using System.Numerics;

namespace LanternMarch.Battle;

/// <summary>An effect that hangs on an actor, and plays whenever it is asked to.</summary>
sealed class ActorEffect : Component
{
    Vector3 size;

    protected override void Awake() => size = Object.LocalScale;

    public void Play()
    {
        Stop();
        Object.SetActive(true);
        Object.LocalScale = size;
    }

    /// <summary>Opens, stays for a moment and closes again.</summary>
    public void PlayFor(float seconds)
    {
        Play();
        Object.Sequence().Append(Object.ScaleTo(size, 0.3f).From(Vector3.Zero).Ease(Ease.OutBack)).Interval(seconds - 0.6f)
            .Append(Object.ScaleTo(Vector3.Zero, 0.3f).Ease(Ease.InBack));
    }

    /// <summary>Sinks down before it stops.</summary>
    public void DieDown()
    {
        if (Object.IsActive) Object.ScaleTo(0, 0.2f).OnDone(Stop);
    }

    public void Stop()
    {
        Tweens.Kill(Object);
        Object.SetActive(false);
    }
}
