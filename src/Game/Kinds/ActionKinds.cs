/*
 * Numbers for what an actor does, how it deals damage and whom it aims at. The values are written
 * out, so reordering the members doesn't change them.
 */
namespace LanternMarch;

/// <summary>
/// None is -1, so a field that was never set reads as Idle.
/// </summary>
public enum FSM_STATE
{
    None = -1,
    Idle = 0,
    Move = 1,
    Attack = 2,
    Die = 3,
    Skill = 4,
    UserSkill = 5,
    UserSkillReady = 6,
    Win = 7,
    CrowdControl = 8,
    Lose = 9,
    Event = 10,
    Retreat = 11,
}

public enum ACTION_TYPE { normal = 0, skill = 1 }

public enum SKILL_TYPE { Active = 0, Passive = 1 }

/// <summary>
/// None comes last here, so an unset value reads as Physics_Sword.
/// </summary>
public enum DAMAGE_TYPE
{
    Physics_Sword = 0,
    Physics_Mace = 1,
    Physics_Skill = 2,
    Magic_Fire = 3,
    Magic_Ice = 4,
    Magic_Poision = 5,
    Magic_Lightning = 6,
    Magic_Bomb = 7,
    Projectile = 8,
    Projectile_Skill = 9,
    None = 10,
}

/// <summary>When a step of an actor's plan may run.</summary>
public enum STEP_CONDITION { None = -1, IsEnemyIn = 0, IsEnemyInAtkRng = 1, StageStart = 2 }

/// <summary>
/// An unset value reads as Self, not None.
/// </summary>
public enum TARGET_CONDITION
{
    None = -1,
    Self = 0,
    Meter = 1,
    EnemyNear = 2,
    EnemyRear = 3,
    EnemyAll = 4,
    EnemyRange = 5,
    EnemyHighestDef = 6,
    AllyRandom = 7,
    AreaInRandom = 8,
}

public enum TARGET_PRIORITY { None = 0, land = 1, sky = 2, range = 3, medium = 4, both = 5, h_def = 6 }
