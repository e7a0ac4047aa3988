using System.Text.Json;
using LanternMarch.Network.Packet;

namespace LanternMarch.Network;

public delegate void SvrSendCB(long pn, ReqData req);
public delegate void SvrResponseCB(long pn, int code, ResData? res);
public delegate void SvrMessage(string title, string subTitle, string summary, JsonElement jo);

/// <summary>What is known of a kind of request: its records, what it may change, who listens, and how long answers take.</summary>
public sealed class PacketInfo
{
    public const int MAX_RECORD_ELAPSEDTIME = 20;

    readonly Queue<float> elapsedQ = new(MAX_RECORD_ELAPSEDTIME);
    float elapsedMin, elapsedMax;

    public PacketInfo(Type sendType, Type recvType, params ReadOnlySpan<Ack> acks)
    {
        (this.sendType, this.recvType, this.acks) = (sendType, recvType, new(acks));
        Clear();
    }

    public Type sendType { get; }
    public Type recvType { get; }
    public AckSet acks { get; }
    public int responseCount { get; private set; }

    /// <summary>Mail is no part of the record.</summary>
    public bool ChangesRecord => !acks.IsEmpty && acks != new AckSet(Ack.mails);

    /// <summary>Called for each request as it leaves.</summary>
    public event SvrSendCB? onSend;

    /// <summary>Called for each good reply, after those who asked for it.</summary>
    public event SvrResponseCB? onRecv;

    public void Clear()
    {
        (onSend, onRecv, responseCount) = (null, null, 0);
        (elapsedMin, elapsedMax) = (float.MaxValue, float.MinValue);
        elapsedQ.Clear();
    }

    public void AddResponseTime(float elapsed)
    {
        responseCount++;
        elapsedMin = Math.Min(elapsedMin, elapsed);
        elapsedMax = Math.Max(elapsedMax, elapsed);
        if (elapsedQ.Count == MAX_RECORD_ELAPSEDTIME) elapsedQ.Dequeue();
        elapsedQ.Enqueue(elapsed);
    }

    /// <summary>Seconds: the extremes of all replies, the mean of the last ones. False before the first.</summary>
    public bool GetResponseTime(out float min, out float max, out float avg)
    {
        var known = elapsedQ.Count > 0;
        (min, max, avg) = known ? (elapsedMin, elapsedMax, elapsedQ.Average()) : default;
        return known;
    }

    internal void TellSend(long pn, ReqData req) => Tell(onSend, listener => listener(pn, req));
    internal void TellRecv(long pn, int code, ResData res) => Tell(onRecv, listener => listener(pn, code, res));

    /// <summary>A listener that throws is logged, and the others are still called.</summary>
    internal static void Tell<T>(T? listeners, Action<T> call) where T : Delegate
    {
        foreach (var listener in Delegate.EnumerateInvocationList(listeners))
            try { call(listener); }
            catch (Exception e) { Journal.Failed(e); }
    }
}
