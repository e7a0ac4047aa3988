namespace LanternMarch;

/// <summary>The sections of the shop.</summary>
public enum ShopKind { special = 0, hunter = 1, passive = 2, coin = 3, jewel = 4, alive = 5, helldom = 6 }

/// <summary>What a product gives.</summary>
public enum BuyKind { itemBox = 0, tasset = 1, bigset = 2, asset = 3, passive = 4, userBuff = 5, soul = 6 }

public static partial class Ads
{
    /// <summary>What the player gets for watching an ad.</summary>
    public enum Kind { speed = 0, soulCoin = 1, present = 2 }
}

/// <summary>What a product is paid with.</summary>
public enum PayKind { jewel = 0, cash = 1, ad = 2, hellCoin = 3, teamCoin = 4, skullCoin = 5 }
