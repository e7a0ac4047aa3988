using LanternMarch.Network.Packet;

namespace LanternMarch.Network;

/// <summary>Reports weapons that were raised, transcended and equipped.</summary>
public sealed class PackWeaponCombo : IPacker
{
    public sealed class LvUpData
    {
        public string weapon = "";

        /// <summary>The level before it was raised. For a transcendence, how often the weapon was transcended before.</summary>
        public int lv;

        /// <summary>Whetstones.</summary>
        public BigNum cost;

        /// <summary>True for a transcendence, else null.</summary>
        public bool? cw;
    }

    public sealed class EquipData
    {
        public string hunter = "", weapon = "";
    }

    public PID packetId => PID.WeaponCombo;

    public static void PushUpgrade(string weapon, int curLv, BigNum cost) =>
        Push(new LvUpData { weapon = weapon, lv = curLv, cost = cost });
    public static void PushTranscend(string weapon, int curCw, BigNum cost) =>
        Push(new LvUpData { weapon = weapon, lv = curCw, cost = cost, cw = true });
    public static void PushEquip(string hunter, string weapon) => Push(new EquipData { hunter = hunter, weapon = weapon });
    public static void Flush() => PackMan.In.Flush<PackWeaponCombo>(fasttrack: false);
    public static void Activate(bool isOn) => PackMan.In.Activate<PackWeaponCombo>(isOn);

    /// <summary>Of several weapons that a hunter equipped, only the last one is reported.</summary>
    public bool OnPush(List<object> dataL, object data)
    {
        if (data is EquipData { hunter: not "" } equip)
            dataL.RemoveAll(other => other is EquipData earlier && earlier.hunter == equip.hunter);
        return true;
    }

    public ReqData Pack(List<object> dataL) => new WeaponComboReq
    {
        lvUps = dataL.OfType<LvUpData>().ToList() is { Count: > 0 } steps ? steps : null,
        equips = dataL.OfType<EquipData>().ToList() is { Count: > 0 } equips ? equips : null,
    };

    static void Push(object data)
    {
        PackMan.In.Push<PackWeaponCombo>(data);
        PackMan.In.ResetTimer<PackWeaponCombo>();
    }
}
