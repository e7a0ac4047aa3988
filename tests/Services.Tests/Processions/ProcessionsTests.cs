/*
 * Checks the invented processions over long spans of time and many seeds. Processions.At gives
 * those that exist at a time, and Procession.At gives the standing of one of them then. The tests
 * compare standings of the same number at growing times, and check names and equipment against the
 * rules and tables that hold for players.
 */
using LanternMarch.Tables;

namespace LanternMarch.Services.Tests;

public sealed class ProcessionsTests : TestWorld
{
    static readonly long start = ConvertJsTime.ToJsTime(new DateTime(2026, 3, 4, 5, 6, 7, DateTimeKind.Utc));

    /// <summary>
    /// Runs before each test, as xUnit makes a new instance for each. The tables and languages that
    /// the tests read need a started game.
    /// </summary>
    public ProcessionsTests() => GameStart.Run();

    /// <summary>
    /// Days may be fractions: 0.5 adds half of ONE_DAY_MIL. The cast drops what is less than a
    /// millisecond.
    /// </summary>
    static long After(double days) => start + (long)(days * TimeTools.ONE_DAY_MIL);

    [Fact]
    public void Progress_goes_on_for_a_year_and_never_back()
    {
        for (var seed = 1; seed <= 20; seed++)
        {
            var processions = new Processions(seed, start);
            var before = new Dictionary<int, Standing>();
            // Steps of a tenth of a day show the first three days closely. Steps of 9.7 days then
            // cover the year and, not being whole, fall on changing times of day.
            for (var day = 0.0; day <= 365; day += day < 3 ? 0.1 : 9.7)
                foreach (var procession in processions.At(After(day)))
                {
                    var standing = procession.At(After(day));
                    Assert.InRange(standing.LastSeen, procession.FirstDay, standing.Now);
                    // A procession seen for the first time has nothing to compare with. From then
                    // on its best stage, rebirths and last visit may stand still but not fall.
                    if (before.TryGetValue(procession.Number, out var was))
                        Assert.True(was.BestStage <= standing.BestStage && was.Rebirths <= standing.Rebirths && was.LastSeen <= standing.LastSeen,
                            $"Seed {seed}, day {day}: number {procession.Number} falls back.");
                    before[procession.Number] = standing;
                }
        }
    }

    [Theory]
    [InlineData(SystemLanguage.English), InlineData(SystemLanguage.Korean)]
    public void Names_are_unique_and_such_as_players_may_choose(SystemLanguage language)
    {
        Lang.Choose(language);
        string[] names = [.. new Processions(7, start).At(After(20 * 365)).ToArray().Select(procession => procession.Name)];
        // After twenty years there must be as many different names as MostNames allows. Case is
        // ignored, so two names that differ only in capitals would count as one and fail here.
        Assert.Equal(Procession.MostNames, names.Distinct(StringComparer.OrdinalIgnoreCase).Count());
        Assert.Equal([], names.Where(name => !TeamNames.IsAllowed(name) || name.Any(char.IsWhiteSpace)));
    }

    [Fact]
    public void Each_has_hunters_weapons_and_an_emblem_that_a_player_could_have()
    {
        foreach (var procession in new Processions(3, start).At(start))
        {
            var standing = procession.At(start);
            Assert.InRange(standing.Hunters.Count, 1, 6);
            Assert.Distinct(standing.Hunters.Select(hunter => hunter.Id));
            Assert.All(standing.Hunters, hunter => Assert.NotNull(Weapon.Get(hunter.Weapon)));
            Assert.NotNull(Emblem.Get(standing.Emblem));
            // The best stage in the present hell is one of those behind the overall best, so it
            // can't exceed it.
            Assert.InRange(standing.BestStageIn(standing.Hell), 1, standing.BestStage);
        }
    }
}
