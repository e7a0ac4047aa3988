/*
 * Claims the rewards of reached quest steps. The public methods choose quests and step counts, and
 * Claim moves the record on, gathers one RewardBox and hands it to Logic_Network, which gives it
 * to the player and reports it.
 */
using LanternMarch.Tables;
using static LanternMarch.Constant;

namespace LanternMarch;

public sealed partial class QuestMan
{
    public bool HasClaimable(Quest.QuestKind kind) => Quest.GetIds(kind).Exists(Record.quests.IsClaimable);

    /// <summary>One step of one quest, if it is reached.</summary>
    public void ClaimSingleReward(string questID)
    {
        if (!Record.quests.IsClaimable(questID)) return;
        var kind = Quest.Get(questID)!.kind;
        Claim(new() { [questID] = 1 }, kind, showsSpoils: kind == Quest.QuestKind.guide);
    }

    /// <summary>One step of each quest of a kind; of an achievement, all that are reached.</summary>
    public void ClaimAll(Quest.QuestKind kind)
    {
        // With three steps reached, an achievement gets 3 here, and a quest of another kind 1.
        var steps = new DicInt(Quest.GetIds(kind).FindAll(Record.quests.IsClaimable).Select(id =>
            KeyValuePair.Create(id, kind == Quest.QuestKind.achievement ? Record.quests.GetCompleteStep(id) : 1)));
        if (steps.Count > 0) Claim(steps, kind, showsSpoils: true);
    }

    /// <summary>
    /// Callers must pass only claimable quests, with no more steps than are reached.
    /// </summary>
    static void Claim(DicInt steps, Quest.QuestKind kind, bool showsSpoils)
    {
        var (rewards, lines) = (new RewardBox(), new List<UIItemInfo>());
        foreach (var (id, count) in steps)
            for (var i = 0; i < count; i++)
            {
                // The step is read before TryClaim, so that the line shows the value of the step
                // being claimed. It is read again each time round, as the value can differ by
                // step.
                var (reward, step) = (Quest.Get(id)!.reward, Record.quests.GetStep(id));
                QuestSteps.TryClaim(Record, id, rewards);
                lines.Add(new(reward.GetKind(), reward.id, reward.GetVal(step)));
            }
        Logic_Network.In.RequestClaimQuestComplete(steps, rewards);
        SoundMan.In.PlayOneshot(SoundId.QuestReward);
        if (showsSpoils) UIItemInfo.OpenRewardPopup(lines);
        NotiMan.In.CheckNotiCondition(NotiConKind.quest);
        // Adds 1 for each call, not for each quest or step: five daily quests claimed together
        // count as 1.
        if (kind != Quest.QuestKind.guide) CondiMan.BroadCast(ConditionKind.quest, 1, kind.ToString(), CondiInfo.ValueType.add, 1);
    }
}
