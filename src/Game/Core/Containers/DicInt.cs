/*
 * Whole numbers by text keys, changed by reading the held one and storing the result.
 */
namespace LanternMarch;

public class DicInt : DicVal<int>
{
    public DicInt()
    {
    }

    public DicInt(int capacity) : base(capacity)
    {
    }

    public DicInt(IEnumerable<KeyValuePair<string, int>> src) : base(src)
    {
    }

    public override int AddVal(string key, int value) => Set(key, Get(key) + value);
    public override int SubVal(string key, int value) => Set(key, Get(key) - value);
    /// <summary>
    /// A stored zero or negative counts as no value.
    /// </summary>
    public override bool HasValue(string key) => Get(key) > 0;
}
