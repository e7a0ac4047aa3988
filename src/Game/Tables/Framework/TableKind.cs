/*
 * Names the tables, where they lie and which side reads them. TableInfo parses a table's class
 * name into TableKind, so a new table class needs a member spelled alike, case included. RefKind
 * values are bits: Both is Client | Server (1 | 2 = 3) and so matches a load for either side,
 * while Test shares no bit with them.
 */
namespace LanternMarch.Tables;

/// <summary>Every registered table. A member's name is the table's class name and its asset's name.</summary>
public enum TableKind
{
    SysLang = 0,
    Lang = 1,
    Actor = 2,
    Assets = 3,
    ActorSpine = 4,
    ActorAction = 5,
    EnemySpawn = 6,
    EnemySpecialSpawn = 7,
    Weapon = 8,
    WeaponUpgrade = 9,
    WeaponCwCost = 10,
    WeaponGrade = 11,
    Skill = 12,
    EssenceCost = 13,
    Stat = 14,
    UIStat = 15,
    ItemBox = 16,
    ItemBoxDrop = 17,
    SoulLvUpCost = 18,
    BringerLvUpCost = 19,
    BringerSoul = 20,
    Projectile = 21,
    Sound = 22,
    Tickets = 23,
    Buff = 24,
    Effect = 25,
    ResourceInfo = 26,
    Zone = 27,
    Rules = 28,
    Themes = 29,
    Dialog = 30,
    PvpReward = 31,
    PvpSingleReward = 32,
    PvpLeagueInfo = 33,
    OfflineMode = 34,
    Unlock = 35,
    Altar = 36,
    Shop = 37,
    PassivePack = 38,
    Quest = 39,
    Emblem = 40,
    ChallengeQuest = 41,
    GuideQuestTemplate = 42,
    Dun = 43,
    DunEnemyStat = 44,
    Noti = 45,
    MsgTemplate = 46,
    SlangDB = 47,
    Max = 48,
}

public enum ResKind { Resources = 0, Downloaded = 1 }

/// <summary>Which side reads a table.</summary>
[Flags]
public enum RefKind { Client = 1, Server = 2, Both = 3, Test = 4 }
