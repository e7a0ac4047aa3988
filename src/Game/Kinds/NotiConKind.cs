namespace LanternMarch;

/// <summary>What a red dot in the menus can point to.</summary>
public enum NotiConKind { emblem = 0, quest = 1, mail = 2, inventory = 3, attendance = 4, skill = 5, weapon = 6 }
