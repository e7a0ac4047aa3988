/*
 * Checks the random helpers by drawing many times and looking at the set or the share of results.
 * Drawn collects the distinct values of a thousand draws, which suits small ranges; the tests of
 * percentages and weights count ten thousand draws against a tolerance. The last two check that
 * one seed governs each kind of draw tried and that picking allocates nothing.
 */
namespace LanternMarch.Game.Tests.Core;

public class RandsTests : TestWorld
{
    /// <summary>What comes up in a thousand draws, in order, each once.</summary>
    private static IEnumerable<T> Drawn<T>(Func<T> draw) => Enumerable.Range(0, 1000).Select(_ => draw()).Distinct().Order();

    [Fact]
    public void Draws_all_of_its_range_and_nothing_else()
    {
        // Range includes its upper end, RangeEx does not.
        Assert.Equal([1, 2, 3], Drawn(() => Rands.Range(1, 3)));
        Assert.Equal([1, 2], Drawn(() => Rands.RangeEx(1, 3)));
        // An upper end of int.MaxValue must work, although adding 1 to it to get an exclusive
        // bound would overflow.
        Assert.Equal([int.MaxValue - 1, int.MaxValue], Drawn(() => Rands.Range(int.MaxValue - 1, int.MaxValue)));
        Assert.Equal([3], Drawn(() => Rands.Range(3, 3)));
        Assert.Equal(["a", "b"], Drawn(() => Rands.PickOne(["a", "b"])));
        Assert.Equal(Enum.GetValues<DayOfWeek>(), Drawn(PrimTools.RandomEnum<DayOfWeek>));
    }

    [Theory]
    [InlineData(0, 0, 0)]
    [InlineData(35, 3300, 3700)]
    [InlineData(100, 10_000, 10_000)]
    public void Succeeds_as_often_as_the_percentage_says(int percent, int atLeast, int atMost)
    {
        // For 35 percent, 3500 hits are expected with a standard deviation of about 48, so 200
        // either way is about four deviations. At 0 and 100 no miss is allowed.
        Assert.InRange(Enumerable.Range(0, 10_000).Count(_ => Rands.Percent(percent)), atLeast, atMost);
        Assert.InRange(Enumerable.Range(0, 10_000).Count(_ => Rands.PercentF(percent)), atLeast, atMost);
    }

    [Fact]
    public void Weights_decide_what_is_picked()
    {
        int[] rates = [10, 0, 30, 60];
        var counts = new int[4];
        for (var i = 0; i < 10_000; i++)
            counts[Rands.WeightedRandomIdx(rates)]++;
        // The rates sum to 100, so a count turns into a percentage rounded to tens: 2960 / 1000
        // rounds to 3 and gives 30.
        Assert.Equal(rates, counts.Select(count => (int)Math.Round(count / 1000.0) * 10));

        Assert.Equal([1], Drawn(() => Rands.WeightedRandomIdx([0, 5, 0])));
        // A single positive weight is taken at index 0, while no weights or none above zero give
        // -1, which the item version turns into null.
        Assert.Equal((0, -1, -1), (Rands.WeightedRandomIdx([1]), Rands.WeightedRandomIdx([]), Rands.WeightedRandomIdx([0, 0])));
        Assert.Null(Rands.WeightedRandomItem(["a"], [0]));
    }

    [Fact]
    public void Thresholds_decide_what_is_picked()
    {
        var items = new SortedList<int, string> { [0] = "rare", [10] = "some", [99] = "most" };
        // The keys act as inclusive upper bounds for a roll from 0 to 99: 0 alone is "rare" (1
        // percent), 1 to 10 "some" (10 percent), and the rest "most".
        var counts = Enumerable.Range(0, 10_000).Select(_ => Rands.Weighted(items)!).CountBy(item => item).ToDictionary();
        Assert.InRange(counts["rare"], 50, 150);
        Assert.InRange(counts["some"], 900, 1100);
        Assert.Null(Rands.Weighted(new SortedList<int, string>()));
    }

    [Fact]
    public void Unique_draws_never_repeat_unless_they_must()
    {
        var last = 2;
        // Resetting last before each draw keeps 2 as the value to avoid, so it must never come up.
        Assert.Equal([1, 3], Drawn(() => { last = 2; return Rands.UniqueRange(1, 3, ref last); }));
        // RangeEx from 5 to 6 holds just the 5, so it has to repeat.
        Assert.Equal((5, 5), (Rands.UniqueRangeEx(5, 6, ref last), Rands.UniqueRangeEx(5, 6, ref last)));
    }

    [Fact]
    public void A_seed_repeats_every_kind_of_draw()
    {
        int[] numbers = [.. Enumerable.Range(0, 1000)];
        (int, int, int, DayOfWeek) Draw()
        {
            Rands.SetSeed(7);
            // The extension method and the enum helper must draw from the same seeded source as
            // Rands, or the two tuples would differ.
            return (Rands.Range(0, 1000), numbers.GetRandomValue(), Rands.WeightedRandomIdx(numbers), PrimTools.RandomEnum<DayOfWeek>());
        }
        Assert.Equal(Draw(), Draw());
    }

    [Fact]
    public void Picks_from_lists_and_arrays_allocate_nothing()
    {
        List<string> list = ["a", "b"];
        int[] array = [1, 2, 3];
        void Pick()
        {
            list.GetRandomValue();
            array.GetRandomValue();
            Rands.PickOne(array);
            Rands.WeightedRandomItem(list, array);
        }
        // Runs once unmeasured, so that first-call costs are not counted.
        Pick();
        Assert.Equal(0, Allocated.By(Pick));
    }
}
