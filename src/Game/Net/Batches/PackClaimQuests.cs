using LanternMarch.Network.Packet;

namespace LanternMarch.Network;

/// <summary>Steps of quests that were claimed, with what they brought.</summary>
public sealed class PackClaimQuests : IPacker
{
    public PID packetId => PID.ClaimQuests;

    public static void Push(DicInt questSteps, RewardBox rb, IEnumerable<string> hints)
    {
        PackMan.In.Push<PackClaimQuests>(new ClaimQuestsReq { qs = new(questSteps), rb = new(rb), hints = [.. hints] });
        PackMan.In.ResetTimer<PackClaimQuests>();
        // Both count from the moment when they came.
        if (rb.tickets.Count + rb.userbuff.Count > 0) Flush();
    }

    public static void Flush() => PackMan.In.Flush<PackClaimQuests>(fasttrack: false);
    public static void Activate(bool isOn) => PackMan.In.Activate<PackClaimQuests>(isOn);

    public bool OnPush(List<object> dataL, object data)
    {
        if (dataL is not [ClaimQuestsReq first]) return true;
        var later = (ClaimQuestsReq)data;
        first.qs.AddVals(later.qs);
        first.rb.Add(later.rb);
        first.hints.UnionWith(later.hints);
        return false;
    }

    public ReqData Pack(List<object> dataL)
    {
        // The claims rest on the progress before them.
        PackPostQuests.Flush();
        return (ReqData)dataL[0];
    }
}
