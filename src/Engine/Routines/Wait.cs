namespace LanternMarch.Engine;

/// <summary>
/// What a routine yields: when it wants to go on. Every wait takes one frame at least, and a routine never catches up:
/// after a long frame it goes on once.
/// </summary>
public readonly record struct Wait
{
    internal enum Until { NextFrame, Seconds, RealSeconds, EndOfFrame, Routine, Steps, Condition, Custom }

    internal Until Kind { get; private init; }
    internal float Amount { get; private init; }
    internal object? Subject { get; private init; }

    public static Wait NextFrame => default;
    public static Wait EndOfFrame => new() { Kind = Until.EndOfFrame };

    /// <summary>Seconds as they pass for the object whose routine it is.</summary>
    public static Wait Seconds(float seconds) => new() { Kind = Until.Seconds, Amount = seconds };
    public static Wait RealSeconds(float seconds) => new() { Kind = Until.RealSeconds, Amount = seconds };

    /// <summary>Until the condition holds; asked once a frame.</summary>
    public static Wait For(Func<bool> condition) => new() { Kind = Until.Condition, Subject = condition };

    /// <summary>Until the routine has ended, by itself or otherwise.</summary>
    public static Wait For(Routine routine) => new() { Kind = Until.Routine, Subject = routine };

    /// <summary>Runs other steps as part of this routine.</summary>
    public static Wait For(IEnumerator<Wait> steps) => new() { Kind = Until.Steps, Subject = steps };

    public static implicit operator Wait(Routine routine) => For(routine);
    public static implicit operator Wait(CustomWait wait) => new() { Kind = Until.Custom, Subject = wait };
}

/// <summary>A wait with an answer of its own, asked once a frame.</summary>
public abstract class CustomWait
{
    public abstract bool KeepWaiting { get; }
}
