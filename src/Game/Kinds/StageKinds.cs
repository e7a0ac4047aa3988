namespace LanternMarch;

/// <summary>The five hells. The names are their ids in tables and records.</summary>
public enum THEME_TYPE { dosan = 0, hanbing = 1, gumsu = 2, hwatang = 3, pungdo = 4 }

public enum GAME_SPEED { x0 = 0, x1 = 1, x2 = 2, x3 = 3 }

/// <summary>A talk that belongs to a stage, to a hunter's first march, or to the team at any time.</summary>
public enum DialogKind { Choban = 0, Sally = 1, Party = 2 }

/// <summary>What is fought on the field: the march, a duel, or the temple.</summary>
public enum GAME_MODE { Normal = 0, Pvp = 1, Dun = 2 }

/// <summary>Actors stand still in NONE, and begin a new action only in PLAY.</summary>
public enum STAGE_STATE { NONE = 0, PLAY = 1, END = 2 }
