using LanternMarch.Network;

namespace LanternMarch;

public sealed partial class Logic_Network
{
    Routine? rebirth;

    /// <summary>Asks for a rebirth, once the boxes of the last stages have come. It replaces one that still waits for them.</summary>
    public void RequestSamsara(SAMSARA_KIND kind, bool isReserved, SvrResponseCB? callback)
    {
        rebirth?.Stop();
        rebirth = StartRoutine(WaitStageSamsaraCo());

        IEnumerator<Wait> WaitStageSamsaraCo()
        {
            if (Client.In.isWaitingStageClearRes) yield return Wait.For(() => !Client.In.isWaitingStageClearRes);
            // Modal, as the reply sets new balances: what the player spent meanwhile would come back.
            Client.In.Samsara(kind, isReserved)?
                .AddWaiter((_, _, _) => Logic_Samsara.OnReborn(kind), isModal: true)
                .AddWaiter(callback, isModal: true);
        }
    }
}
