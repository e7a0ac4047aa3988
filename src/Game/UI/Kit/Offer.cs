using static LanternMarch.Engine.Parts;

namespace LanternMarch.UI;

public static partial class Kit
{
    /// <summary>One of two ways to take the same: what it is called above, the button for it below, and room for what it brings.</summary>
    public static Image Offer(string name, TextButton button, params ReadOnlySpan<Component?> brings) => Panel().Size(248, 270).With(
        Label(name, Theme.Heading.In(Theme.Lantern)).At(Align.Top, 0, 18),
        button.Size(212, 56).At(Align.Bottom, 0, 18)).With(brings);
}
