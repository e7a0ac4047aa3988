using LanternMarch.Tables;
using LanternMarch.UserData;

namespace LanternMarch.UIData;

/// <summary>A quest as lists show it. Points and reward are those of its current step.</summary>
public sealed record QuestSlot(string questID, string title, int rewardJewel, int curPoint, int reqPoint, Quest.QuestState state)
{
    /// <summary>The step, from 1.</summary>
    public int lv { get; init; }

    /// <summary>When the room opens in which it is to be done: "Stage 100". Empty once it has.</summary>
    public string opens { get; init; } = "";

    public string contents { get; init; } = "";
    public Sprite? icon { get; init; }

    public void receive() => QuestMan.In.ClaimSingleReward(questID);
}

public sealed class QuestData : IUIData
{
    public List<QuestSlot> slots { get; } = [];
}

/// <summary>The quests of one kind: first what can be claimed, then what is under way, then what can't be done yet, then what is done.</summary>
public abstract class QuestList<T>(Quest.QuestKind kind) : UIDataBase<T, QuestData> where T : QuestList<T>, new()
{
    protected override void OnOpenUI() => Hear(Constant.EVENT.GUIDE_QUEST_REFRESH, PushSoon);

    public override void SetData(object? param)
    {
        Db.slots.Clear();
        Db.slots.AddRange(Quest.GetIds(kind).Select(id => MakeSlot(Quest.Get(id)!, UserDataMan.data.quests.GetAdd(id)))
            .OrderBy(slot => slot.state).ThenBy(slot => slot.opens != ""));
    }

    protected virtual QuestSlot MakeSlot(Quest.Data row, Quests.Data quest)
    {
        var isDone = row.IsMaxStep(quest.s);
        var required = row.GetRequire(isDone ? row.normalQuestTotalStep - 1 : quest.s);
        return new(
            row.id, StringTools.ToLang(row.nameID), isDone ? 0 : row.GetJewel(quest.s), isDone ? required : quest.v, required,
            Quest.GetState(row.id, quest.v, quest.s)) { opens = FindLock(row) };
    }

    /// <summary>What is done in a hell or with a hunter waits for that, the rest for the room that its news come from.</summary>
    static string FindLock(Quest.Data row)
    {
        var rooms = Unlock.Db.data;
        var room = rooms.GetValueOrDefault(row.target) ?? rooms.GetValueOrDefault($"{row.conditionKind}");
        return room == null || UnlockMan.In.IsUnlocked(room.id) ? "" : StringTools.ToLangForm(room.conditionDesc, room.require);
    }
}

/// <summary>What can be done anew each day.</summary>
public sealed class DailyQuest() : QuestList<DailyQuest>(Quest.QuestKind.daily);

/// <summary>What goes on for as long as the player plays, a step after the other.</summary>
public sealed class AchievementQuest() : QuestList<AchievementQuest>(Quest.QuestKind.achievement)
{
    protected override QuestSlot MakeSlot(Quest.Data row, Quests.Data quest)
    {
        var slot = base.MakeSlot(row, quest);
        return slot with
        {
            lv = Math.Min(quest.s + 1, row.normalQuestTotalStep),
            title = row.targetNameID == 0 ? slot.title : StringTools.ToLangForm(row.nameID, StringTools.ToLang(row.targetNameID)),
            // The record still counts some of what is done.
            curPoint = Quest.IsPreserve(row.id) ? quest.v : slot.curPoint,
        };
    }
}

/// <summary>What is to be done once.</summary>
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
