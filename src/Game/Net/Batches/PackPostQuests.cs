/*
 * Gathers quest values in one dictionary, the batch's only element, and turns it into a request
 * when PackMan flushes this kind.
 */
using LanternMarch.Network.Packet;

namespace LanternMarch.Network;

/// <summary>Reports the progress of quests.</summary>
public sealed class PackPostQuests : IPacker
{
    public const float FLUSH_INTERVAL = 300;

    public PID packetId => PID.PostQuests;

    public static void Push(DicInt questVals) => PackMan.In.Push<PackPostQuests>(questVals);
    public static SentPacket? Flush() => PackMan.In.Flush<PackPostQuests>(fasttrack: false);

    public bool OnPush(List<object> dataL, object data)
    {
        // Values go into a dictionary made here, not into the caller's. Returning false keeps
        // PackInfo from adding data as a second element, which Pack would ignore.
        if (dataL.Count == 0) dataL.Add(new DicInt());
        ((DicInt)dataL[0]).Copy((DicInt)data);
        return false;
    }

    public ReqData Pack(List<object> dataL)
    {
        // Each flush also sets the interval for the next batch, in seconds.
        PackMan.In.SetInterval<PackPostQuests>(AppMan.In.CalcAggresiveLevel() switch
        {
            AppMan.AggresiveLevel.Normal => FLUSH_INTERVAL,
            AppMan.AggresiveLevel.Discrete => 600,
            _ => 1800,
        });
        var quests = (DicInt)dataL[0];
        return new PostQuestsReq { qs = quests.ToDictionary(quest => quest.Key, quest => new PostQuestsReq.Progress { v = quest.Value }) };
    }
}
