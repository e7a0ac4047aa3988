/*
 * Claims steps one by one into a shared RewardBox, which goes into the record at the end.
 */
using LanternMarch.Network.Packet;

namespace LanternMarch.Services;

/// <summary>Pays out steps of quests that were reached.</summary>
static class ClaimQuests
{
    internal static ClaimQuestsRes Run(FunctionCall call, ClaimQuestsReq req)
    {
        var rewards = new RewardBox();
        // A refused step doesn't end the loop: 5 asked with 3 claimable logs two errors.
        foreach (var (quest, steps) in req.qs)
            for (var i = 0; i < steps; i++)
                if (!QuestSteps.TryClaim(call.Record, quest, rewards)) Log.Svr.E("The quest {0} has no more steps to claim.", quest);
        rewards.ToUserData(call.Record, call.Now);
        return new();
    }
}
