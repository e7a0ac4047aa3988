using LanternMarch.Tables;

namespace LanternMarch.UIData;

/// <summary>What a buy button says: a price or, while the player can't buy, why.</summary>
public sealed record Offer(string priceStr, Sprite? priceIcon = null)
{
    /// <summary>"From rank 3", "Sold out". Empty if nothing is in the way.</summary>
    public string obstacle { get; init; } = "";

    /// <summary>When there is more of what is sold out; null if never.</summary>
    public DateTime? returns { get; init; }

    public bool canPay { get; init; } = true;

    public bool isOpen => obstacle == "" && canPay;

    /// <summary>A price in one of the game's currencies, by its id.</summary>
    public static Offer In(string currency, int price, BigNum owned) =>
        new(StringTools.ToStringComma(price), Assets.GetSprite(currency)) { canPay = owned >= price };
}
