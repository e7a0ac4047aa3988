using LanternMarch.UserData;

namespace LanternMarch;

/// <summary>
/// Takes prices from a record. Callers check first that the player can pay. Should he not be able to, it takes what he has and logs an
/// error: so the game's record and the backend's still stay equal.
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
