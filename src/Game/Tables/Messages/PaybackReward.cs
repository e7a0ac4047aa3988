namespace LanternMarch.Tables;

/// <summary>
/// Presents for having spent so much, the smallest sum first. The game loads no such table: its thresholds stand in
/// <see cref="Rules"/>.
/// </summary>
public sealed class PaybackReward(params PaybackReward.Data[] data)
{
    public sealed class Data
    {
        /// <summary>The sum from which on it counts, until the next one does.</summary>
        public int point;

        public string spriteName = "";
        public string rewardId = "";
    }

    public int GetMinPayment() => data[0].point;
    public int GetMaxPayment() => data[^1].point;

    /// <summary>-1 below the first sum.</summary>
    public int FindDataIndex(int payment) => Array.FindLastIndex(data, row => row.point <= payment);

    /// <summary>Null below the first sum.</summary>
    public Data? Get(int payment) => FindDataIndex(payment) is >= 0 and var index ? data[index] : null;

    public Data GetDataWithIndex(int index) => data[index];

    /// <summary>Whether a new threshold is reached between two sums.</summary>
    public bool IsRewardPossible(int beforePoint, int afterPoint) => FindDataIndex(beforePoint) < FindDataIndex(afterPoint);

    /// <summary>How much is missing to the next threshold; 0 after the last one.</summary>
    public int GetLeftNextReward(int payment) =>
        payment >= GetMaxPayment() ? 0 : data[FindDataIndex(payment) + 1].point - payment;

    public Sprite? GetIcon(int index) => DynamicResourceManager.GetEventSprite(data[index].spriteName);
    public Sprite? GetIconWithPayment(int payment) => Get(payment) is { } row ? DynamicResourceManager.GetEventSprite(row.spriteName) : null;
}
