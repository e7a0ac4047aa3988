using LanternMarch.Tables;
using LanternMarch.UserData;

namespace LanternMarch.Playthrough;

// What the player buys, never for money.
sealed partial class Player
{
    /// <summary>In jewels, as soon as enough is left for the next hunter.</summary>
    static readonly string[] wishes =
        ["blessing_essence", "blessing_attack", "blessing_souls", "blessing_health", "blessing_road", "lottery_jewel10"];

    static string? NextHunter => Hunters.CollectHunters(Hunters.Attr.buyable).Find(id => !Record.hunters.HasHunter(id)) is { } next
        ? $"join_{Hunters.ToHunterCode(next)}"
        : null;

    /// <summary>Hires hunters one after the other, as soon as they are for sale and the player can pay.</summary>
    static bool Hire() => NextHunter is { } next && Buy(next);

    static bool Spend() => wishes.Any(BuyBesideHunters) || Marching.Any(hunter => Buy($"case_{Hunters.ToHunterCode(hunter)}")) || Buy("lottery_bone10");

    static bool BuyBesideHunters(string product)
    {
        var saved = NextHunter is { } next ? Shop.Get(next)!.price : 0;
        return Record.asset.jewel >= saved + ShopSale.GetPrice(Record, Shop.Get(product)!) && Buy(product);
    }

    /// <summary>From the first rebirth on, the player knows that double speed is free.</summary>
    static bool HurryUp() => Record.playInfo.totalSamCount > 0 && !Logic_BattleSpeed.In.HasBoost() && Buy(Shop.TASSET_SPEED2X);

    /// <summary>A busy player buys automatic levels, which spend his souls while he looks elsewhere.</summary>
    bool HaveLevelsRaised() => style.IsBusy && UserBuffMan.In.RemainTime(UserBuff.autoLv) <= 0 && Buy(Shop.USERBUFF_AUTOLV);

    static bool Buy(string product) =>
        IsOpen(Unlock.UnlockID.shop) && ShopLocks.IsBuyable(Record, Shop.Get(product)!, TimeSvr.NowJs) && ShopSale.CanPay(Record, Shop.Get(product)!)
        && Request(() =>
        {
            if (Shop.Get(product)!.buyKind == BuyKind.itemBox) Logic_Network.In.RequestBuyBox(product);
            else Logic_Network.In.RequestBuyStuff(product);
        });
}
