namespace LanternMarch;

/// <summary>The kinds of things that a team is built from.</summary>
public enum TeamDataType { actor = 0, weapon = 1, equip = 2, skill = 3, altar = 4, hellBuff = 5, emblem = 6 }
