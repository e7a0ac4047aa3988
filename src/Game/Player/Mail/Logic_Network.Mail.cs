using LanternMarch.Network;

namespace LanternMarch;

public sealed partial class Logic_Network
{
    /// <summary>Takes what the named letters bring; without names, what all of them bring. All can go, once they are emptied.</summary>
    public void RequestClaimMailRewards(IReadOnlyCollection<string>? ids, bool removeAll, SvrResponseCB? callBack) =>
        Client.In.ClaimMailRewards((removeAll ? 1 : 0) + (ids == null ? 1 : 0), ids)?.AddWaiter(callBack, isModal: true);
}
