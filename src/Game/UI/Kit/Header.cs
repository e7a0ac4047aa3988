using static LanternMarch.Engine.Parts;

namespace LanternMarch.UI;

public static partial class Kit
{
    /// <summary>The head of a screen that fills the window: its name, what the player owns, and the way out.</summary>
    public static Image Header(string icon, string title, string secondTitle, Action closed, params ReadOnlySpan<CurrencyPill> owned) =>
        Piece("header_bar").Dock(Align.Top, 72).With(
            Icon(icon, 48).At(Align.TopLeft, 24, 12),
            Row(gap: 14).Dock(Align.Left, 560, left: 88, top: 0, bottom: 0).With(
                Label(title, Theme.ScreenTitle).OneLine(smallest: 20),
                Label(secondTitle, Theme.Button.In(Theme.Bone)).OneLine(smallest: 14)),
            Row(gap: 28, Align.Right).Dock(Align.Right, 560, right: 92).With(owned),
            CloseButton(closed).At(Align.TopRight, 20, 12));
}
