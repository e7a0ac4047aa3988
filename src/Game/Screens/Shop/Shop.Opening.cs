namespace LanternMarch.UIData;

public sealed partial class Shop
{
    /// <summary>The shop's tabs.</summary>
    public enum ShopKind { helldom = 0, special = 1, hunter = 2, passive = 3, jewel = 4, coin = 5 }

    /// <summary>What the shop is opened with: a tab and, for that of the hunters, whom to show.</summary>
    public sealed record OpenData(ShopKind openType, string? hunterID = null);
}
