namespace LanternMarch;

public enum ACTOR_TYPE { HUNTER = 0, ENEMY = 1, SUMMON = 2 }

/// <summary>Where an actor stands, or where an attack reaches.</summary>
public enum LOCATION { NONE = 0, LAND = 1, SKY = 2, BOTH = 3 }

public enum ATTACK_TYPE { NONE = 0, MELEE = 1, RANGE = 2 }

/// <summary>Small, middle, large, and the ultimate size of milestone bosses.</summary>
public enum ACTOR_SIZE { s = 0, m = 1, l = 2, u = 3 }

/// <summary>An enemy's id is the sum of its theme, its battle type and its size, in decimal.</summary>
public enum ENEMY_THEME_TYPE { none = -1, dosan = 100, hanbing = 200, gumsu = 300, hwatang = 400, pungdo = 500 }

/// <summary>Common (c) or noble (n), melee (M) or ranged (R), and flying (s).</summary>
public enum ENEMY_BATTLE_TYPE { none = -1, cM = 0, cR = 10, nM = 20, nR = 30, s = 40 }

/// <summary>How an enemy counts for quests.</summary>
public enum ENEMY_GRADE_TYPE { common = 0, normal = 1, sky = 2 }

/// <summary>The side of a fight. The player's comes from the left.</summary>
public enum ACTOR_TAG { ALLY = 0, ENEMY = 1 }
