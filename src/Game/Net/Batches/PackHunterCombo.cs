using LanternMarch.Network.Packet;

namespace LanternMarch.Network;

/// <summary>Reports rebirth levels and skill levels that were bought with essence.</summary>
public sealed class PackHunterCombo : IPacker
{
    public sealed class Data
    {
        /// <summary>The hunter or the skill.</summary>
        public string id = "";

        /// <summary>The level before it was raised.</summary>
        public int lv;

        public BigNum cost;
    }

    /// <summary>One level: only one of the two is set.</summary>
    sealed record PackData(Data? samUp, Data? skillUp);

    public PID packetId => PID.HunterCombo;

    public static void PushSamLvUp(string hunter, int curLv, BigNum cost) =>
        Push(new(new() { id = hunter, lv = curLv, cost = cost }, null));
    public static void PushSkillLvUp(string skill, int curLv, BigNum cost) =>
        Push(new(null, new() { id = skill, lv = curLv, cost = cost }));
    public static void Flush() => PackMan.In.Flush<PackHunterCombo>(fasttrack: false);
    public static void Activate(bool isOn) => PackMan.In.Activate<PackHunterCombo>(isOn);

    public ReqData Pack(List<object> dataL) => new HunterComboReq
    {
        sks = dataL.Cast<PackData>().Select(data => data.skillUp).OfType<Data>().ToList() is { Count: > 0 } skills ? skills : null,
        sms = dataL.Cast<PackData>().Select(data => data.samUp).OfType<Data>().ToList() is { Count: > 0 } hunters ? hunters : null,
    };

    static void Push(PackData data)
    {
        PackMan.In.Push<PackHunterCombo>(data);
        PackMan.In.ResetTimer<PackHunterCombo>();
    }
}
