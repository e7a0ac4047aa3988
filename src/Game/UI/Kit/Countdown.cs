/*
 * Writes the time left until End into its label, and only when the count of whole seconds changes.
 * Setting End shows it at once, then Update goes on until 0 is shown. That raises Ended and rests
 * the countdown until End is set anew.
 */
using static LanternMarch.Engine.Parts;

namespace LanternMarch.UI;

/// <summary>Shows the time left until a moment.</summary>
public sealed class Countdown : Component
{
    DateTime end;
    /// <summary>
    /// -1 is never a count of seconds left, so the next Show writes in any case.
    /// </summary>
    int shown = -1;

    public event Action? Ended;

    /// <summary>Adds the word "left", and puts days on a line of their own.</summary>
    public bool SaysLeft { get; set; }

    public Label Label { get; private set; }

    public DateTime End
    {
        get => end;
        set
        {
            (end, shown) = (value, -1);
            Show();
        }
    }

    protected override void Build() => Label = Object.Add<Label>();

    protected override void Update()
    {
        if (shown != 0) Show();
    }

    void Show()
    {
        // Rounds up: 0.2 seconds left show as 1, and 0 appears only when End is reached.
        var left = (int)Math.Ceiling(Math.Max(0, (end - Time.UtcNow).TotalSeconds));
        if (left == shown) return;
        shown = left;
        Label.Text = SaysLeft ? SayLeft(TimeSpan.FromSeconds(left)) : TimeTools.ToText(TimeSpan.FromSeconds(left), 3);
        // Comes last, so that a handler can set a new End without its count being overwritten
        // here.
        if (left == 0) Ended?.Invoke();
    }

    static string SayLeft(TimeSpan left)
    {
        var clock = $"{TimeTools.MakeTimeTextAll(left.Hours, left.Minutes, left.Seconds)} {Kit.Say(21270)}";
        return left.Days > 0 ? $"{left.Days}{Kit.Say(21190)}\n{clock}" : clock;
    }
}

public static partial class Kit
{
    public static Countdown Countdown(DateTime end, TextStyle style) =>
        Part<Countdown>(c => (c.Label.Style, c.End) = (style, end)).Fit();
}
