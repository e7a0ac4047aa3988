/*
 * Tests the tables behind tickets, bosses, leagues and ranking rewards. Ticket times are computed
 * from a fixed now, one second before 15:00 UTC, so that one more second crosses the daily reset.
 * The other tests fill their tables first, ask by level, rank or place, and read the log where no
 * row fits.
 */
using LanternMarch.Tables;

namespace LanternMarch.Tests;

public class PlayTests : TableTest
{
    static readonly long now = ConvertJsTime.ToJsTime(new DateTime(2026, 3, 4, 14, 59, 59, DateTimeKind.Utc));

    /// <summary>
    /// elapsed is in milliseconds and left in seconds, with a cycle of 30 minutes, or 1800 seconds.
    /// After 1801 seconds one second of the second cycle is gone, leaving 1799. A last charge at
    /// now or later gives 0, while one whole elapsed cycle gives 1800.
    /// </summary>
    [Theory]
    [InlineData(0, 0)]
    [InlineData(-5000, 0)]
    [InlineData(1000, 1799)]
    [InlineData(1_800_000, 1800)]
    [InlineData(1_801_000, 1799)]
    public void A_ticket_recharges_from_the_last_charge_on(long elapsed, long left) =>
        Assert.Equal(left, new Tickets.Data { incCycle = 30 }.GetRemainedSec(now, now - elapsed));

    [Fact]
    public void A_ticket_resets_at_its_hour_and_more_of_them_cost_more()
    {
        var daily = new Tickets.Data { resetTime = 15, incAmount = 3, incMax = 9, buyPriceA = 10, buyPriceInc = 5, buyPriceMax = 25 };
        // At now one second is left. A second later the reset has come and a full day lies ahead.
        Assert.Equal((1, 86400), (daily.GetRemainedSec(now, 0), daily.GetRemainedSec(now + 1000, 0)));
        // Two were bought before, so the next three cost 20, 25 and 25, because buyPriceMax caps
        // the last at 25 instead of 30: 70 together.
        Assert.Equal((70, 0, 3), (daily.CalcBuyPrice(2, 3), daily.CalcBuyPrice(2, 0), daily.GetMaxRefillCntForUI()));
    }

    [Fact]
    public void A_boss_is_called_by_its_hell_and_type()
    {
        Fill<Lang>(new Lang.DataSet { data = { [7] = ["Ember Judge", ""] } });
        Fill<Actor>(new Actor.DataSet { data = { ["433"] = new() { nameLangID = 7 } } });
        // With rates 0 and 1 the draw of the additional box can only give b.
        Fill<Dun>(new Dun.DataSet { data = [new() { lv = 1, bossType = ENEMY_BATTLE_TYPE.nR, boxIDs = ["a", "b"], boxRates = [0, 1] }] });

        Assert.Equal(("Ember Judge", "b"), (Dun.GetBossName("hwatang", 1), Dun.GetAdditionalBox(1)));
        Assert.Null(Dun.GetBossName("heaven", 1));
        Assert.Null(Dun.GetBossName("hwatang", 2));
        Assert.Equal(["Error: BossName Error heaven 1", "Error: [Table] LV error : 2"], TakeLog());
    }

    [Fact]
    public void A_rank_belongs_to_the_first_league_that_holds_it()
    {
        Fill<Lang>(new Lang.DataSet { data = { [1] = ["Wick", ""], [2] = ["Flame", ""] } });
        Fill<PvpLeagueInfo>(new PvpLeagueInfo.DataSet
        {
            data =
            {
                ["wick"] = new() { id = "wick", nameLangID = 1, teamRankMin = 2, teamRankMax = 10 },
                ["flame3"] = new() { id = "flame3", nameLangID = 2, leagueIndex = 3, teamRankMin = 10, teamRankMax = 20 },
            },
        });

        // Rank 10 fits both rows, and the earlier one wins.
        Assert.Equal(["wick", "wick", "flame3"], new[] { 2, 10, 20 }.Select(PvpLeagueInfo.GetLeagueID));
        Assert.Equal(("Wick", "Flame 3"), (PvpLeagueInfo.GetLeagueName(2), PvpLeagueInfo.GetLeagueName("flame3")));
        Assert.Null(PvpLeagueInfo.GetLeagueName(1));
        Assert.Equal(["Error: 팀랭크가 리그 범위내에 포함되지 않습니다 1"], TakeLog());
    }

    [Fact]
    public void A_place_in_the_ranking_brings_its_bands_reward()
    {
        Fill<PvpReward>(new PvpReward.DataSet
        {
            data =
            {
                ["wick"] =
                [
                    new() { rankMin = 1, rankMax = 1, jewel = 9 },
                    new() { rankMin = 2, rankMax = 9, itemBox_1 = "x", boxCnt_1 = 2 },
                ],
            },
        });

        var bag = new RewardBox();
        PvpReward.MakeUnpackedBox(bag, "wick", 9);
        // The row for place 9 gives no jewel, yet assets has one entry, with the value 0.
        Assert.Equal((2, 1, 1, 0), (bag.boxes["x"], bag.bigsets.Count, bag.assets.Count, bag.assets["jewel"]));

        bag.Clear();
        PvpReward.MakeUnpackedBox(bag, "wick", 10);
        Assert.False(bag.HasContent());
        Assert.Equal(["Error: [Table] No reward for place 10 of league wick"], TakeLog());
    }
}
