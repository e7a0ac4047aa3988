using LanternMarch.Network.Packet;

namespace LanternMarch.Network;

/// <summary>Makes one request of many small changes.</summary>
public interface IPacker
{
    PID packetId { get; }

    ReqData Pack(List<object> dataL);

    /// <summary>Sees a change before it joins the others; false if it went into one of them.</summary>
    bool OnPush(List<object> dataL, object data) => true;

    /// <summary>There is something to report that nobody pushed.</summary>
    bool HasNews => false;

    /// <summary>Brings the request up to date as it leaves.</summary>
    void Leave(ReqData req) { }

    /// <summary>Takes over what the reply brings, before anybody else hears of it.</summary>
    void Apply(ResData res) { }
}
