/*
 * Maps texts to texts; Get gives null for a missing key.
 */
namespace LanternMarch;

public class DicStr : DicT<string>
{
    public DicStr()
    {
    }

    public DicStr(int capacity) : base(capacity)
    {
    }

    public DicStr(IEnumerable<KeyValuePair<string, string>> src) : base(src)
    {
    }
}
