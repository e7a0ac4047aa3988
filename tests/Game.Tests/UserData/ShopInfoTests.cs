/*
 * Checks how purchases are counted per day, week, hour or lifetime, and how long a count still
 * holds. At moves the test clock to a time and returns that time in milliseconds, so the order of
 * its calls decides what the methods that read the clock see. Days turn at 15:00, and weeks on
 * Sunday at 15:00.
 */
namespace LanternMarch.Tests;

public class ShopInfoTests : RecordTest
{
    // 2026-03-04 is a Wednesday. The second time is the last at which the purchase counts.
    [Theory]
    [InlineData("day", "2026-03-04 14:00", "2026-03-04 14:59:59.999")]
    [InlineData("day", "2026-03-04 15:00", "2026-03-05 14:59:59.999")]
    [InlineData("week", "2026-03-04 10:00", "2026-03-08 14:59:59.999")]
    [InlineData("week", "2026-03-08 14:59", "2026-03-08 14:59:59.999")]
    [InlineData("week", "2026-03-08 15:00", "2026-03-15 14:59:59.999")]
    [InlineData("ts", "2026-03-04 10:00", "2026-03-04 10:59:59.999")]
    public void A_purchase_counts_until_its_period_ends(string product, string bought, string last)
    {
        Record.shopInfo.RecordBought(product, At(bought));
        // From 14:00 to 14:59:59.999 is 3599999 ms, which whole division cuts to 3599 s, while the
        // period ends a millisecond later, at 3600 s. The range below takes both.
        var left = (At(last) - At(bought)) / 1000;
        At(bought);
        Assert.InRange(Record.shopInfo.GetRemainedTime(product), left, left + 1);

        At(last);
        Assert.Equal(1, Record.shopInfo.GetBoughtCount(product));
        // One millisecond on, the clock stands at the first moment of the next period.
        World.Step(0.001f);
        Assert.Equal((0, 0), (Record.shopInfo.GetBoughtCount(product), Record.shopInfo.GetRemainedTime(product)));
    }

    [Fact]
    public void The_first_purchase_of_a_new_period_counts()
    {
        Record.shopInfo.RecordBought("day", At("2026-03-04 12:00"));
        Record.shopInfo.RecordBought("day", At("2026-03-06 12:00"));
        Assert.Equal(1, Record.shopInfo.GetBoughtCount("day"));
    }

    [Theory]
    [InlineData("day")]
    [InlineData("week")]
    public void What_a_late_reply_tells_of_the_last_period_does_not_count_in_the_new_one(string product)
    {
        // 8 March is a Sunday, so 15:00 ends the day and the week at once, and the same times
        // serve both products.
        Record.shopInfo.RecordBought(product, At("2026-03-08 12:00"));
        Assert.Equal(0, Record.shopInfo.GetBoughtCount(product, At("2026-03-08 15:00")));
        // This purchase bears a time before the period that the read above began, so it is dropped
        // and doesn't turn the period back.
        Record.shopInfo.RecordBought(product, At("2026-03-08 14:59:59"));
        Assert.Equal(0, Record.shopInfo.GetBoughtCount(product, At("2026-03-08 15:00:01")));
        Record.shopInfo.RecordBought(product, At("2026-03-08 15:00:01"));
        Assert.Equal(1, Record.shopInfo.GetBoughtCount(product));
    }

    [Theory]
    [InlineData("day", "2026-03-06 15:00")]
    [InlineData("week", "2026-03-01 15:00")]
    public void Two_owners_who_look_at_other_times_store_the_same(string product, string start)
    {
        var other = MakeRecord().shopInfo;
        foreach (var (info, moment) in new[] { (Record.shopInfo, "2026-03-06 15:00"), (other, "2026-03-07 14:59:59.999") })
        {
            info.RecordBought(product, At("2026-02-02 12:00"));
            Assert.Equal(0, info.GetBoughtCount(product, At(moment)));
            // Just one of the two is set and the other stays 0, so the sum is the start that was
            // stored: for a day 6 March 15:00, whether it is read in its first or its last
            // millisecond.
            Assert.Equal(At(start), info.tsDay + info.tsWeek);
        }
    }

    [Fact]
    public void Lifetime_counts_stay_and_only_cash_is_summed()
    {
        for (var i = 0; i < 2; i++)
        {
            Record.shopInfo.RecordBought("count", At("2026-03-04 12:00"));
            Record.shopInfo.RecordBought("NONE", At("2026-03-04 12:00"));
            Record.shopInfo.RecordTotalPay(PayKind.cash, 500);
            Record.shopInfo.RecordTotalPay(PayKind.jewel, 500);
        }
        At("2027-03-04 12:00");
        Assert.Equal((2, 0), (Record.shopInfo.GetBoughtCount("count"), Record.shopInfo.GetBoughtCount("NONE")));
        Assert.Equal((1000, 0), (Record.shopInfo.GetTotalPay(PayKind.cash), Record.shopInfo.GetTotalPay(PayKind.jewel)));
    }
}
