using static LanternMarch.Constant;

namespace LanternMarch;

public sealed partial class Logic_Network
{
    /// <summary>Gives the player the reward for steps of quests.</summary>
    public void RequestClaimQuestComplete(DicInt questSteps, RewardBox rb)
    {
        Client.In.ClaimQuests(questSteps, rb);
        Tell(EVENT.REFRESH_UI, EVENT.CHANGED_USERBUFF, EVENT.QUEST_REWARD_RECEIVE, EVENT.GUIDE_QUEST_REFRESH);
    }
}
