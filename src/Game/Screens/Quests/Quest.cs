/*
 * Shows one kind of quest at a time. Opening sets the tab, the tab's event picks the model, and
 * Show follows that model, so each push of data fills the rows and then redraws the badges and the
 * claim button. Claims go to QuestMan, from a row through its slot or for the whole kind at once.
 */
using LanternMarch.Network;
using LanternMarch.UI;
using LanternMarch.UIData;
using static LanternMarch.Tables.Quest;

namespace LanternMarch.UIQuest;

/// <summary>
/// The quests and their rewards: those of the day, achievements and challenges. Can be opened with the kind to show first.
/// </summary>
public sealed partial class Quest : UIObject
{
    IUIHandler? shown;

    /// <summary>The tabs stand in the order of the kinds.</summary>
    QuestKind Kind => (QuestKind)tabs.Open;

    public override void OnOpen(object? param)
    {
        base.OnOpen(param);
        PackPostQuests.Flush();
        // Goes through -1, so that the next line is a change even if the same tab was open before;
        // OnClickQuestTab ignores the -1.
        tabs.Open = -1;
        tabs.Open = (int)(param as QuestKind? ?? QuestKind.daily);
    }

    public override void OnClose()
    {
        PackClaimQuests.Flush();
        base.OnClose();
    }

    void OnClickQuestTab(int tab)
    {
        if (tab < 0) return;
        if (Kind == QuestKind.daily) Show<DailyQuest, DailyElement>(DailyQuest.In);
        else if (Kind == QuestKind.achievement) Show<AchievementQuest, AchivementElement>(AchievementQuest.In);
        else Show<ChallengeQuest, ChallengeElement>(ChallengeQuest.In);
        scroll.Position = 1;
    }

    void Show<T, TRow>(QuestList<T> model) where T : QuestList<T>, new() where TRow : QuestElement, new()
    {
        // Without this, news of the kind shown before would still put its rows in the list.
        if (shown != null) Unfollow(shown);
        shown = model;
        Follow(model, data =>
        {
            list.Show(data.slots, (TRow row, QuestSlot slot) => row.Setting(slot));
            ShowClaimable();
        });
    }

    void ShowClaimable()
    {
        foreach (var (i, tab) in tabs.Tabs.Index()) tab.Badge.Appear(QuestMan.In.HasClaimable((QuestKind)i));
        objBtnClaimAll.Appear(QuestMan.In.HasClaimable(Kind));
    }

    void OnClaimAll() => QuestMan.In.ClaimAll(Kind);
}
