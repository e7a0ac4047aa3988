using LanternMarch.UserData;

namespace LanternMarch;

/// <summary>
/// Takes prices from a record. Whoever sells has seen that the player can pay; where he can't, he gives what he has, and
/// the log tells. So the game's record and the backend's stay equal whatever happens.
/// </summary>
public static class Purse
{
    public static void Pay(this UserDataCore record, AssetKind kind, int price)
    {
        var held = record.asset.Get(kind);
        if (held < price) Log.UD.E("{0} {1} are missing for a price of {2}.", price - held, kind, price);
        record.asset.SubVal(kind, Math.Clamp(price, 0, Math.Max(held, 0)));
    }

    public static void Pay(this UserDataCore record, BigsetKind kind, BigNum price)
    {
        if (record.bigset.TryUse(kind, price)) return;
        Log.UD.E("There are only {0} {1} for a price of {2}.", record.bigset.Get(kind), kind, price);
        record.bigset.Set(kind, 0);
    }
}
