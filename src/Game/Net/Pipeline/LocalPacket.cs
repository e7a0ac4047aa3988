using LanternMarch.Network.Packet;

namespace LanternMarch.Network;

/// <summary>Takes the requests out of a queue, and puts them back later.</summary>
public sealed class LocalPacket
{
    readonly List<SentPacket> toSend = [];

    public void Backup(List<SentPacket> queue)
    {
        toSend.AddRange(queue);
        queue.Clear();
    }

    public void Restore(List<SentPacket> queue)
    {
        queue.AddRange(toSend);
        toSend.Clear();
    }
}
