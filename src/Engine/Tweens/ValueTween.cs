namespace LanternMarch.Engine;

/// <summary>Takes a value from where it stands when the tween gets going to a target.</summary>
public abstract class Tween<TValue> : Tween
{
    private protected TValue Start = default!;
    private protected TValue Target;
    private protected Func<TValue, TValue, float, TValue> Mix;
    private protected bool StartIsGiven;

    private protected Tween(SceneObject host, Component? startedBy, TValue target, Func<TValue, TValue, float, TValue> mix)
        : base(host, startedBy)
    {
        Target = target;
        Mix = mix;
    }

    /// <summary>Sets the value at once, and starts from it.</summary>
    public abstract Tween<TValue> From(TValue start);

    /// <summary>Takes the target as a distance from the start.</summary>
    public Tween<TValue> Relative()
    {
        Mix = Mixing.By<TValue>();
        return this;
    }

    /// <summary>Plays it again from where the value now stands to a new target, without a new tween.</summary>
    public Tween<TValue> Aim(TValue target)
    {
        (Target, StartIsGiven) = (target, false);
        ForgetStart();
        Restart();
        return this;
    }
}

sealed class ValueTween<TTarget, TValue>(
    SceneObject host, TTarget subject, Func<TTarget, TValue> get, Action<TTarget, TValue> set, TValue target, double seconds,
    Func<TValue, TValue, float, TValue>? mix = null)
    : Tween<TValue>(host, subject as Component, target, mix ?? Mixing.Towards<TValue>()) where TTarget : class
{
    private protected override double Length => seconds;
    private protected override object Subject => subject;

    public override Tween<TValue> From(TValue start)
    {
        (Start, StartIsGiven) = (start, true);
        set(subject, start);
        return this;
    }

    private protected override void Begin()
    {
        if (!StartIsGiven) Start = get(subject);
    }

    private protected override void Show(double share) => set(subject, Mix(Start, Target, (float)share));

    private protected override void ShowStart() => set(subject, Start);
}
