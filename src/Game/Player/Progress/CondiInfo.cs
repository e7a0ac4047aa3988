namespace LanternMarch;

/// <summary>Something that the player did or reached. eventNo tells variants of a kind apart; without a target, it is about any.</summary>
public readonly record struct CondiInfo(ConditionKind kind, int eventNo, string? target, CondiInfo.ValueType valType, int value)
{
    /// <summary>Whether the value is the new total (cur) or what was added to it (add).</summary>
    public enum ValueType { cur = 0, add = 1 }
}
