namespace LanternMarch;

/// <summary>Stats and their values. One that was never written is 0, so reading never fails.</summary>
public sealed class DicStat
{
    readonly BigNum[] values = new BigNum[(int)STAT.GANJI + 1];
    readonly bool[] held = new bool[(int)STAT.GANJI + 1];

    /// <summary>Holds the given stats, all at 0.</summary>
    public static DicStat Generate(ReadOnlySpan<STAT> keys)
    {
        var stats = new DicStat();
        foreach (var key in keys) stats.Take(key);
        return stats;
    }

    public int Count => held.AsSpan().Count(true);

    public BigNum this[STAT kind]
    {
        get => Get(kind);
        set => Set(kind, value);
    }

    public BigNum Get(STAT kind) => Take(kind);
    public BigNum Set(STAT kind, BigNum value) => Take(kind) = value;
    public BigNum AddVal(STAT kind, BigNum value) => Take(kind) += value;

    /// <summary>For stats that count levels or seconds: a fraction is worth nothing.</summary>
    public int GetWhole(STAT kind) => (int)(float)Get(kind);

    public bool ContainsKey(STAT kind) => held[(int)kind];

    public void Clear()
    {
        Array.Clear(values);
        Array.Clear(held);
    }

    // A stat that is only read counts as held from then on, too.
    ref BigNum Take(STAT kind)
    {
        held[(int)kind] = true;
        return ref values[(int)kind];
    }
}
