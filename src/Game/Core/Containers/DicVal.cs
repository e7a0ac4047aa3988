namespace LanternMarch;

/// <summary>Amounts that can be added to. What is missing counts as nothing, and a first addition puts it in.</summary>
public abstract class DicVal<T> : DicT<T> where T : struct
{
    protected DicVal()
    {
    }

    protected DicVal(int capacity) : base(capacity)
    {
    }

    protected DicVal(IEnumerable<KeyValuePair<string, T>> src) : base(src)
    {
    }

    /// <summary>Gives the new amount.</summary>
    public abstract T AddVal(string key, T value);

    /// <summary>Gives the new amount, which may be below zero.</summary>
    public abstract T SubVal(string key, T value);

    public virtual bool IsEqual(string key, T value) =>
        TryGetValue(key, out var held) && EqualityComparer<T>.Default.Equals(held, value);

    public T Get(string key, T defaultVal) => TryGetValue(key, out var value) ? value : defaultVal;
    public T GetAdd(string key, T defaultVal) => TryGetValue(key, out var value) ? value : Set(key, defaultVal);

    public virtual bool HasValue(string key) => ContainsKey(key);

    public bool HasValues()
    {
        foreach (var key in Keys)
            if (HasValue(key))
                return true;
        return false;
    }

    public DicVal<T> AddVals(IEnumerable<KeyValuePair<string, T>> r)
    {
        foreach (var (key, value) in r)
            AddVal(key, value);
        return this;
    }

    public DicVal<T> SubVals(IEnumerable<KeyValuePair<string, T>> r)
    {
        foreach (var (key, value) in r)
            SubVal(key, value);
        return this;
    }

    /// <summary>The result must be a container other than the two.</summary>
    public static void Add(DicVal<T> res, DicVal<T> a, DicVal<T> b)
    {
        res.Set(a);
        res.AddVals(b);
    }

    /// <inheritdoc cref="Add(DicVal{T}, DicVal{T}, DicVal{T})"/>
    public static void Sub(DicVal<T> res, DicVal<T> a, DicVal<T> b)
    {
        res.Set(a);
        res.SubVals(b);
    }
}
