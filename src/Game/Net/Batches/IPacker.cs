using LanternMarch.Network.Packet;

namespace LanternMarch.Network;

/// <summary>Makes one request of many small changes.</summary>
public interface IPacker
{
    PID packetId { get; }

    ReqData Pack(List<object> dataL);

    /// <summary>Called before a change is added to the batch. False if it was merged into another one instead.</summary>
    bool OnPush(List<object> dataL, object data) => true;

    /// <summary>There is something to report although nothing was pushed.</summary>
    bool HasNews => false;

    /// <summary>Brings the request up to date as it leaves.</summary>
    void BeforeSend(ReqData req) { }

    /// <summary>Applies the reply to the record, before other listeners get it.</summary>
    void Apply(ResData res) { }
}
