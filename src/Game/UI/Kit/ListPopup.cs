using static LanternMarch.Engine.Parts;

namespace LanternMarch.UI;

public static partial class Kit
{
    /// <summary>A row of a list in its popup, and the way to the next: four fill it, or five while what stands below is hidden.</summary>
    public const float ListRow = 84, ListGap = 8;

    /// <summary>A popup with a list: tabs above it, and a foot below. While the foot is hidden, the list has its room.</summary>
    public static PopupFrame ListPopup(string title, string icon, Action close, TabRow tabs, ScrollView list, Component foot) =>
        PopupFrame(title, icon, close).Size(1000, 640).With(Area().Fill().Free().With(
            tabs.At(Align.TopLeft, 112, 90),
            Column(gap: 28, Align.TopRight).Fill(24, 136, 24, 24).With(
                Panel().Width(952).Grow().With(
                    list.Fill(12, 2, 36, 6),
                    ScrollBar(list).Dock(Align.Right, 12, top: 14, right: 12, bottom: 14)),
                foot)));
}
