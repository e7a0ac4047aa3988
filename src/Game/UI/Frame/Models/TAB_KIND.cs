namespace LanternMarch.UIHunters;

/// <summary>The tabs of the hunters' page.</summary>
public enum TAB_KIND { HUNTER, SKILL, ITEM }
