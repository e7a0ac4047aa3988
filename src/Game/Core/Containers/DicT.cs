namespace LanternMarch;

/// <summary>A <see cref="DicUV{U, V}"/> with texts as keys: the base of nearly all containers.</summary>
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
