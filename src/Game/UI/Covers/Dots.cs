using static LanternMarch.Engine.Parts;

namespace LanternMarch.UI;

/// <summary>One to three dots behind a text, in turn, while something goes on.</summary>
public sealed class Dots : Component
{
    const float SecondsEach = 0.3f;

    Label label;

    protected override void Build() => label = Object.Add<Label>();
    protected override void OnEnable() => StartRoutine(Count());

    internal void Look(TextStyle style)
    {
        (label.Style, label.Text) = (style, "...");
        // As wide as all of them, so that the text before them stands still.
        this.Size(this.Fit().Object.Rect.Width, label.Rect.Height);
    }

    IEnumerator<Wait> Count()
    {
        for (var count = 0; ; count = (count + 1) % 4)
        {
            label.Text = new string('.', count);
            yield return Wait.Seconds(SecondsEach);
        }
    }
}

public static partial class Kit
{
    public static Dots Dots(TextStyle style) => Part<Dots>(d => d.Look(style));
}
