using LanternMarch.Gift;
using LanternMarch.Tables;
using LanternMarch.UserData;

namespace LanternMarch;

/// <summary>News of a kind, or of one target among it: a quest kind, an emblem, a hunter.</summary>
public sealed record NotiInfo(NotiConKind kind, bool isOn, string? target);

/// <summary>
/// Tells the red dots what waits for the player. It remembers nothing: whoever changes something asks for a check. Without a target, an "off"
/// speaks for the whole kind.
/// </summary>
public sealed class NotiMan : SingletonMono<NotiMan>
{
    // None until the first Init; till then nothing happens.
    static readonly WorldLocal<Dictionary<string, List<Action<NotiInfo>>>?> actions = new();

    public void Init() => actions.Value = [];

    public static void AddListen(string conKind, Action<NotiInfo> onNoti)
    {
        if (actions.Value is not { } table) return;
        if (!table.TryGetValue(conKind, out var listeners)) table[conKind] = listeners = [];
        listeners.Add(onNoti);
    }

    public static void RemoveListen(string conKind, Action<NotiInfo> onNoti)
    {
        if (actions.Value is not { } table) return;
        if (table.GetValueOrDefault(conKind)?.Remove(onNoti) != true) Log.to.E("구독한적없는걸 remove 한다고!");
        else if (table[conKind].Count == 0) table.Remove(conKind);
    }

    public void ChangeCondition(NotiConKind kind, string? target, bool hasNew)
    {
        var noti = new NotiInfo(kind, hasNew, target);
        foreach (var listener in actions.Value?.GetValueOrDefault(kind.ToString())?.ToArray() ?? []) listener(noti);
    }

    public void CheckNotiCondition(NotiConKind kind)
    {
        switch (kind)
        {
            case NotiConKind.emblem: CheckEmblem(); break;
            case NotiConKind.quest: CheckQuest(); break;
            case NotiConKind.inventory: CheckInventory(); break;
            case NotiConKind.attendance: CheckAttendance(); break;
        }
    }

    public void CheckEmblem()
    {
        var emblems = LocalData.data.gameCache.notiEmblems;
        foreach (var emblem in emblems) ChangeCondition(NotiConKind.emblem, emblem, true);
        if (emblems.Count == 0) ChangeCondition(NotiConKind.emblem, null, false);
    }

    public void CheckQuest()
    {
        var kinds = Enum.GetNames<Quest.QuestKind>();
        foreach (var kind in kinds) ChangeCondition(NotiConKind.quest, kind, IsQuestClaimPossible(kind));
        if (!kinds.Any(IsQuestClaimPossible)) ChangeCondition(NotiConKind.quest, null, false);
    }

    public void CheckInventory() => ChangeCondition(NotiConKind.inventory, null, UserDataMan.data.boxes.Count > 0);

    public void CheckAttendance() =>
        ChangeCondition(NotiConKind.attendance, null, DailyLogin.IsClaimable(UserDataMan.data.gifts, TimeSvr.NowJs));

    /// <summary>Never for the guide, who hands over his rewards himself.</summary>
    public static bool IsQuestClaimPossible(string kind)
    {
        var quests = UserDataMan.data.quests;
        List<string> ids = PrimTools.ToEnum<Quest.QuestKind>(kind, ignoreCase: true) switch
        {
            Quest.QuestKind.daily => Quest.Db.dailys,
            Quest.QuestKind.achievement => Quest.Db.achievements,
            Quest.QuestKind.challenge => Quest.Db.challenges,
            _ => [],
        };
        return ids.Exists(id => quests.TryGetValue(id, out var own) && Quest.GetState(id, own.v, own.s) == Quest.QuestState.complete);
    }
}
