/*
 * Counts as DicInt does, but in 64 bits.
 */
namespace LanternMarch;

public class DicLong : DicVal<long>
{
    public DicLong()
    {
    }

    public DicLong(int capacity) : base(capacity)
    {
    }

    public DicLong(IEnumerable<KeyValuePair<string, long>> src) : base(src)
    {
    }

    public override long AddVal(string key, long value) => Set(key, Get(key) + value);
    /// <summary>
    /// No check against zero: 3 held less 5 passes -2 to Set.
    /// </summary>
    public override long SubVal(string key, long value) => Set(key, Get(key) - value);
    public override bool HasValue(string key) => Get(key) > 0;
}
