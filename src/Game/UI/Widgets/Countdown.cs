/*
 * Counts down to End on the label of its object. Setting End forgets the shown second and draws at
 * once; Update then redraws until 0 is shown, and rests until End is set again.
 */
using static LanternMarch.Engine.Parts;

namespace LanternMarch.UI;

/// <summary>The time left until a moment, on a label.</summary>
public sealed class Countdown : Component
{
    Label label;
    DateTime end;
    int shown = -1;

    public event Action? Ended;

    public DateTime End
    {
        get => end;
        set
        {
            (end, shown) = (value, -1);
            Show();
        }
    }

    protected override void Build() => label = Object.Find<Label>()!;

    protected override void Update()
    {
        if (shown != 0) Show();
    }

    void Show()
    {
        // Rounded up, so 0.2 seconds left still shows 1, and 0 comes only once the moment is
        // reached.
        var left = (int)Math.Ceiling(Math.Max(0, (end - Time.UtcNow).TotalSeconds));
        if (left == shown) return;
        shown = left;
        label.Text = TimeTools.MakeTimeTextAll(0, 0, left);
        if (left == 0) Ended?.Invoke();
    }
}

public static partial class Kit
{
    public static Countdown Countdown(DateTime end, TextStyle style) =>
        Label("", style).Also<Label, Countdown>(c => c.End = end).Object.Find<Countdown>()!;
}
