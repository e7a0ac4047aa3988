using LanternMarch.Network;

namespace LanternMarch;

public sealed partial class Logic_Network
{
    Routine? rebirth;

    /// <summary>Sends a rebirth off, after any boxes that are still to come. Another one that waits for them gives way.</summary>
    public void RequestSamsara(SAMSARA_KIND kind, bool isReserved, SvrResponseCB? callback)
    {
        rebirth?.Stop();
        rebirth = StartRoutine(WaitStageSamsaraCo());

        IEnumerator<Wait> WaitStageSamsaraCo()
        {
            if (Client.In.isWaitingStageClearRes) yield return Wait.For(() => !Client.In.isWaitingStageClearRes);
            // The player must not spend meanwhile what the reply brings anew.
            Client.In.Samsara(kind, isReserved)?
                .AddWaiter((_, _, _) => Logic_Samsara.OnReborn(kind), isModal: true)
                .AddWaiter(callback, isModal: true);
        }
    }
}
