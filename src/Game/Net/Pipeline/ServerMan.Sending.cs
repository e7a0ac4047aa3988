using LanternMarch.Network.Packet;

namespace LanternMarch.Network;

public sealed partial class ServerMan
{
    /// <summary>Sent, and not answered yet.</summary>
    readonly Dictionary<long, SentPacket> packetSent = [];

    /// <summary>Issued, and not sent yet.</summary>
    readonly List<SentPacket> _sendQ = [];

    long packetCounter;

    /// <summary>
    /// Issues a request that leaves in a later frame. Changes that still wait in batches are sent before it, as it may depend on them.
    /// beforeSend runs when it leaves, to fill in values that may change until then.
    /// </summary>
    public SentPacket? SendReq(PID pid, ReqData req, SvrResponseCB? onRes = null, object? extData = null, Action? beforeSend = null)
    {
        if (packetInfo.TryGetValue(pid, out var info) && info.ChangesRecord) PackMan.In.Flush(fasttrack: false);
        return Queue(MakeSentInfo(pid, req, onRes, extData, beforeSend));
    }

    /// <summary>Sends a request at once, past those that wait.</summary>
    public SentPacket? SendReqDirect(PID pid, ReqData req, SvrResponseCB? onRes = null, object? extData = null)
    {
        var sent = MakeSentInfo(pid, req, onRes, extData);
        if (sent != null) Send(sent);
        return sent;
    }

    /// <summary>Issues a request without sending it.</summary>
    public SentPacket? MakeSentInfo(PID pid, ReqData req, SvrResponseCB? onRes = null, object? extData = null, Action? beforeSend = null)
    {
        if (packetInfo.ContainsKey(pid)) return new(IssuePacketSn(pid), pid, req, onRes, extData) { BeforeSend = beforeSend };
        this.E("등록되지 않은 PID({0}) 사용!", pid);
        return null;
    }

    /// <summary>A login's number is drawn: the count begins with the session that it opens.</summary>
    public long IssuePacketSn(PID pid) => pid == PID.Login ? Visuals.Chance.Range(1, int.MaxValue) : ++packetCounter;

    /// <summary>Lets an issued request wait its turn.</summary>
    internal SentPacket? Queue(SentPacket? sent)
    {
        if (sent != null) _sendQ.Add(sent);
        return sent;
    }

    /// <summary>Nothing leaves once the session is over or nobody is signed in any more.</summary>
    public void Send(SentPacket sent)
    {
        if (!serverReady) return;
        packetSent.Add(sent.pn, sent);
        sent.BeforeSend?.Invoke();
        packetInfo[sent.pid].TellSend(sent.pn, sent.data);
        server!.Send(sent);
    }

    public void AddListener(PID pid, SvrResponseCB onRes)
    {
        if (packetInfo.TryGetValue(pid, out var info)) info.onRecv += onRes;
    }

    public void RemoveListener(PID pid, SvrResponseCB onRes)
    {
        if (packetInfo.TryGetValue(pid, out var info)) info.onRecv -= onRes;
    }

    public void AddListener(PID pid, SvrSendCB onSend)
    {
        if (packetInfo.TryGetValue(pid, out var info)) info.onSend += onSend;
    }

    public void RemoveListener(PID pid, SvrSendCB onSend)
    {
        if (packetInfo.TryGetValue(pid, out var info)) info.onSend -= onSend;
    }

    /// <summary>
    /// Saves everything there is, at moments after which no frame may come. With a backend inside this program all is
    /// answered when it returns.
    /// </summary>
    public void Flush()
    {
        if (isOver) return;
        // First in their order: the client would send all batches at once, though one may depend on another.
        PackMan.In.Flush(fasttrack: false);
        SendAll();
        client?.Flush();
        SendAll();
    }

    /// <summary>Sends all that waits, in its order and without waiting for answers.</summary>
    public void FlushSendQ()
    {
        if (!serverReady) return;
        var waiting = _sendQ.ToArray();
        _sendQ.Clear();
        foreach (var sent in waiting) Send(sent);
    }

    /// <summary>Sends all that waits, each request after the answers to those before it, as long as answers come at once.</summary>
    void SendAll()
    {
        if (!serverReady) return;
        do
            while (TakeNext() is { } next) Send(next);
        while (TakeAnswers());
        // What is left waits for answers that take some frames. It is sent without them.
        while (_sendQ is [var next, ..])
        {
            _sendQ.RemoveAt(0);
            Send(next);
            TakeAnswers();
        }
    }

    bool TakeAnswers()
    {
        server!.Flush();
        return TaskMan.In.DeliverAll();
    }

    /// <summary>
    /// The first request that shares no section with one under way, nor with one before it. Two of a kind never go side by side: they may
    /// write the same, and the last one counts.
    /// </summary>
    SentPacket? TakeNext()
    {
        if (_sendQ.Count == 0) return null;
        var (taken, kinds) = (new AckSet(), 0ul);
        foreach (var sent in packetSent.Values) Take(sent.pid);
        for (var i = 0; i < _sendQ.Count; i++)
        {
            var next = _sendQ[i];
            if (!packetInfo[next.pid].acks.Overlaps(taken) && (kinds & KindOf(next.pid)) == 0)
            {
                _sendQ.RemoveAt(i);
                return next;
            }
            Take(next.pid);
        }
        return null;

        void Take(PID pid)
        {
            taken |= packetInfo[pid].acks;
            kinds |= KindOf(pid);
        }

        static ulong KindOf(PID pid) => 1ul << (int)pid;
    }

    bool HasLateReply()
    {
        foreach (var sent in packetSent.Values)
            if (sent.GetElapsedTime() > Monitor.DISCONNECT_TIMEOUT) return true;
        return false;
    }
}
