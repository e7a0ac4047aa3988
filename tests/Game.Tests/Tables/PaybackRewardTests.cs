/*
 * Tests which payback reward a payment has reached and how much is missing to the next, with
 * points passed to the constructor instead of a filled table.
 */
using LanternMarch.Tables;

namespace LanternMarch.Tests;

public class PaybackRewardTests
{
    [Theory]
    [InlineData(99, -1, 1)]
    [InlineData(100, 0, 200)]
    [InlineData(299, 0, 1)]
    [InlineData(300, 1, 200)]
    [InlineData(500, 2, 0)]
    [InlineData(501, 2, 0)]
    public void A_sum_counts_until_the_next_one_does(int payment, int index, int left)
    {
        var rewards = new PaybackReward(new() { point = 100 }, new() { point = 300 }, new() { point = 500 });
        Assert.Equal((index, left), (rewards.FindDataIndex(payment), rewards.GetLeftNextReward(payment)));
        // 50 lies below the first point, so any reached index means a reward.
        Assert.Equal(index >= 0, rewards.IsRewardPossible(50, payment));
    }
}
