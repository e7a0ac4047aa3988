using static LanternMarch.Engine.Parts;

namespace LanternMarch.UI;

/// <summary>Shows the time left until a moment.</summary>
public sealed class Countdown : Component
{
    DateTime end;
    int shown = -1;

    public event Action? Ended;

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
        var left = (int)Math.Ceiling(Math.Max(0, (end - Time.UtcNow).TotalSeconds));
        if (left == shown) return;
        shown = left;
        Label.Text = TimeTools.MakeTimeTextAll(0, 0, left);
        if (left == 0) Ended?.Invoke();
    }
}

public static partial class Kit
{
    public static Countdown Countdown(DateTime end, TextStyle style) =>
        Part<Countdown>(c => (c.Label.Style, c.End) = (style, end)).Fit();
}
