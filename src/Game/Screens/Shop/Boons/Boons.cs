using LanternMarch.Tables;
using LanternMarch.UI;
using LanternMarch.UIData;
using LanternMarch.UserData;
using static LanternMarch.Tables.PassivePack;
using Timer = LanternMarch.Tables.PassivePack.Timer;

namespace LanternMarch.UIShop;

/// <summary>Prices and texts of boons, for the shop's tab and its popup. A boon is lasting help, such as a blessing.</summary>
static class Boons
{
    const int Levels = 21160, Owned = 1011740;

    internal static Offer MakeOffer(this Info info)
    {
        if (!info.IsBuyable()) return new("") { obstacle = info.GetButtonText() };
        if (info.data.GetAdKind() is not { } ad) return Offer.In(nameof(AssetKind.jewel), info.price, UserDataMan.data.asset.jewel);
        return AdsMan.In.IsReady(ad) ? new(info.GetButtonText()) : new("") { obstacle = Kit.NoAd };
    }

    /// <summary>A boon's name, with the level of a blessing that the player has.</summary>
    internal static string GetName(this Info info) =>
        Kit.Say(info.data.nameId) + (info is Passive { lv: > 0 } blessing ? StringTools.AddColorTag($" {blessing.lv}{blessing.lvUnit}", "yellow") : "");

    /// <summary>How much the player has of a boon; empty for nothing.</summary>
    internal static string GetValue(this Info info) => info switch
    {
        Timer timer => timer.GetLeftTimeStr(),
        BuyCoin souls => $"+{souls.coin}",
        BuyCoinAd souls => $"+{souls.coin}",
        BuyCharm charm => $"{charm.curCharm:N0}{Kit.Say(Owned)}",
        HideLv { curLvEffect: > 0 } hidden => $"+{hidden.curLvEffect}{Kit.Say(Levels)}",
        Passive passive => string.Join('\n', passive.data.effects.Select(
            effect => Stat.MakeStatEffectString(effect.statKind, GetStatValue(effect, passive.lv)))),
        _ => "",
    };

    /// <summary>How much it would be with one more.</summary>
    internal static string GetNextValue(this Info info) => info switch
    {
        Timer timer => TimeTools.ToText(timer.leftTime + TimeSpan.FromSeconds(info.shopData.quantity), 3),
        BuyCharm charm => $"{charm.curCharm + info.shopData.quantity:N0}{Kit.Say(Owned)}",
        HideLv hidden => $"+{hidden.nextLvEffect}{Kit.Say(Levels)}",
        _ => "",
    };

    /// <summary>Each effect of a boon, as it is now and as it would be with one more.</summary>
    internal static IEnumerable<Change> GetChanges(this Info info) => info switch
    {
        Passive passive => passive.data.effects.Select(effect => new Change(
            Kit.Say(Stat.Get(effect.statKind)!.nameLangID), Tell(effect, passive.lv), passive.isMax ? "" : Tell(effect, passive.lv + 1))),
        BuyCoin souls => [TellSouls(souls.coin)],
        BuyCoinAd souls => [TellSouls(souls.coin)],
        _ => [new(Kit.Say(info.data.nameId), info.GetValue(), info.IsBuyable() ? info.GetNextValue() : "")],
    };

    internal readonly record struct Change(string Name, string Now, string Then);

    internal static void Buy(this Info info)
    {
        // The backend must first hear how much time was used up: otherwise it would find no room for more.
        if (info.shopData.buyKind == BuyKind.tasset) TAssetMan.In.Flush(sync: true);
        Logic_Network.In.RequestBuyStuff(info.data.id);
    }

    /// <summary>Refreshes what runs out while the player looks at it.</summary>
    internal static IEnumerator<Wait> EachSecond(Action refresh)
    {
        while (true)
        {
            refresh();
            yield return Wait.Seconds(1);
        }
    }

    static Change TellSouls(BigNum more)
    {
        var owned = UserDataMan.data.stageInfo.soul;
        return new(Kit.Say("Souls", "영혼"), owned.ToString("0.0"), (owned + more).ToString("0.0"));
    }

    static string Tell(Data.Effect effect, int lv) => Stat.MakeStatDataWithUnit(effect.statKind, GetStatValue(effect, lv));
}
