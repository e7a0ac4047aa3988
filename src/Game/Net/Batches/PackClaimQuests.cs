using LanternMarch.Network.Packet;

namespace LanternMarch.Network;

/// <summary>Reports claimed steps of quests, with their rewards.</summary>
public sealed class PackClaimQuests : IPacker
{
    public PID packetId => PID.ClaimQuests;

    public static void Push(DicInt questSteps, RewardBox rb, IEnumerable<string> hints)
    {
        PackMan.In.Push<PackClaimQuests>(new ClaimQuestsReq { qs = new(questSteps), rb = new(rb), hints = [.. hints] });
        PackMan.In.ResetTimer<PackClaimQuests>();
        // Tickets and user buffs are dated by the request's time: it must not leave later than they came.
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
        // The backend must know the progress before it can accept the claims.
        PackPostQuests.Flush();
        return (ReqData)dataL[0];
    }
}
