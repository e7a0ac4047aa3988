using static LanternMarch.Engine.Parts;

namespace LanternMarch.UI;

public static partial class Kit
{
    /// <summary>The head of a screen that fills the window: its name, what the player owns, and the way out, which the back key takes too.</summary>
    public static Image Header(string icon, string title, Action close, params ReadOnlySpan<CurrencyPill> owned) =>
        Piece("header_bar").Dock(Align.Top, 72).With(
            Icon(icon, 48).At(Align.TopLeft, 24, 12),
            Row(align: Align.Left).Dock(Align.Left, 560, left: 88, top: 0, bottom: 0).With(Label(title, Theme.ScreenTitle).OneLine(smallest: 20)),
            Row(gap: 28, Align.Right).Dock(Align.Right, 560, right: 92).With(owned),
            CloseButton(close).At(Align.TopRight, 20, 12).Also<Button, AndroidBackReceiver>());
}
