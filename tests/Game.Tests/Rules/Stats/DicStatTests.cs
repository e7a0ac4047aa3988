/*
 * Tests DicStat, the table of stats, and the ready-made lists of stats it is generated from. The
 * sizes are fixed numbers, so adding a stat to a list means changing its count here.
 */
using LanternMarch.Tables;

namespace LanternMarch.Tests;

public class DicStatTests
{
    [Fact]
    public void What_was_never_written_stands_at_0_and_sums_add_up()
    {
        var stats = new DicStat();
        Assert.Equal(0, stats[STAT.GANJI].ToDouble());
        // Reading through the indexer has added GANJI with 0, while ContainsKey adds nothing.
        Assert.Equal((1, true, false), (stats.Count, stats.ContainsKey(STAT.GANJI), stats.ContainsKey(STAT.ATK)));

        stats.AddVal(STAT.ATK, 2);
        // AddVal returns the new sum, not the amount added.
        Assert.Equal(5, stats.AddVal(STAT.ATK, 3).ToDouble());
        stats.Clear();
        Assert.Equal((0, 0), (stats.Count, stats.Get(STAT.ATK).ToDouble()));
    }

    [Fact]
    public void The_sets_of_stats_hold_each_stat_once()
    {
        Assert.Equal(12, DicStat.Generate(Stat.GetBaseStats()).Count);
        Assert.Equal(18, DicStat.Generate(Stat.GetPersonalStats()).Count);
        Assert.Equal(43, DicStat.Generate(Stat.GetTeamStats()).Count);
        Assert.Equal(13, DicStat.Generate(Stat.GetPVPTeamStats()).Count);
        Assert.False(DicStat.Generate(Stat.GetTeamStats()).ContainsKey(STAT.MORE_SOUL));
    }
}
