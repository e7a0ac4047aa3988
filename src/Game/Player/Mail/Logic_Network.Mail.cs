using LanternMarch.Network;

namespace LanternMarch;

public sealed partial class Logic_Network
{
    /// <inheritdoc cref="Client.ClaimMailRewards"/>
    public void RequestClaimMailRewards(IReadOnlyCollection<string>? ids, bool removeAll, SvrResponseCB? callBack) =>
        Client.In.ClaimMailRewards(ids, removeAll)?.AddWaiter(callBack, isModal: true);
}
