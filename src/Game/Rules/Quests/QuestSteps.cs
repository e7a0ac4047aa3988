using LanternMarch.Tables;
using LanternMarch.UserData;

namespace LanternMarch;

/// <summary>Claims and resets quests in a record.</summary>
public static class QuestSteps
{
    /// <summary>Claims the next step, and puts its reward into the bag; false if the step isn't reached.</summary>
    public static bool TryClaim(UserDataCore record, string id, RewardBox rewards)
    {
        if (!record.quests.IsClaimable(id)) return false;
        Quest.Get(id)!.reward.AddReward(rewards, record.quests.GetStep(id));
        record.quests.SetNextStep(id);
        return true;
    }

    /// <summary>Begins the day's quests anew.</summary>
    public static void ResetDaily(UserDataCore record)
    {
        foreach (var id in Quest.Db.dailys) record.quests.SetData(id, 0, 0);
    }
}
