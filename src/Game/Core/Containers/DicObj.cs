using System.Text.Json;
using LanternMarch.UserData;

namespace LanternMarch;

/// <summary>Objects of several types. A value of another type than the one asked for counts as null.</summary>
public class DicObj<T> : DicT<T> where T : class
{
    public DicObj()
    {
    }

    public DicObj(int capacity) : base(capacity)
    {
    }

    public DicObj(IEnumerable<KeyValuePair<string, T>> src) : base(src)
    {
    }

    public TT? Get<TT>(string key, Func<TT?> getDefault) where TT : class, T =>
        TryGetValue(key, out var value) ? value as TT : getDefault();

    public TT? GetAdd<TT>(string key, Func<TT> getDefault) where TT : class, T =>
        (TryGetValue(key, out var value) ? value : Set(key, getDefault())) as TT;

    public TT? GetRemove<TT>(string key, Func<TT?> getDefault) where TT : class, T =>
        Remove(key, out var value) ? value as TT : getDefault();

    /// <summary>Unlike the others, it fails for a value of another type.</summary>
    public TT GetVal<TT>(string key, TT defaultVal) => TryGetValue(key, out var value) && value != null
        ? Read<TT>(value)
        : defaultVal;

    /// <summary>The same, but what came from a file and can't be read as such counts as missing.</summary>
    protected TT GetReadable<TT>(string key, TT defaultVal)
    {
        try
        {
            return GetVal(key, defaultVal);
        }
        catch (JsonException)
        {
            return defaultVal;
        }
    }

    /// <summary>Values from a file stay JSON until somebody asks for them as a type.</summary>
    protected static TT Read<TT>(object value) => value is JsonElement json ? RecordJson.Read<TT>(json) : (TT)value;
}

public class DicObj : DicObj<object>
{
    /// <summary>The value as a T, made from its JSON if need be; null if it is something else.</summary>
    public T? ConvertTo<T>(string key) where T : class => Get(key) switch
    {
        JsonElement json => Read<T>(json),
        var value => value as T,
    };
}
