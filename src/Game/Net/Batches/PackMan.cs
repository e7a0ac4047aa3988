using LanternMarch.Network.Packet;

namespace LanternMarch.Network;

/// <summary>Gathers changes that come in bursts, and reports those of each kind together.</summary>
public sealed partial class PackMan : SingletonMonoN<PackMan>, ILoggable
{
    /// <summary>By the types of their packers, in the order in which they are sent: quests' progress must go before the claims.</summary>
    readonly OrderedDictionary<Type, PackInfo> infos = [];

    readonly HashSet<Type> activated = [];

    public string LogPrefix() => Dbg.Prefix("Svr", "Pack");

    protected override void OnAwake()
    {
        Add(new(new PackPostQuests(), PackPostQuests.FLUSH_INTERVAL), nowOn: true);
        Add(new(new PackClaimQuests(), 10), nowOn: false);
        Add(new(new PackStageClear(), PackStageClear.FLUSH_INTERVAL), nowOn: true);
        Add(new(new PackHunterCombo(), 10), nowOn: false);
        Add(new(new PackWeaponCombo(), 10), nowOn: false);
    }

    public void Add(PackInfo info, bool nowOn)
    {
        infos.Add(info.packer.GetType(), info);
        if (nowOn) activated.Add(info.packer.GetType());
    }

    internal T Find<T>() where T : IPacker => (T)infos[typeof(T)].packer;

    public void Push<T>(object data) where T : IPacker => infos[typeof(T)].Push(data);

    /// <summary>Starts the wait again, so that a burst leaves in one request. A backend inside the program needs no such care.</summary>
    public void ResetTimer<T>() where T : IPacker
    {
        if (!Backend.In.IsNear) infos[typeof(T)].ts = TimeSvr.NowJs;
    }

    public void SetInterval<T>(float intervalSec) where T : IPacker =>
        infos[typeof(T)].interval = (long)(intervalSec * TimeTools.ONE_SEC_MIL);

    /// <summary>The request that left, or waits its turn; null if there was nothing to report.</summary>
    public SentPacket? Flush<T>(bool fasttrack) where T : IPacker => infos[typeof(T)].Flush(TimeSvr.NowJs, fasttrack);

    public void Flush(bool fasttrack)
    {
        foreach (var info in infos.Values) info.Flush(TimeSvr.NowJs, fasttrack);
    }

    /// <summary>While a kind is active, its changes wait for their interval; else only for the next check.</summary>
    public void Activate<T>(bool isOn) where T : IPacker
    {
        if (isOn) activated.Add(typeof(T));
        else if (activated.Remove(typeof(T))) Flush<T>(fasttrack: false);
    }

    protected override void Start() => StartRoutine(CheckIntervals());

    IEnumerator<Wait> CheckIntervals()
    {
        while (true)
        {
            yield return Wait.RealSeconds(1);
            var now = TimeSvr.NowJs;
            foreach (var (packer, info) in infos)
                if (info.IsDue(now, activated.Contains(packer))) info.Flush(now, fasttrack: false);
        }
    }
}
