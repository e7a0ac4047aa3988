namespace LanternMarch.Engine;

public abstract partial class Tween
{
    public const int Endless = int.MaxValue;

    double delay;
    int loops = 1;
    bool yoyo, realTime;
    Func<float, float>? ease;
    Action? onStep, onDone;
    object? id;

    /// <summary>The spread over time; linear if none is set.</summary>
    public Tween Ease(Func<float, float> curve)
    {
        ease = curve;
        return this;
    }

    public Tween Delay(float seconds)
    {
        delay = seconds;
        if (!begun) position = -seconds;
        return this;
    }

    /// <summary>Plays it several times, or for ever; with yoyo every second time backwards.</summary>
    public Tween Loop(int times = Endless, bool yoyo = false)
    {
        loops = times;
        this.yoyo = yoyo;
        return this;
    }

    /// <summary>Follows the real clock, whatever the pace of its object.</summary>
    public Tween RealTime()
    {
        realTime = true;
        return this;
    }

    /// <summary>A name to find it by, besides its target: see <see cref="Tweens.Kill"/>.</summary>
    public Tween Id(object name)
    {
        id = name;
        return this;
    }

    /// <summary>Called after every step.</summary>
    public Tween OnStep(Action action)
    {
        onStep += action;
        return this;
    }

    /// <summary>Called when it reaches its end, by itself or by <see cref="Complete"/>.</summary>
    public Tween OnDone(Action action)
    {
        onDone += action;
        return this;
    }
}
