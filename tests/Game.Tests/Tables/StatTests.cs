/*
 * Checks how Stat turns its rows into values and texts, and how UIStat lists the rows of a panel.
 * The constructor fills Rules, Lang and Stat, because a weapon's value also needs cwLvEffect and a
 * text needs its name and unit. Skills, weapons and the bringer each have their own start and add
 * arrays, so the numbers differ to show which pair was read. Only the panel test fills UIStat.
 */
using LanternMarch.Tables;

namespace LanternMarch.Tests;

public class StatTests : TableTest
{
    public StatTests()
    {
        Fill<Rules>(new Rules.DataSet { data = new() { cwLvEffect = 10 } });
        Fill<Lang>(new Lang.DataSet { data = { [1] = ["Attack", ""], [2] = ["%", ""] } });
        Fill<Stat>(new Stat.DataSet
        {
            data =
            {
                [STAT.ATK] = new()
                {
                    statID = STAT.ATK, nameLangID = 1, unitLangID = 2,
                    skillStartVals = [1, 2.5f], skillAddVals = [0, 0.5f],
                    skillBringerStartVals = [1, 7], skillBringerAddVals = [0, 1],
                    weaponStartVals = [10], weaponAddVals = [2],
                },
                [STAT.DEF] = new() { nameLangID = 1 },
            },
        });
    }

    /// <summary>
    /// Grade 2 takes the second position: 2.5 + 4 * 0.5 = 4.5 at level 5. The bringer has arrays of
    /// his own, 7 + 4 * 1 = 11. Level 0 means not learned and gives 0, not the start value.
    /// </summary>
    [Theory]
    [InlineData("ronin", STAT.ATK, 1, 2.5)]
    [InlineData("ronin", STAT.ATK, 5, 4.5)]
    [InlineData("bringer", STAT.ATK, 5, 11)]
    [InlineData("ronin", STAT.ATK, 0, 0)]
    [InlineData("ronin", STAT.NONE, 5, 0)]
    public void A_skills_value_grows_with_its_level(string hunter, STAT stat, int level, double value) =>
        Assert.Equal(value, Stat.GetHunterSkillStat(hunter, stat, 2, level));

    [Fact]
    public void A_weapons_value_counts_each_time_it_was_transcended_as_several_levels()
    {
        Assert.Equal(10, Stat.GetHunterWeaponStat(STAT.ATK, 1, 1, 0).ToDouble());
        // Two transcendences count as 2 * cwLvEffect = 20 levels, on top of the 2 gained since
        // level 1: 22 steps of 2.
        Assert.Equal(10 + 2 * 22, Stat.GetHunterWeaponStat(STAT.ATK, 1, 3, 2).ToDouble());
        Assert.Equal(0, Stat.GetHunterWeaponStat(STAT.NONE, 1, 3, 2).ToDouble());

        var sum = new DicStat();
        Stat.AccumulateWeaponStat(sum, STAT.ATK, 1, 1, 0);
        Stat.AccumulateSklllStat(sum, "ronin", STAT.ATK, 2, 5);
        // The weapon's 10 and the skill's 4.5 land under one key, which needn't exist beforehand.
        Assert.Equal(14.5, sum[STAT.ATK].ToDouble());
    }

    [Fact]
    public void Values_are_shown_with_their_names_and_units()
    {
        Assert.Equal("Attack + 1.5a%", Stat.MakeStatEffectString(STAT.ATK, 1500));
        // DEF has no unitLangID, so the text ends without a unit.
        Assert.Equal("Attack + 1.5a", Stat.MakeStatEffectString(STAT.DEF, 1500));
        Assert.Equal("1.5a%", Stat.MakeStatDataWithUnit(STAT.ATK, 1500));

        // A missing row is logged and gives null, unlike STAT.NONE above, which simply counts as
        // 0.
        Assert.Null(Stat.Get(STAT.GANJI));
        Assert.Equal(["Error: [Table] Key Not Found GANJI"], TakeLog());
    }

    [Fact]
    public void A_panel_lists_its_stats_in_the_tables_order()
    {
        Fill<UIStat>(new UIStat.DataSet
        {
            data =
            {
                ["b"] = new() { id = "b", typeID = UISTAT.PortraitStat, statID = STAT.DEF },
                ["x"] = new() { id = "x", typeID = UISTAT.PlayInfo, statID = STAT.HP },
                ["a"] = new() { id = "a", typeID = UISTAT.PortraitStat, statID = STAT.ATK, unitLangID = 2 },
                ["c"] = new() { id = "c", typeID = UISTAT.PortraitStat, statID = STAT.DEF },
            },
        });

        Assert.Equal(["b", "a", "c"], UIStat.GetDatasWithType(UISTAT.PortraitStat).Select(row => row.id));
        // Rows b and c share DEF, which is listed once, at its first place.
        Assert.Equal([STAT.DEF, STAT.ATK], UIStat.GetOptionsWithType(UISTAT.PortraitStat).ToArray());
        Assert.Empty(UIStat.GetDatasWithType(UISTAT.TeamBonus));
        // Row a names text 2 as its unit, b names none.
        Assert.Equal(["2.0a%", "2.0a"], new[] { "a", "b" }.Select(id => UIStat.MakeStatDataWithUnit(2000, id)));
    }
}
