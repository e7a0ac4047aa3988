/*
 * Shows the quests of one tab and claims their rewards. OpenTab follows that tab's model, whose
 * data arrives in Refresh and fills the list.
 */
using LanternMarch.Tables;
using LanternMarch.UIData;

namespace LanternMarch.Gallery;

/// <summary>A list with tabs: what there is to do, and what it brings. Each tab shows a view model of its own.</summary>
sealed partial class Pop_Quest : UIObject
{
    IUIHandler? shown;
    /// <summary>
    /// Starts out empty, so ClaimAll has nothing to do before the first Refresh.
    /// </summary>
    QuestData _data = new();

    public override void OnOpen(object? param)
    {
        base.OnOpen(param);
        OpenTab(0);
    }

    void OpenTab(int tab)
    {
        if (tab == 0) Show(UIData.DailyQuest.In);
        else if (tab == 1) Show(UIData.AchievementQuest.In);
        else Show(UIData.ChallengeQuest.In);
        // Only opening a tab does this; a Refresh after a claim leaves the scroll position alone.
        scroll.Position = 1;
    }

    void Show<T>(QuestList<T> model) where T : QuestList<T>, new()
    {
        // Without this the former tab's model could still call Refresh and put its quests into the
        // list.
        if (shown != null) Unfollow(shown);
        shown = model;
        Follow(model, Refresh);
    }

    void Refresh(QuestData data)
    {
        _data = data;
        list.Show(data.slots, (QuestElement row, QuestSlot slot) => row.Setting(slot));
        claimAll.Object.SetActive(data.slots.Exists(slot => slot.state == Quest.QuestState.complete));
    }

    void ClaimAll()
    {
        // The list must not change during the loop, or foreach throws. SetData clears and refills
        // the model's list, so the push that receive asks for has to come later.
        foreach (var slot in _data.slots)
            if (slot.state == Quest.QuestState.complete) slot.receive();
    }
}
