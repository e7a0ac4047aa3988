/*
 * Turns the quest tables and the player's record into slots for the interface. SetData rebuilds
 * the slots from the ids of one kind, and each slot carries a receive action that pays the reward,
 * moves the quest on and asks for a new push. The three classes at the end differ only in their
 * ids.
 */
using LanternMarch.Tables;
using LanternMarch.UserData;

namespace LanternMarch.UIData;

public sealed record QuestSlot(
    string questID, string title, int rewardJewel, int curPoint, int reqPoint, Quest.QuestState state, Action receive);

public sealed class QuestData : IUIData
{
    public List<QuestSlot> slots { get; } = [];
}

/// <summary>The quests of one kind: first what can be claimed, then what is under way, then what is done.</summary>
public abstract class QuestList<T>(Func<List<string>> ids) : UIDataBase<T, QuestData> where T : QuestList<T>, new()
{
    public override void SetData(object? param)
    {
        Db.slots.Clear();
        // The order follows the numeric values of QuestState. OrderBy is stable, so quests of
        // equal state keep the order of their ids.
        Db.slots.AddRange(ids().Select(MakeSlot).OrderBy(slot => slot.state));
    }

    QuestSlot MakeSlot(string id)
    {
        var (row, quests) = (Quest.Get(id)!, UserDataMan.data.quests);
        var (progress, step) = (quests.GetProgress(id), quests.GetStep(id));
        // Past the last step the last one stays on show: with 3 steps, step 3 still shows step 2.
        // GetState gets the uncapped step.
        var shown = Math.Min(step, row.normalQuestTotalStep - 1);
        var title = row.targetNameID == 0 ? StringTools.ToLang(row.nameID) : StringTools.ToLangForm(row.nameID, StringTools.ToLang(row.targetNameID));
        return new(id, title, row.GetJewel(shown), progress, row.GetRequire(shown), Quest.GetState(id, progress, step), () => Receive(row));
    }

    /// <summary>
    /// The callers see to it that the quest is complete. The reward is read before SetNextStep,
    /// which would otherwise make it the next step's.
    /// </summary>
    void Receive(Quest.Data row)
    {
        // The game sends a request here. The gallery has nobody to answer it.
        var record = UserDataMan.data;
        record.asset.AddVal(AssetKind.jewel, row.GetJewel(record.quests.GetStep(row.id)));
        record.quests.SetNextStep(row.id);
        PushSoon();
    }
}

public sealed class DailyQuest() : QuestList<DailyQuest>(static () => Quest.Db.dailys);

public sealed class AchievementQuest() : QuestList<AchievementQuest>(static () => Quest.Db.achievements);

public sealed class ChallengeQuest() : QuestList<ChallengeQuest>(static () => Quest.Db.challenges);
