namespace LanternMarch.UserData;

public static class AssetEx
{
    /// <summary>The key of its amount.</summary>
    public static string ToStr(this AssetKind kind) => kind.ToString();
}

/// <summary>The small currencies, by the names of <see cref="AssetKind"/>.</summary>
public class Asset : DicIntUD
{
    public int jewel { get => this[AssetKind.jewel]; set => this[AssetKind.jewel] = value; }
    public int samReserve { get => this[AssetKind.samReserve]; set => this[AssetKind.samReserve] = value; }
    public int sam5x { get => this[AssetKind.sam5x]; set => this[AssetKind.sam5x] = value; }
    public int skullCoin { get => this[AssetKind.skullCoin]; set => this[AssetKind.skullCoin] = value; }

    public int this[AssetKind kind] { get => Get(kind); set => Set(kind, value); }

    public int Get(AssetKind kind) => Get(kind.ToStr());
    public int Set(AssetKind kind, int value) => Set(kind.ToStr(), value);

    public bool CheckEnough(AssetKind kind, int amount) => Get(kind) >= amount;

    /// <summary>Gives the new amount.</summary>
    public int AddVal(AssetKind kind, int value) => AddVal(kind.ToStr(), value);

    /// <summary>Gives the new amount, which may be below zero.</summary>
    public int SubVal(AssetKind kind, int value) => SubVal(kind.ToStr(), value);

    /// <summary>Pays the whole price or nothing.</summary>
    public bool TryUse(AssetKind kind, int amount)
    {
        if (!CheckEnough(kind, amount))
            return false;
        SubVal(kind, amount);
        return true;
    }

    public bool TryUseJewel(int amount) => TryUse(AssetKind.jewel, amount);

    public override void SetStartData() => (jewel, samReserve, sam5x, skullCoin) = (0, 0, 0, 0);

    public override void SetEmptyData()
    {
        Clear();
        SetStartData();
    }
}
