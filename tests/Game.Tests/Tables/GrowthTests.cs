/*
 * Tests values that depend on a level: altar stats, skill essence costs and soul level-up prices.
 * Rows go in through Fill, and the expected numbers follow from them. Requests outside a cost
 * table return zero and log an error, which the tests read through TakeLog.
 */
using LanternMarch.Tables;

namespace LanternMarch.Tests;

public class GrowthTests : TableTest
{
    [Fact]
    public void An_altar_grows_with_every_level_or_every_ten()
    {
        Fill<Altar>(new Altar.DataSet
        {
            data = { ["sum"] = new() { startVal = 1, addVal = 1 }, ["steps"] = new() { startVal = 5, addVal = 2, addTerm = 1 } },
        });

        // In the first row each level adds one more than the last: 1, 1+2, 1+2+3. The second, with
        // addTerm set, adds 2 on passing a ten, at levels 11 and 21.
        Assert.Equal([1, 3, 6], new[] { 1, 2, 3 }.Select(lv => Altar.GetStatValue("sum", lv)));
        Assert.Equal([5, 5, 7, 7, 9], new[] { 1, 10, 11, 20, 21 }.Select(lv => Altar.GetStatValue("steps", lv)));
        Assert.Contains(Altar.GetRandomSacrifice(), new[] { "sum", "steps" });
    }

    [Fact]
    public void Essence_is_summed_up_to_the_level_and_ends_with_the_table()
    {
        Fill<EssenceCost>(new EssenceCost.DataSet
        {
            data = [new() { skillGrade = [1, 2, 3, 4, 5, 6, 7] }, new() { skillGrade = [10, 20, 30, 40, 50, 60, 70] }],
        });

        // Grade 3 is the third number of each row, so level 2 totals 3 + 30 = 33.
        Assert.Equal([0, 3, 33], new[] { 0, 1, 2 }.Select(lv => EssenceCost.GetSkillTotalCost(lv, 3).ToDouble()));
        Assert.Equal((false, true), (EssenceCost.IsMaxSkillLv(1), EssenceCost.IsMaxSkillLv(2)));
        Assert.Empty(TakeLog());

        // The total logs grade 8 once, although two levels would be summed.
        Assert.Equal(BigNum.zero, EssenceCost.GetSkillTotalCost(2, 8));
        Assert.Equal(BigNum.zero, EssenceCost.GetSkillCost(0, 8));
        Assert.Equal(BigNum.zero, EssenceCost.GetSkillCost(2, 1));
        Assert.Equal(["Error: [Table] Grade Error 8", "Error: [Table] Grade Error 8", "Error: [Table] No data for level : 2"], TakeLog());
    }

    [Fact]
    public void A_level_without_a_price_is_logged_and_costs_nothing()
    {
        Fill<SoulLvUpCost>(new SoulLvUpCost.DataSet { data = { [1] = new() { level = 1, Cost = 2500 } }, MaxLv = 1 });

        Assert.Equal(2500, SoulLvUpCost.GetLvUpCost(1));
        Assert.Equal(0, Allocated.By(() => SoulLvUpCost.GetLvUpCost(1)));

        Assert.Equal(BigNum.zero, SoulLvUpCost.GetLvUpCost(2));
        Assert.Equal(["Error: [Table] Key Not Found 2"], TakeLog());
    }
}
