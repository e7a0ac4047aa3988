/*
 * Lays out a gallery page on a canvas of its own: a dark ground, a header bar with the title, and
 * a column of the parts passed in, which pages mostly make with Section.
 */
using LanternMarch.UI;
using static LanternMarch.Engine.Parts;

namespace LanternMarch.Gallery;

/// <summary>A plain page with a title, and sections one below the other.</summary>
static class Sheet
{
    /// <summary>
    /// The column starts at 88, which leaves 16 below the bar of 72.
    /// </summary>
    internal static void Show(string title, params ReadOnlySpan<Component?> sections) =>
        new SceneObject("Sheet").Add<Canvas>(c => c.Layer = "UI_0").With(
            Part<Image>(i => i.Colour = Theme.Night).Fill(),
            Kit.Piece("header_bar").Dock(Align.Top, 72),
            Label(title, Theme.ScreenTitle).At(Align.TopLeft, 32, 14),
            Column(gap: 20).At(Align.TopLeft, 32, 88).With(sections));

    internal static Column Section(string title, params ReadOnlySpan<Component?> shown) =>
        Column(gap: 10).With(Label(title, Theme.Text.In(Theme.Lantern)), Row(gap: 20, Align.Left).With(shown));
}
