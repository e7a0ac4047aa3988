using LanternMarch.Gift;
using LanternMarch.Tables;
using LanternMarch.UserData;

namespace LanternMarch;

/// <summary>Switches red dots on or off: those of a kind, or only for one target, such as a quest kind, an emblem or a hunter.</summary>
public sealed record NotiInfo(NotiConKind kind, bool isOn, string? target);

/// <summary>
/// Switches the red dots in the menus. It keeps no state: code that changes something must ask for a check. Without a target, an "off" is
/// for all dots of the kind.
/// </summary>
public sealed class NotiMan : SingletonMono<NotiMan>
{
    // The listeners by the names of kinds. Null until the first Init: before that, AddListen and ChangeCondition do nothing.
    static readonly WorldLocal<Dictionary<string, List<Action<NotiInfo>>>?> actions = new();

    static UserDataCore Record => UserDataMan.data;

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
            case NotiConKind.mail: CheckMail(); break;
            case NotiConKind.inventory: CheckInventory(); break;
            case NotiConKind.attendance: CheckAttendance(); break;
            case NotiConKind.skill: CheckSkillUpPossible(); break;
            case NotiConKind.weapon: CheckWeaponLvUpPossible(); break;
            default: Log.to.E("Wrong noti kind {0}", kind); break;
        }
    }

    public void CheckAllNotiConditions()
    {
        foreach (var kind in Enum.GetValues<NotiConKind>()) CheckNotiCondition(kind);
    }

    public void CheckEmblem()
    {
        var emblems = LocalData.data.gameCache.notiEmblems;
        foreach (var emblem in emblems) ChangeCondition(NotiConKind.emblem, emblem, true);
        if (emblems.Count == 0) ChangeCondition(NotiConKind.emblem, null, false);
    }

    public void CheckQuest() => CheckEach(NotiConKind.quest, Enum.GetNames<Quest.QuestKind>(), IsQuestClaimPossible);

    public void CheckMail()
    {
        var (hasMail, hasNotice) = (MailMan.In.HasClaimableLetter(), MailMan.In.HasClaimable(Mail.Tag.notice));
        ChangeCondition(NotiConKind.mail, "mail", hasMail);
        ChangeCondition(NotiConKind.mail, "notice", hasNotice);
        ChangeCondition(NotiConKind.mail, null, hasMail || hasNotice || MailMan.In.NeedSync());
    }

    public void CheckInventory() => ChangeCondition(NotiConKind.inventory, null, Record.boxes.Count > 0);

    public void CheckAttendance() =>
        ChangeCondition(NotiConKind.attendance, null, DailyLogin.IsClaimable(Record.gifts, TimeSvr.NowJs));

    public void CheckSkillUpPossible() => CheckEach(NotiConKind.skill, Record.hunters.OwnHunters, IsSkillUpPossible);
    public void CheckWeaponLvUpPossible() => CheckEach(NotiConKind.weapon, Record.hunters.OwnHunters, IsWeaponUpPossible);

    /// <summary>Never for guide quests: their rewards are claimed on the field.</summary>
    public static bool IsQuestClaimPossible(string kind) =>
        PrimTools.ToEnum<Quest.QuestKind>(kind, ignoreCase: true) is not Quest.QuestKind.guide and var known
        && QuestMan.In.HasClaimable(known);

    public static bool IsSkillUpPossible(string hunter) => Skill.GetSkills(hunter).Any(Logic_Skill.IsSkillUpgradePossible);

    /// <summary>Any of his, in his hand or not.</summary>
    public static bool IsWeaponUpPossible(string hunter) =>
        Weapon.GetWeaponsHunters(hunter).Any(weapon => Logic_Weapon.IsUpgradePossible(weapon) == Logic_Weapon.UpgradePossibleState.possible);

    void CheckEach(NotiConKind kind, IEnumerable<string> targets, Func<string, bool> isOn)
    {
        var isAnyOn = false;
        foreach (var target in targets)
        {
            var isOnNow = isOn(target);
            ChangeCondition(kind, target, isOnNow);
            isAnyOn |= isOnNow;
        }
        if (!isAnyOn) ChangeCondition(kind, null, false);
    }
}
