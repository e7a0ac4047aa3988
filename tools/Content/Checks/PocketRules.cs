using LanternMarch.Tables;
using LanternMarch.UserData;
using static LanternMarch.Content.Checks.PlayRules;

namespace LanternMarch.Content.Checks;

/// <summary>
/// The record keeps currencies, tickets and boosts apart. What is given or sold must belong to the part ("pocket") that its kind names, or
/// it would be lost.
/// </summary>
static class PocketRules
{
    static readonly string[] assets = [.. Named<AssetKind>()], bigsets = [.. Named<BigsetKind>()], tickets = [.. Named<TicketKind>()],
        times = [.. Named<TAssetKind>()], buffs = [Tables.Shop.USERBUFF_SPD3X, Tables.Shop.USERBUFF_AUTOLV];

    /// <summary>What a randPick entry can give: the merchant's boxes draw from such lists.</summary>
    static readonly string[] prizes =
        ["w1", "w2", "w3", "w4", "w5", "w6", .. assets, .. bigsets.Except(["essence"]), .. tickets.Except(["elite"])];

    public static IEnumerable<Fault> EverythingGoesIntoItsOwnPocket(WrittenTables t) =>
        from spot in t.Spots
        let known = KnownFor(spot)
        where known != null && !known.Contains(spot.Value)
        select spot.Wrong($"\"{spot.Value}\": one of {string.Join(" ", known)}");

    static string[]? KnownFor(Spot spot) => spot switch
    {
        { Record: ItemBox.Asset, Field: nameof(ItemBox.Asset.id) } => assets,
        { Record: ItemBox.Bigset, Field: nameof(ItemBox.Bigset.id) } => bigsets,
        { Record: ItemBox.Ticket, Field: nameof(ItemBox.Ticket.id) } => tickets,
        { Record: ItemBox.RandPick, Field: nameof(ItemBox.RandPick.ids) } => prizes,
        { Record: Quest.Reward, Field: nameof(Quest.Reward.kind) } => Enum.GetNames<RewardBox.Kind>(),
        { Record: Quest.Reward reward, Field: nameof(Quest.Reward.id) } => Pocket(reward.kind),
        { Record: Shop.Data product, Field: nameof(Shop.Data.buyTargetID) } => Pocket(product.buyKind.ToString()),
        _ => null,
    };

    static string[]? Pocket(string kind) => kind switch
    {
        nameof(BuyKind.asset) => assets,
        nameof(BuyKind.bigset) => bigsets,
        nameof(BuyKind.tasset) => times,
        nameof(RewardBox.Kind.ticket) => tickets,
        nameof(RewardBox.Kind.userbuff) or nameof(BuyKind.userBuff) => buffs,
        _ => null,
    };
}
