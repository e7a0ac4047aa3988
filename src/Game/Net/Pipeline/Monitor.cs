/*
 * Tracks why an answer is late as a small state machine. CheckServerResponse enters and leaves the
 * late state; while it lasts, the LookForReason coroutine updates the reason once a second. Both
 * go through the netStatus setter, which stamps the time, tells the notices, and starts or stops
 * the coroutine.
 */
namespace LanternMarch.Network;

/// <summary>Tells the player why the game waits, while an answer is late.</summary>
public sealed class Monitor : Component, ILoggable
{
    /// <summary>Seconds after which an answer is late.</summary>
    public const float DISCONNECT_TIMEOUT = 20;

    public enum NetStatus { NoProblem = 0, ResponseDelaying = 1, NetworkDisconnected = 2, WaitingServerReady = 3 }

    readonly SafeCoroutine monitoring;
    NetStatus _netStatus;
    double _timeStatusChanged;

    public Monitor() => monitoring = new(this);

    public float elapsedCurrentStatus => (float)(Time.RealNow - _timeStatusChanged);

    public NetStatus netStatus
    {
        get => _netStatus;
        private set
        {
            // Setting the same status again must neither restart the elapsed time nor tell the
            // player twice.
            if (_netStatus == value) return;
            // The old status is needed below: only leaving NoProblem starts the coroutine. A
            // change from one reason to another comes from the coroutine while it runs, and must
            // not start it again.
            var old = _netStatus;
            (_netStatus, _timeStatusChanged) = (value, Time.RealNow);
            ServerMan.In.Notices?.TellLate(value);
            if (value == NetStatus.NoProblem) monitoring.Stop();
            else if (old == NetStatus.NoProblem) monitoring.Start(LookForReason());
        }
    }

    public string LogPrefix() => Dbg.Prefix("Svr", "Monitor");

    /// <summary>Told in every frame whether an answer is late.</summary>
    public void CheckServerResponse(bool isTimeout)
    {
        // A reason already found is left alone while the answer stays late, or each frame would
        // set it back to ResponseDelaying.
        if (!isTimeout) netStatus = NetStatus.NoProblem;
        else if (netStatus == NetStatus.NoProblem) netStatus = NetStatus.ResponseDelaying;
    }

    IEnumerator<Wait> LookForReason()
    {
        while (netStatus != NetStatus.NoProblem)
        {
            // The connection is checked first, so being offline hides whether the server is ready.
            netStatus = !NetInit.In.isInternetConnected ? NetStatus.NetworkDisconnected
                : ServerMan.In.serverReady ? NetStatus.ResponseDelaying
                : NetStatus.WaitingServerReady;
            yield return Wait.RealSeconds(1);
        }
    }
}
