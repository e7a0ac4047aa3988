namespace LanternMarch.UI;

/// <summary>How important something is that shows on the field for a moment, the least first.</summary>
public enum Importance { News, Blaze, Boss, Answer }

/// <summary>
/// Lets notices on the field show one after the other: its object isn't seen while something more important is there, or something as
/// important that came first. What has waited too long is out of date, and should close.
/// </summary>
public sealed class Turn : Component, IPaintScope
{
    const float SecondsToWait = 3, SecondsToLeave = 0.12f;

    static readonly WorldLocal<List<Turn>> present = new(() => []);

    bool wasSeen, isOver;

    /// <summary>How much of it still shows while it makes room, from 1 down to 0.</summary>
    float rest;

    public Importance Importance { get; set; }

    /// <summary>For hints and talks, which cover no notice: they take turns only among themselves.</summary>
    public bool IsAside { get; set; }

    public bool HasCome
    {
        get
        {
            var isFirst = true;
            foreach (var other in present.Value)
                if (other == this) isFirst = false;
                else if (IsRival(other) && (other.Importance > Importance || isFirst && other.Importance == Importance)) return false;
            return true;
        }
    }

    /// <summary>Whether another one shows or wants to.</summary>
    public bool IsAwaited
    {
        get
        {
            foreach (var other in present.Value)
                if (other != this && IsRival(other)) return true;
            return false;
        }
    }

    bool IsRival(Turn other) => !other.isOver && other.IsAside == IsAside;

    public static bool IsTakenBy(Importance importance)
    {
        foreach (var turn in present.Value)
            if (turn.Importance == importance) return true;
        return false;
    }

    /// <summary>Waits until its turn has come, or it has waited too long.</summary>
    public IEnumerator<Wait> Await()
    {
        for (var waited = 0f; !HasCome && waited < SecondsToWait; waited += Time.Delta) yield return Wait.NextFrame;
    }

    protected override void OnEnable()
    {
        (wasSeen, isOver, rest) = (false, false, 0);
        present.Value.Add(this);
    }

    protected override void OnDisable() => present.Value.Remove(this);

    /// <summary>What was seen and then had to make room doesn't show again, but for a boss, who is still there.</summary>
    protected override void Update()
    {
        if (HasCome && !isOver) (wasSeen, rest) = (true, 1);
        else (isOver, rest) = (wasSeen && Importance != Importance.Boss, Math.Max(0, rest - Time.Delta / SecondsToLeave));
    }

    public void Enter(Painter painter)
    {
        if (isOver || !HasCome) painter.State.Alpha *= rest;
    }
}
