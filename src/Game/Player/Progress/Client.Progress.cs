using LanternMarch.Network;
using LanternMarch.Network.Packet;
using LanternMarch.Tables;

namespace LanternMarch;

public sealed partial class Client
{
    /// <summary>Gives what steps of quests bring, and reports them soon.</summary>
    public void ClaimQuests(DicInt questSteps, RewardBox rb)
    {
        var hints = new HashSet<string>();
        rb.MakeHints(hints);
        Receive(rb, TimeSvr.NowJs);
        PackClaimQuests.Push(questSteps, rb, hints);
    }

    /// <summary>Begins the quests of the day anew.</summary>
    public SentPacket? ResetDailyQuest()
    {
        var sent = SendReq(PID.ResetDailyQuest, new ResetDailyQuestReq { qs = [.. Quest.Db.dailys] });
        QuestSteps.ResetDaily(Record);
        return sent;
    }
}
