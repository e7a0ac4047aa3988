namespace LanternMarch.Content;

static partial class Balance
{
    // Jewels. A diligent day without a purchase earns about this many; prices are thought of in days.
    public const int JewelsPerDay = 300;

    public const int TeamNameFee = 300, EssenceRefundFee = 500, DungeonRelayFee = 50;

    /// <summary>A double rebirth costs this for every begun hundred stages, up to the thousandth.</summary>
    public const int DoubleRebirthFee = 100, DoubleRebirthTerm = 100, DoubleRebirthLastStage = 1000;
}
