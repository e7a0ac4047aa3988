/*
 * Lays out the quest popup, whose three tabs, list and claim button are filled by the other half
 * of the class.
 */
using LanternMarch.UI;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UIQuest;

partial class Quest
{
    TabRow tabs;
    ScrollView scroll;
    LongList list;
    TextButton objBtnClaimAll;

    protected override void Build()
    {
        this.With(ListPopup(Say("Quests", "할 일"), "quest", Close,
            tabs = Tabs(168, 48, gap: 6, Say("Today", "오늘"), Say("Achievements", "업적"), Say("Challenges", "도전")),
            scroll = Scroll(list = LongList(ListRow, ListGap).Padding(0, 12, 0, 12)),
            objBtnClaimAll = PrimaryButton(Say("Claim all", "모두 받기"), OnClaimAll).Size(280, 64)));
        // Setting tabs.Open in OnOpen comes through here too, not only a press.
        tabs.Opened += OnClickQuestTab;
    }
}
