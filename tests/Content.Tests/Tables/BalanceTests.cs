/*
 * Fills the tables once and checks relations between them that no single table shows: prices
 * against income, presents against daily jewels, the places of hunters, growth of skills and
 * weapons, and numbers against texts. The tests share the one filled book and only read from it.
 */
using System.Numerics;
using LanternMarch.Tables;

namespace LanternMarch.Content.Tests.Tables;

/// <summary>What the balance sheet promises, measured on the tables themselves.</summary>
public sealed class BalanceTests
{
    static readonly TableBook book = TableBuilder.Fill();

    /// <summary>At the highest level too, an hour's souls pay for a level, before any bonus.</summary>
    [Fact]
    public void No_price_in_souls_is_out_of_reach()
    {
        var catches = book.Get<BringerSoul.DataSet>().data;
        var hunters = book.Get<SoulLvUpCost.DataSet>().data;
        var lanterns = book.Get<BringerLvUpCost.DataSet>().data;
        foreach (var (level, row) in catches)
            foreach (var price in new[] { hunters[level].Cost, lanterns[level].Cost })
                Assert.InRange((price / row.output).ToDouble() * row.delay, 1, 3600);
        // Without a row for every level up to the highest, the loop above would pass while leaving
        // levels unchecked.
        Assert.Equal(book.Get<SoulLvUpCost.DataSet>().MaxLv, catches.Count);
    }

    /// <summary>For a player who never sleeps, and who watches an advertisement before each present.</summary>
    [Fact]
    public void Presents_pay_less_than_a_days_jewels_in_a_day()
    {
        var rules = book.Get<Rules.DataSet>().data;
        // The position in the list gives the box name, so factor 0 belongs to "present00". Each
        // jewel entry counts with the last value of its range.
        var jewels = rules.giftPresentAdMul.Select((factor, i) => factor * book.Get<ItemBox.DataSet>().data[$"present{i:00}"].Values
            .SelectMany(list => list).OfType<ItemBox.Asset>().Where(asset => asset.id == "jewel").Sum(asset => asset.range[^1]));
        // One round of presents takes the sum of their times, and a day has 86400 s: 50 jewels in
        // rounds of 43200 s make 100 a day.
        Assert.InRange(jewels.Sum() * 86400.0 / rules.giftPresentTime.Sum(), 100, Balance.JewelsPerDay);
    }

    [Fact]
    public void Hunters_begin_far_enough_apart_to_show_every_face()
    {
        var hunters = book.Get<Actor.DataSet>().data.Values.Where(row => row.actorType == ACTOR_TYPE.HUNTER).ToList();
        foreach (var (i, one) in hunters.Index())
            foreach (var other in hunters.Skip(i + 1))
            {
                var apart = Vector2.Abs(PlaceOf(one) - PlaceOf(other));
                // Being clear along one axis is enough: (0.6, 0) passes, while (0.5, 0.5) fails
                // although it is farther in a straight line.
                Assert.True(Math.Max(apart.X, apart.Y) > 0.59f, $"{one.actorID} and {other.actorID}: {apart}");
            }

        static Vector2 PlaceOf(Actor.Data row) => new(row.rail_x + row.stand_x, row.rail_y + row.stand_y);
    }

    [Fact]
    public void Every_skill_and_weapon_gives_something_that_grows()
    {
        var stats = book.Get<Stat.DataSet>().data;
        foreach (var skill in book.Get<Skill.DataSet>().data.Values)
        {
            var stat = stats[skill.statID];
            // Grades count from 1 and the lists from 0. A skill's growth may be negative but not
            // zero, since some values could get better by falling.
            Assert.True(stat.skillStartVals[skill.grade - 1] > 0 && stat.skillAddVals[skill.grade - 1] != 0, skill.skillID);
        }
        foreach (var weapon in book.Get<Weapon.DataSet>().data.Values)
            foreach (var option in new[] { weapon.opt_01, weapon.opt_02, weapon.opt_03, weapon.opt_04, weapon.opt_own_01 })
                Assert.True(option == STAT.NONE || stats[option].weaponAddVals[weapon.grade - 1] > 0, $"{weapon.weaponID} {option}");
    }

    /// <summary>The summoning's second place is filled with the number of skeletons.</summary>
    [Fact]
    public void Active_skills_have_a_number_for_every_place_in_their_text()
    {
        var texts = book.Get<Lang.DataSet>().data;
        foreach (var (stat, numbers) in Balance.ActiveSkills)
            foreach (var text in texts[book.Get<Stat.DataSet>().data[stat].effectId])
                Assert.InRange(Skill.GetParamCount(text), 1, numbers.Length);
    }
}
