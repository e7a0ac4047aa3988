using System.Numerics;
using LanternMarch.UI;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.Workshop;

/// <summary>A page of buttons, and beside them, where they do their work unseen, what they log.</summary>
static class TrialPage
{
    const float Width = 280, Height = 64, Gap = 16;

    /// <summary>The distance from the left edge at which the space beside a list begins.</summary>
    internal const float ListEnd = 24 + 2 * Width + Gap + 36;

    internal static void Show(string title, Trial[] trials) => Sheet(title, Buttons(4, trials).At(Align.TopLeft, 56, 104));

    internal static void ShowWithLog(string title, Trial[] trials) =>
        Sheet(title, List(trials), Part<LogPanel>().Fill(ListEnd, 96, 24, 24));

    /// <summary>Buttons on the left half of a page; many scroll.</summary>
    internal static Rect List(Trial[] trials)
    {
        var buttons = Scroll(Buttons(2, trials));
        return Area().Dock(Align.Left, ListEnd - 40, left: 24, top: 96, bottom: 24).With(
            buttons.Fill(0, 0, 20, 0), ScrollBar(buttons).Dock(Align.Right, 12));
    }

    /// <summary>The page of a room, which lies below all screens.</summary>
    internal static Canvas Sheet(string title, params ReadOnlySpan<Component?> parts)
    {
        Action leave = title == RoomList.Name ? World.Current.Quit : static () => Room.Open(RoomList.Name);
        return new SceneObject(title).Add<Canvas>(static c => (c.Layer, c.Order) = (SortingLayerBase.DEFAULT_UI_SORTINGLAYER, -1)).With(
            Page("hanbing", Header("options", title, leave)).With(parts));
    }

    static Grid Buttons(int columns, Trial[] trials) =>
        Part<Grid>(g => (g.Columns, g.Cell, g.Gap) = (columns, new Vector2(Width, Height), new Vector2(Gap))).Fit().With(
            [.. trials.Select(static trial => (Component)SecondaryButton(trial.Caption, trial.Press))]);
}
