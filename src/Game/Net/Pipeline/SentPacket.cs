namespace LanternMarch.Network.Packet;

/// <summary>A request, from its issue to its reply.</summary>
public sealed class SentPacket
{
    readonly double sendTime = Time.RealNow;
    double? recvTime;
    SvrResponseCB? recvOneShot;
    bool _waitingModal;

    public SentPacket(long pn, PID pid, ReqData data, SvrResponseCB? onRes, object? extData)
    {
        (this.pn, this.pid, this.data, this.extData) = (pn, pid, data, extData);
        AddWaiter(onRes, isModal: false);
    }

    /// <summary>The number that its reply carries.</summary>
    public long pn { get; }
    public PID pid { get; }
    public ReqData data { get; }

    /// <summary>The issuer's own, which nobody here reads.</summary>
    public object? extData { get; }

    /// <summary>When it was issued, in milliseconds since 1970. Both sides count with this time.</summary>
    public long ts { get; } = TimeSvr.NowJs;

    public bool isResponsed => recvTime != null;

    /// <summary>Fills the request with what it must report, at the moment when it leaves.</summary>
    internal Action? BeforeSend { get; init; }

    /// <summary>The player can do nothing until the reply is here.</summary>
    public bool waitingModal
    {
        get => _waitingModal;
        set
        {
            if (_waitingModal == value) return;
            _waitingModal = value;
            ServerMan.In.Notices?.Wait(value);
        }
    }

    /// <summary>Adds one who is called once, with a good reply, after those before him.</summary>
    public SentPacket AddWaiter(SvrResponseCB? userCB, bool isModal)
    {
        recvOneShot += userCB;
        if (isModal && !isResponsed) waitingModal = true;
        return this;
    }

    public void HandleResponse()
    {
        recvTime = Time.RealNow;
        waitingModal = false;
    }

    public void NotifyWaiter(int code, ResData resData)
    {
        var waiters = recvOneShot;
        recvOneShot = null;
        PacketInfo.Tell(waiters, waiter => waiter(pn, code, resData));
    }

    /// <summary>Forgets the waiters without calling them.</summary>
    public void ClearWaiting()
    {
        recvOneShot = null;
        waitingModal = false;
    }

    /// <summary>Seconds until the reply, or until now.</summary>
    public float GetElapsedTime() => (float)((recvTime ?? Time.RealNow) - sendTime);
}
