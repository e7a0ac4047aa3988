/*
 * Builds the table that gives each PID its request type, its reply type and the sections it may
 * change. Init lists the entries, and Add finds both types through MakeType. Each call of Init
 * makes new PacketInfo objects, so listeners and response times belong to one table; WarmUp uses a
 * table of its own and drops it.
 */
using LanternMarch.Network.Packet;
using static LanternMarch.Network.Packet.Ack;
using static LanternMarch.Network.Packet.PID;

namespace LanternMarch.Network;

/// <summary>The registry of requests. Their records are found by their names: SamsaraReq and SamsaraRes for Samsara.</summary>
public static class PacketDef
{
    public static Dictionary<PID, PacketInfo> Init()
    {
        // MAX only sets the initial capacity; it doesn't fill the table.
        var registry = new Dictionary<PID, PacketInfo>((int)MAX);
        // With all, every bit is set, so this overlaps each request that names at least one
        // section.
        Add(registry, Login, all);
        Add(registry, ResetData, all);
        Add(registry, Samsara, play, hunters, hellBuff, stageInfo, playInfo);
        Add(registry, OpenItem, all);
        Add(registry, PvpEnter, tickets, pvp, ranks);
        Add(registry, PvpResult, pvp, ranks, boxes);
        Add(registry, DunEnter, tickets, play);
        Add(registry, DunReward, tickets, hunters, dungeon);
        Add(registry, DunResult, tickets, play, weapons, boxes, dungeon);
        Add(registry, HunterCombo, play, hunters, skills);
        // Without sections the set is empty: ChangesRecord is false, and the request overlaps
        // nothing, not even one with all.
        Add(registry, TeamPreset);
        Add(registry, SetNickname, play, teamInfo);
        Add(registry, WeaponEquip, hunters);
        Add(registry, WeaponCombo, play, weapons, hunters);
        Add(registry, WeaponPresetSave);
        Add(registry, StageClear, play, hunters, boxes, stageInfo);
        Add(registry, SetEmblem, teamInfo);
        Add(registry, ThemeStart, tickets, play, stageInfo);
        Add(registry, EssenceRefund, play, hunters, skills);
        Add(registry, BuyTicket, play, tickets);
        Add(registry, PostQuests, quests);
        Add(registry, ClaimQuests, play, hunters, weapons, altars, tickets, shopInfo, boxes, quests);
        Add(registry, ResetDailyQuest, quests);
        // Changes the first three. The reward depends on the others too, so they must not change meanwhile.
        Add(registry, ClaimOff, play, boxes, stageInfo, hunters, weapons, skills, hellBuff, altars);
        Add(registry, BuyBox, all);
        Add(registry, BuyStuff, all);
        Add(registry, ConsumeTAsset, tasset);
        Add(registry, ClaimRanking);
        Add(registry, UserProfile);
        Add(registry, ClaimGift, all);
        // PacketInfo.ChangesRecord makes an exception for mails alone; adding another section here
        // would make it true.
        Add(registry, ClaimMails, mails);
        Add(registry, ClaimMailRewards, all);
        Add(registry, QueryTs);
        return registry;
    }

    /// <summary>Writes and reads each kind once: the first time costs a frame, and should be over before the game runs.</summary>
    public static void WarmUp()
    {
        // Each registered type needs a public constructor without parameters, and its default
        // values must survive being written and read, or this throws.
        foreach (var info in Init().Values)
            foreach (var type in new[] { info.sendType, info.recvType })
                PacketJson.Read(PacketJson.Write(Activator.CreateInstance(type)!), type);
    }

    /// <summary>
    /// Registering the same PID twice throws.
    /// </summary>
    static void Add(Dictionary<PID, PacketInfo> registry, PID pid, params ReadOnlySpan<Ack> acks) =>
        registry.Add(pid, new(MakeType(pid, "Req"), MakeType(pid, "Res"), acks));

    /// <summary>
    /// For Samsara and "Req" this looks up SamsaraReq in PID's own namespace and assembly. A
    /// missing or renamed class throws while the table is built, not when the request is first
    /// sent.
    /// </summary>
    static Type MakeType(PID pid, string postfix) =>
        typeof(PID).Assembly.GetType($"{typeof(PID).Namespace}.{pid}{postfix}", throwOnError: true)!;
}
