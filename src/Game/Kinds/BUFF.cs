namespace LanternMarch;

/// <summary>The buffs, weakenings and crowd controls that a fighter can be under for a while.</summary>
public enum BUFF
{
    None = -1,
    Atk_Up = 0,
    Atk_Down = 1,
    Def_Up = 2,
    Def_Down = 3,
    MaxHp_Up = 4,
    MaxHp_Down = 5,
    AtkSpd_Up = 6,
    AtkSpd_Down = 7,
    MovSpd_Up = 8,
    MovSpd_Down = 9,
    E_Lv_Down = 10,
    E_Atk_Lv_Down = 11,
    E_Def_Lv_Down = 12,
    E_Hp_Lv_Down = 13,
    DamageReduce = 14,
    Targeting = 15,
    Provoked = 16,
    Warcry = 17,
    DotDamage = 18,
    Stun = 19,
    KnockBack = 20,
    KnockStun = 21,
}

/// <summary>How a buff behaves: what happens when it is applied again, and what ends it.</summary>
[Flags]
public enum BUFF_TAG
{
    SINGLE = 1,

    /// <summary>Applied again, it stacks.</summary>
    DUPLICATE = 2,

    /// <summary>Ends with the fight.</summary>
    STAGEREMOVE = 4,

    TIMEOUT = 8,
    REMOVABLE = 16,

    /// <summary>Holds while its owner stands in a zone.</summary>
    ZONE = 32,

    /// <summary>Crowd control: there is one at a time.</summary>
    CC = 64,

    Timed = STAGEREMOVE | TIMEOUT,
    Control = Timed | CC,
}
