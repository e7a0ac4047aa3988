using LanternMarch.Tables;
using LanternMarch.UserData;

namespace LanternMarch.UIData;

/// <summary>A quest as lists show it. Points and reward are those of its current step.</summary>
public sealed record QuestSlot(string questID, string title, int rewardJewel, int curPoint, int reqPoint, Quest.QuestState state)
{
    /// <summary>The step, from 1.</summary>
    public int lv { get; init; }

    public string contents { get; init; } = "";
    public Sprite? icon { get; init; }

    public void receive() => QuestMan.In.ClaimSingleReward(questID);
}

public sealed class QuestData : IUIData
{
    public List<QuestSlot> slots { get; } = [];
}

/// <summary>The quests of one kind: first what can be claimed, then what is under way, then what is done.</summary>
public abstract class QuestList<T>(Quest.QuestKind kind) : UIDataBase<T, QuestData> where T : QuestList<T>, new()
{
    protected override void OnOpenUI() => Hear(Constant.EVENT.GUIDE_QUEST_REFRESH, PushSoon);

    public override void SetData(object? param)
    {
        Db.slots.Clear();
        Db.slots.AddRange(Quest.GetIds(kind).Select(id => MakeSlot(Quest.Get(id)!, UserDataMan.data.quests.GetAdd(id)))
            .OrderBy(slot => slot.state));
    }

    protected virtual QuestSlot MakeSlot(Quest.Data row, Quests.Data quest)
    {
        var isDone = row.IsMaxStep(quest.s);
        var required = row.GetRequire(isDone ? row.normalQuestTotalStep - 1 : quest.s);
        return new(
            row.id, StringTools.ToLang(row.nameID), isDone ? 0 : row.GetJewel(quest.s), isDone ? required : quest.v, required,
            Quest.GetState(row.id, quest.v, quest.s));
    }
}

/// <summary>Quests that begin anew each day.</summary>
public sealed class DailyQuest() : QuestList<DailyQuest>(Quest.QuestKind.daily);

/// <summary>Quests that go on in steps, for as long as the player plays.</summary>
public sealed class AchievementQuest() : QuestList<AchievementQuest>(Quest.QuestKind.achievement)
{
    protected override QuestSlot MakeSlot(Quest.Data row, Quests.Data quest)
    {
        var slot = base.MakeSlot(row, quest);
        return slot with
        {
            lv = Math.Min(quest.s + 1, row.normalQuestTotalStep),
            title = row.targetNameID == 0 ? slot.title : StringTools.ToLangForm(row.nameID, StringTools.ToLang(row.targetNameID)),
            // Some quests go on counting after the last step.
            curPoint = Quest.IsPreserve(row.id) ? quest.v : slot.curPoint,
        };
    }
}

/// <summary>Quests that are done once.</summary>
public sealed class ChallengeQuest() : QuestList<ChallengeQuest>(Quest.QuestKind.challenge)
{
    protected override QuestSlot MakeSlot(Quest.Data row, Quests.Data quest)
    {
        var notice = Tables.ChallengeQuest.Get(row.id)!;
        return base.MakeSlot(row, quest) with
        {
            rewardJewel = row.GetJewel(quest.s),
            contents = $"{StringTools.ToLang(notice.comment_1)}\n{StringTools.ToLang(notice.comment_2)}",
            icon = DynamicResourceManager.GetQuestIcon(notice.iconName),
        };
    }
}
