/*
 * Checks how TimeTools writes durations, with the unit letters for days and seconds taken from
 * Lang.
 */
using LanternMarch.Tables;

namespace LanternMarch.Tests;

public class TimeTextTests : TableTest
{
    /// <summary>
    /// Each text holds English first and Korean second.
    /// </summary>
    public TimeTextTests() => Fill<Lang>(new Lang.DataSet { data = { [21190] = ["d", "일"], [21120] = ["s", "초"] } });

    /// <summary>
    /// minimumUnit sets the smallest form that may be used: 2 forces minutes, 3 hours, 4 days.
    /// Overflow is carried, so 23:59:60 becomes 1d 00:00:00.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 7, 0, "7s")]
    [InlineData(0, 0, 7, 1, "7s")]
    [InlineData(0, 0, 7, 2, "00:07")]
    [InlineData(0, 0, 7, 3, "00:00:07")]
    [InlineData(0, 0, 7, 4, "0d 00:00:07")]
    [InlineData(0, 0, 90, 0, "01:30")]
    [InlineData(3, 4, 5, 0, "03:04:05")]
    [InlineData(23, 59, 60, 0, "1d 00:00:00")]
    [InlineData(49, 0, 0, 0, "2d 01:00:00")]
    public void Shows_the_time_left(int hour, int min, int sec, int minimumUnit, string text) =>
        Assert.Equal(text, TimeTools.MakeTimeText(hour, min, sec, minimumUnit));

    [Fact]
    public void Counts_in_the_players_language()
    {
        // The language belongs to the World, so a second one switches it until it is disposed.
        using var korean = new World { Language = SystemLanguage.Korean };
        Assert.Equal(("7초", "2일 01:00:00"), (TimeTools.MakeTimeText(0, 0, 7, 0), TimeTools.MakeTimeText(49, 0, 0, 0)));
    }

    [Fact]
    public void Shows_clocks_and_stopwatches()
    {
        // Here hours aren't turned into days: 60 seconds make 65 minutes, and those make 30:05.
        Assert.Equal("30:05:00", TimeTools.MakeTimeTextAll(29, 64, 60));
        // Hundredths are cut off, not rounded to 12.06, and negative times show as zero.
        Assert.Equal(("12.05", "0.00"), (TimeTools.MakeTimeText(12.0599f), TimeTools.MakeTimeText(-0.3f)));
    }
}
