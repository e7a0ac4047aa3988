namespace LanternMarch.Engine;

/// <summary>
/// Tweens, pauses and calls in a row or side by side, played as one. It belongs to the object it was made for; a part
/// whose own object is gone is passed over.
/// </summary>
public sealed class Sequence : Tween
{
    readonly record struct Step(double At, double End, Tween? Tween, Action? Action);

    readonly List<Step> steps = [];
    double length, lastStart;

    // The time shown last; below zero while not even a call at the very start was made.
    double shown = -1;

    internal Sequence(SceneObject owner, Component? startedBy) : base(owner, startedBy) { }

    private protected override double Length => length;

    /// <summary>Plays a tween after all that was added so far.</summary>
    public Sequence Append(Tween tween) => Insert(length, tween);

    /// <summary>Plays a tween beside the one added last.</summary>
    public Sequence Join(Tween tween) => Insert(lastStart, tween);

    public Sequence Insert(double at, Tween tween)
    {
        Add(new Step(at, at + tween.BecomePart(), tween, null));
        return this;
    }

    public Sequence Interval(float seconds)
    {
        lastStart = length;
        length += seconds;
        return this;
    }

    /// <summary>Calls back after all that was added so far.</summary>
    public Sequence Call(Action action) => CallAt(length, action);

    public Sequence CallAt(double at, Action action)
    {
        Add(new Step(at, at, null, action));
        return this;
    }

    void Add(Step step)
    {
        var place = steps.FindIndex(s => s.At > step.At);
        steps.Insert(place < 0 ? steps.Count : place, step);
        lastStart = step.At;
        length = Math.Max(length, step.End);
    }

    private protected override void Begin() { }

    private protected override void Show(double share)
    {
        var (before, now) = (shown, Math.Clamp(share, 0, 1) * length);
        shown = now;
        if (now >= before) Forward(before, now);
        else Backward(before, now);
    }

    void Forward(double before, double now)
    {
        var run = Run;
        for (var i = 0; i < steps.Count && steps[i].At <= now && run == Run; i++)
        {
            var step = steps[i];
            if (step.Tween is { IsDone: false }) step.Tween.PlayPart(now >= step.End ? double.PositiveInfinity : now - step.At);
            if (step.At > before) Raise(step.Action);
        }
    }

    void Backward(double before, double now)
    {
        var run = Run;
        for (var i = steps.Count - 1; i >= 0 && run == Run; i--)
        {
            var step = steps[i];
            if (step.At >= before || step.End < now) continue;
            step.Tween?.PlayPart(now - step.At);
            Raise(step.Action);
        }
    }

    private protected override void ShowStart()
    {
        for (var i = steps.Count - 1; i >= 0; i--) steps[i].Tween?.ReturnToStart();
        shown = -1;
    }
}
