namespace LanternMarch.Tables;

/// <summary>A present for having spent this much. The game loads no such table: the thresholds stand in <see cref="Rules"/>.</summary>
public sealed class PaybackReward
{
    public int point;
    public string spriteName = "";
    public string rewardId = "";
}
