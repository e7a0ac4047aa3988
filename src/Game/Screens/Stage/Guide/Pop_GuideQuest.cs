/*
 * Fills its texts and reward once, in OnOpen, from the guide's current quest and step; it reads
 * these from the user's data, not from the parameter. A touch on the veil or the frame's own
 * closing control shuts it.
 */
using LanternMarch.Tables;
using LanternMarch.UserData;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UI;

/// <summary>Explains what the guide asks for now, and shows what it brings.</summary>
public sealed class Pop_GuideQuest : UIObject
{
    Label txtTitle, txtExplain;
    ItemSlot reward;

    protected override void Build() => this.With(Veil().Also<Image, Button>(b => b.Still().Clicked += Close),
        PopupFrame(Say("Next on the road", "다음 할 일"), "quest", Close).Also<PopupFrame, AndroidBackReceiver>().With(
            txtTitle = Label("", Theme.Heading),
            txtExplain = Label("", Theme.Speech).Width(560).Aligned(Align.Centre),
            Area().Size(96, 112).With(Ornament("halo").Size(240, 240), reward = ItemSlot(96).At(Align.Bottom))));

    public override void OnOpen(object? param)
    {
        base.OnOpen(param);
        var quests = UserDataMan.data.quests;
        // There must be a current quest: once the guide is over, this must not be opened.
        var quest = quests.GetCurGuideQuestData()!;
        var step = quests.GetStep(quest.id);
        // Progress can run past the goal, so it is capped: 12 of 10 reads (10/10).
        txtTitle.Text = $"{GuideQuestTemplate.GetMsgWithParam(quest, step)} ({Math.Min(quests.GetProgress(quest.id), quest.GetRequire(step))}/{quest.GetRequire(step)})";
        txtExplain.Text = GuideQuestTemplate.GetExplainWithParam(quest, step);
        ShowReward(quest.reward.GetKind(), quest.reward.id, quest.reward.GetVal(step));
    }

    void ShowReward(RewardBox.Kind kind, string id, int amount)
    {
        var thing = new UIItemInfo(kind, id, amount);
        reward.Show(thing.sprite, thing.Grade);
        // A buff's amount is a duration and is written as time; other rewards are counted, as in
        // x5.
        reward.Corner = kind == RewardBox.Kind.userbuff ? TimeTools.MakeTimeText(0, 0, amount, 0) : $"x{amount}";
    }
}
