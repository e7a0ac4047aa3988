using LanternMarch.Tables;
using LanternMarch.UI;
using LanternMarch.UIData;
using LanternMarch.UserData;
using static LanternMarch.Tables.PassivePack;
using Timer = LanternMarch.Tables.PassivePack.Timer;

namespace LanternMarch.UIShop;

/// <summary>What the shelf and its popup say of lasting help.</summary>
static class Boons
{
    const int Levels = 21160, Owned = 1011740;

    internal static Offer MakeOffer(this Info info)
    {
        if (!info.IsBuyable()) return new("") { obstacle = info.GetButtonText() };
        if (info.data.GetAdKind() is not { } ad) return Offer.In(nameof(AssetKind.jewel), info.price, UserDataMan.data.asset.jewel);
        return AdsMan.In.IsReady(ad) ? new(info.GetButtonText()) : new("") { obstacle = Kit.Say("No ad right now", "광고가 없어요") };
    }

    /// <summary>How much the player has of it; empty for nothing.</summary>
    internal static string GetValue(this Info info) => info switch
    {
        Timer timer => timer.GetLeftTimeStr(),
        BuyCoin souls => $"+{souls.coin}",
        BuyCoinAd souls => $"+{souls.coin}",
        BuyCharm charm => $"{charm.curCharm:N0}{Kit.Say(Owned)}",
        HideLv { curLvEffect: > 0 } hidden => $"+{hidden.curLvEffect}{Kit.Say(Levels)}",
        Passive { lv: > 0 } passive => passive.Tell(passive.lv),
        _ => "",
    };

    /// <summary>How much it would be with one more.</summary>
    internal static string GetNextValue(this Info info) => info switch
    {
        Timer timer => TimeTools.ToText(timer.leftTime + TimeSpan.FromSeconds(info.shopData.quantity), 3),
        BuyCharm charm => $"{charm.curCharm + info.shopData.quantity:N0}{Kit.Say(Owned)}",
        HideLv hidden => $"+{hidden.nextLvEffect}{Kit.Say(Levels)}",
        Passive passive => passive.Tell(passive.lv + 1),
        _ => "",
    };

    internal static void Buy(this Info info)
    {
        // Or the backend would find no room for more.
        if (info.shopData.buyKind == BuyKind.tasset) TAssetMan.In.Flush(sync: true);
        Logic_Network.In.RequestBuyStuff(info.data.id);
    }

    /// <summary>For what runs out while the player looks at it.</summary>
    internal static IEnumerator<Wait> EachSecond(Action refresh)
    {
        while (true)
        {
            refresh();
            yield return Wait.Seconds(1);
        }
    }

    static string Tell(this Passive passive, int lv) => string.Concat(passive.MakeEffectText(lv, 0).Select(piece => piece.text));
}
