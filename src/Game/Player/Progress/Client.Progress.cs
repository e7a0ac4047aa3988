using LanternMarch.Network;
using LanternMarch.Network.Packet;
using LanternMarch.Tables;

namespace LanternMarch;

public sealed partial class Client
{
    /// <summary>Gives the player the reward for steps of quests at once, and reports them soon.</summary>
    public void ClaimQuests(DicInt questSteps, RewardBox rb)
    {
        var hints = new HashSet<string>();
        rb.MakeHints(hints);
        Receive(rb, TimeSvr.NowJs);
        PackClaimQuests.Push(questSteps, rb, hints);
    }

    /// <summary>Resets the daily quests.</summary>
    public SentPacket? ResetDailyQuest()
    {
        var sent = SendReq(PID.ResetDailyQuest, new ResetDailyQuestReq { qs = [.. Quest.Db.dailys] });
        QuestSteps.ResetDaily(Record);
        return sent;
    }
}
