namespace LanternMarch.UI;

/// <summary>Of what lies across the field for a moment, the least first.</summary>
public enum Importance { News, Blaze, Boss, Answer }

/// <summary>
/// Lets what the player should see or read on the field come one after the other: its object isn't seen while something more important is
/// there, or something as important that came first. What has waited too long is out of date, and should go.
/// </summary>
public sealed class Turn : Component, IPaintScope
{
    /// <summary>In seconds.</summary>
    const float Patience = 3;

    static readonly WorldLocal<List<Turn>> present = new(() => []);

    bool wasSeen, isOver;

    public Importance Importance { get; set; }

    /// <summary>It lies across nothing, a hint or a talk. These have turns of their own.</summary>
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

    /// <summary>Somebody else wants his.</summary>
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

    /// <summary>Until it has come, or for as long as there is any use in it.</summary>
    public IEnumerator<Wait> Await()
    {
        for (var waited = 0f; !HasCome && waited < Patience; waited += Time.Delta) yield return Wait.NextFrame;
    }

    protected override void OnEnable()
    {
        (wasSeen, isOver) = (false, false);
        present.Value.Add(this);
    }

    protected override void OnDisable() => present.Value.Remove(this);

    /// <summary>What had to make room doesn't come back. But a boss was there all the while.</summary>
    protected override void Update()
    {
        if (HasCome) wasSeen = true;
        else isOver = wasSeen && Importance != Importance.Boss;
    }

    public void Enter(Painter painter)
    {
        if (isOver || !HasCome) painter.State.Alpha = 0;
    }
}
