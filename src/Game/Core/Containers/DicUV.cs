using System.Diagnostics.CodeAnalysis;
using System.Text.Encodings.Web;
using System.Text.Json;

namespace LanternMarch;

/// <summary>
/// A dictionary that knows a default for what it lacks. The record, its replies and the local files are made of these;
/// each is written as a plain object of its entries, in their order.
/// </summary>
public class DicUV<U, V> : Dictionary<U, V> where U : notnull
{
    public DicUV()
    {
    }

    public DicUV(int capacity) : base(capacity)
    {
    }

    public DicUV(IEnumerable<KeyValuePair<U, V>> src) : base(src)
    {
    }

    /// <summary>Keys and values by turns.</summary>
    public DicUV(params ReadOnlySpan<object?> args) => AddPairs(args);

    /// <summary>Keys and values by turns; an odd last one is left out.</summary>
    public void AddPairs(params ReadOnlySpan<object?> args)
    {
        for (var i = 0; i < args.Length - 1; i += 2)
            Add((U)args[i]!, (V)args[i + 1]!);
    }

    /// <summary>Sets every entry of the source; others stay.</summary>
    public void Copy(IEnumerable<KeyValuePair<U, V>> src)
    {
        foreach (var (key, value) in src)
            this[key] = value;
    }

    public virtual V? GetDefault(U key) => default;

    public V? Get(U key) => TryGetValue(key, out var value) ? value : GetDefault(key);
    public V? Get(U key, Func<U, V?> getDefault) => TryGetValue(key, out var value) ? value : getDefault(key);

    /// <summary>The value; a missing one is put in as its default.</summary>
    public V GetAdd(U key) => TryGetValue(key, out var value) ? value : Set(key, GetDefault(key)!);
    public V GetAdd(U key, Func<U, V> getDefault) => TryGetValue(key, out var value) ? value : Set(key, getDefault(key));

    public V Set(U key, V value) => this[key] = value;

    /// <summary>Holds the other's entries from now on, and no others.</summary>
    public DicUV<U, V> Set(IEnumerable<KeyValuePair<U, V>> other)
    {
        Clear();
        Copy(other);
        return this;
    }

    public void RemoveSafe(U key) => Remove(key);

    public void ForEach(Action<U, V> action)
    {
        foreach (var (key, value) in this)
            action(key, value);
    }

    public void ForEachValues(Action<V> action)
    {
        foreach (var value in Values)
            action(value);
    }

    public KeyValuePair<U, V> GetFirst() => this.First();
    public KeyValuePair<U, V> GetLast() => this.Last();

    /// <summary>The entries as indented JSON, for people to read.</summary>
    public override string ToString() => JsonSerializer.Serialize(this, GetType(), Readable.options);

    static class Readable
    {
        internal static readonly JsonSerializerOptions options = new()
        {
            WriteIndented = true,
            NewLine = "\n",
            IncludeFields = true,
            Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
        };
    }
}
