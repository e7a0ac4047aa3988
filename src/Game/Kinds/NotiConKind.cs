namespace LanternMarch;

/// <summary>What there can be news of.</summary>
public enum NotiConKind { emblem = 0, quest = 1, mail = 2, inventory = 3, attendance = 4, skill = 5, weapon = 6 }
