/*
 * Holds boost times under the names of TAssetKind, so a renamed kind no longer finds its entry.
 * The properties and the methods that take a kind turn it into that key and end in the string
 * versions, where the sums are done.
 */
namespace LanternMarch.UserData;

public static class TAssetEx
{
    /// <summary>The key of its seconds.</summary>
    public static string ToStr(this TAssetKind kind) => kind.ToString();
}

/// <summary>The seconds left of each speed boost, by the names of <see cref="TAssetKind"/>.</summary>
public class TAsset : DicValUD<long>
{
    public long spd2x { get => this[TAssetKind.spd2x]; set => this[TAssetKind.spd2x] = value; }
    public long spd3x { get => this[TAssetKind.spd3x]; set => this[TAssetKind.spd3x] = value; }

    public long this[TAssetKind kind] { get => Get(kind); set => Set(kind, value); }

    public long Get(TAssetKind kind) => Get(kind.ToStr());
    public long Set(TAssetKind kind, long value) => Set(kind.ToStr(), value);

    public bool CheckEnough(TAssetKind kind, long amount) => Get(kind) >= amount;
    public override bool HasValue(string key) => Get(key) > 0;

    public override long AddVal(string key, long value) => Set(key, Get(key) + value);
    /// <summary>
    /// Sets no floor itself; Use checks the amount before it calls this.
    /// </summary>
    public override long SubVal(string key, long value) => Set(key, Get(key) - value);
    public long AddVal(TAssetKind kind, long value) => AddVal(kind.ToStr(), value);
    public long SubVal(TAssetKind kind, long value) => SubVal(kind.ToStr(), value);

    /// <summary>Takes the whole time or nothing.</summary>
    public bool Use(string kind, long amount)
    {
        // With 30 left, asking for 40 changes nothing, while asking for 30 succeeds and leaves 0,
        // which HasValue reports as none.
        if (Get(kind) < amount)
            return false;
        SubVal(kind, amount);
        return true;
    }

    public override void SetStartData() => (spd2x, spd3x) = (0, 0);
}
