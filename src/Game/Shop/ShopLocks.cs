using LanternMarch.Tables;
using LanternMarch.UserData;

namespace LanternMarch;

/// <summary>Whether a player can buy a product now, and if not, what is missing.</summary>
public static class ShopLocks
{
    public static bool IsBuyable(UserDataCore record, Shop.Data product, long now) =>
        product.CheckBuyLimit(record.shopInfo.GetBoughtCount(product.id, now))
        && record.stageInfo.GetTeamRank() >= GetOpenRank(product)
        && GetMissingHunter(record, product) == null
        && product.buyKind switch
        {
            BuyKind.passive => HasRoomForLevel(record, product.buyTargetID),
            BuyKind.tasset => GetExcessTime(record, product) == 0,
            _ => product.resetType != ShopRecType.ts || record.shopInfo.GetRemainedTime(product.id, now) <= 0,
        };

    /// <summary>The team's rank that opens a product for sale; 0 for none.</summary>
    public static int GetOpenRank(Shop.Data product) => Shop.GetKind(product.id) switch
    {
        ShopKind.helldom => PrimTools.GetSafe(Rules.Db.data.helldomPackOpenRanks, Shop.GetHellDomSlotType(product) - 1),
        ShopKind.hunter => Actor.Get(Shop.GetHunterFromHunterPack(product))!.reqTeamRank,
        _ => Shop.GetUnlockRank(product.id),
    };

    /// <summary>The hunter whom the player must own before the product is sold; null if it needs none.</summary>
    public static string? GetMissingHunter(UserDataCore record, Shop.Data product) =>
        Shop.GetHunter(product) is { } hunter && !record.hunters.HasHunter(hunter) && !IsInvitation(product) ? hunter : null;

    /// <summary>The seconds of a boost that must run out before more is sold, as only so much of it can be held.</summary>
    public static long GetExcessTime(UserDataCore record, Shop.Data boost)
    {
        var kind = PrimTools.ToEnum(boost.buyTargetID, TAssetKind.NONE, ignoreCase: false);
        return Math.Max(record.tasset.Get(kind) - (long)Rules.GetMaxStackSpeed(kind) * boost.quantity, 0);
    }

    static bool IsInvitation(Shop.Data product) => Shop.GetKind(product.id) == ShopKind.hunter && Shop.IsContainHunter(product);

    /// <summary>A blessing isn't sold beyond its highest level, nor beyond the team's rank.</summary>
    static bool HasRoomForLevel(UserDataCore record, string id)
    {
        var lv = record.hellBuff.GetLv(id);
        return PassivePack.Get(id) is { } pack && lv < pack.maxLv
            && (pack.kind != PassivePack.SlotKind.passive || lv < record.stageInfo.GetTeamRank());
    }
}
