using LanternMarch.Network.Packet;

namespace LanternMarch.Network;

public sealed partial class PackMan
{
    /// <summary>The changes of one kind that wait to be reported.</summary>
    public sealed class PackInfo(IPacker packer, float intervalSec)
    {
        /// <summary>For a backend inside the program. With the second between two checks, no change waits for more than ten.</summary>
        const long NearInterval = 9 * TimeTools.ONE_SEC_MIL;

        readonly List<object> dataQ = [];

        public IPacker packer { get; } = packer;

        // Milliseconds: how long changes may wait, and when the last ones left.
        public long interval { get; set; } = (long)(intervalSec * TimeTools.ONE_SEC_MIL);
        public long ts { get; set; } = TimeSvr.NowJs;

        public void Push(object data)
        {
            if (packer.OnPush(dataQ, data)) dataQ.Add(data);
        }

        public bool IsDue(long now, bool isActive)
        {
            if (!HasNews) return false;
            var waited = Math.Abs(now - ts); // the clock may have been set back
            return Backend.In.IsNear ? waited >= NearInterval : !isActive || waited > interval;
        }

        public SentPacket? Flush(long now, bool fasttrack)
        {
            if (!HasNews) return null;
            var req = packer.Pack(dataQ);
            dataQ.Clear();
            ts = now;
            var sent = ServerMan.In.MakeSentInfo(
                packer.packetId, req, (_, _, res) => packer.Apply(res!), beforeSend: () => packer.BeforeSend(req))!;
            if (fasttrack) ServerMan.In.Send(sent);
            else ServerMan.In.Queue(sent);
            return sent;
        }

        bool HasNews => dataQ.Count > 0 || packer.HasNews;
    }
}
