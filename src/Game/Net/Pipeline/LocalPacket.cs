using LanternMarch.Network.Packet;

namespace LanternMarch.Network;

/// <summary>Keeps issued requests aside for a while.</summary>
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
