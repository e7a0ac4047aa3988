namespace LanternMarch;

/// <summary>Flags: one that is stored counts as a value, also when it is false.</summary>
public class DicBool : DicT<bool>
{
    public DicBool()
    {
    }

    public DicBool(int capacity) : base(capacity)
    {
    }

    public DicBool(IEnumerable<KeyValuePair<string, bool>> src) : base(src)
    {
    }

    public bool IsEqual(string key, bool value) => TryGetValue(key, out var held) && held == value;
    public bool Get(string key, bool defaultVal) => TryGetValue(key, out var value) ? value : defaultVal;
    public bool GetAdd(string key, bool defaultVal) => TryGetValue(key, out var value) ? value : Set(key, defaultVal);
    public bool HasValue(string key) => ContainsKey(key);
    public bool HasValues() => Count > 0;
}
