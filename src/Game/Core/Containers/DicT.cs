namespace LanternMarch;

/// <summary>The family's usual form, with texts as keys.</summary>
public class DicT<T> : DicUV<string, T>
{
    public DicT()
    {
    }

    public DicT(int capacity) : base(capacity)
    {
    }

    public DicT(IEnumerable<KeyValuePair<string, T>> src) : base(src)
    {
    }

    /// <summary>A key as text: an enum's is its member's name.</summary>
    public static string ConvStr(object key) => key.ToString() ?? "";

    public T? GetRemove(string key) => Remove(key, out var value) ? value : GetDefault(key);
    public T? GetRemove(string key, Func<string, T?> getDefault) => Remove(key, out var value) ? value : getDefault(key);

    public bool TryAddValue(string key, T value) => TryAdd(key, value);

    public void Removes(IEnumerable<string> keys)
    {
        foreach (var key in keys)
            Remove(key);
    }
}
