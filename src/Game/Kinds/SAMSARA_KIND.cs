namespace LanternMarch;

/// <summary>A rebirth, or one that brings twice the essence for jewels.</summary>
public enum SAMSARA_KIND { x1 = 1, x2 = 2 }
