namespace LanternMarch;

/// <summary>A step of the player's progress. The number tells variants of the kind apart; without a target it is about any.</summary>
public readonly record struct CondiInfo(ConditionKind kind, int eventNo, string? target, CondiInfo.ValueType valType, int value)
{
    /// <summary>Where the player is now, or how much he added.</summary>
    public enum ValueType { cur = 0, add = 1 }
}
