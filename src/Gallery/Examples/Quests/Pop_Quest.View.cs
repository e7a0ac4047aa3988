/*
 * Lays out the quest popup and wires its tabs and its button to the methods that act on them. The
 * order of the tabs must match the numbers in OpenTab: 0 today, 1 achievements, 2 challenges.
 */
using LanternMarch.UI;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.Gallery;

partial class Pop_Quest
{
    TabRow tabs;
    ScrollView scroll;
    LongList list;
    TextButton claimAll;

    protected override void Build()
    {
        this.With(ListPopup(Say("Quests", "할 일"), "quest", Close,
            tabs = Tabs(168, 48, gap: 6, Say("Today", "오늘"), Say("Achievements", "업적"), Say("Challenges", "도전")),
            scroll = Scroll(list = LongList(rowHeight: 84, gap: 8).Padding(0, 12, 0, 12)),
            claimAll = PrimaryButton(Say("Claim all", "모두 받기"), ClaimAll).Size(280, 64)));
        tabs.Opened += OpenTab;
    }
}
