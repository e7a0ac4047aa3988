using LanternMarch.Network;
using LanternMarch.Tables;
using LanternMarch.UserData;
using static LanternMarch.Constant;

namespace LanternMarch;

/// <summary>Counts the progress of the player's quests, which never falls.</summary>
public sealed partial class QuestMan : SingletonPure<QuestMan>, ILoggable
{
    /// <summary>Progress that is not reported yet.</summary>
    readonly DicInt questVals = [];

    /// <summary>A step was reached since the red dots were last checked.</summary>
    bool isReached;

    static UserDataCore Record => UserDataMan.data;

    public string LogPrefix() => Dbg.Prefix("Quest");

    public void Init()
    {
        SyncQuest();
        CheckResetDailyQuest();
    }

    /// <summary>Called at every kill.</summary>
    public void ConditionChange(CondiInfo condi)
    {
        if (Quest.GetQuests(condi.kind) is not { } quests) return;
        foreach (var id in quests)
            if (Quest.Get(id)!.Check(condi.kind, condi.eventNo, condi.target))
                Raise(id, condi.valType == CondiInfo.ValueType.add ? Record.quests.GetProgress(id) + condi.value : condi.value);
        if (condi.kind == ConditionKind.sam) PassLevels();
        Report();
    }

    /// <summary>Counts progress that the record already holds. Not for daily quests, which count only what is done on the day.</summary>
    void SyncQuest()
    {
        foreach (var row in Quest.Db.data.Values)
            if (row.kind != Quest.QuestKind.daily)
                Raise(row.id, CondiMan.GetCurValueFromUserData(Record, row.conditionKind, row.eventNo, row.target));
        PassLevels();
        Report();
    }

    /// <summary>A rebirth resets the hunters' levels. Guide quests that ask for levels count as reached from then on.</summary>
    void PassLevels()
    {
        if (Record.playInfo.totalSamCount == 0) return;
        foreach (var id in Quest.GetQuests(ConditionKind.soulLv) ?? [])
            if (Quest.Get(id) is { kind: Quest.QuestKind.guide } step) Raise(id, step.GetRequire(0));
    }

    void Raise(string id, int value)
    {
        if (value <= Record.quests.GetProgress(id) || Record.quests.IsMaxStep(id)) return;
        var wasClaimable = Record.quests.IsClaimable(id);
        questVals[id] = Record.quests.SetProgress(id, value);
        isReached |= !wasClaimable && Record.quests.IsClaimable(id);
    }

    void Report()
    {
        if (questVals.Count == 0) return;
        PackPostQuests.Push(questVals);
        questVals.Clear();
        Logic_Network.Tell(EVENT.GUIDE_QUEST_REFRESH);
        if (isReached) NotiMan.In.CheckNotiCondition(NotiConKind.quest);
        isReached = false;
    }
}
