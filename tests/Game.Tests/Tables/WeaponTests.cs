/*
 * Checks the ladder of weapons, the choice among a hunter's own, and the prices for improving
 * them. The constructor fills Weapon with complete ladders for two hunters, so that lookups have
 * somebody else's rows to avoid. The price tables are filled only by the test that needs them.
 */
using LanternMarch.Tables;

namespace LanternMarch.Tests;

public class WeaponTests : TableTest
{
    public WeaponTests() => Fill<Weapon>(Ladders("darkKnight", "witch"));

    /// <summary>All weapons of these hunters.</summary>
    internal static Weapon.DataSet Ladders(params string[] hunters)
    {
        var rows = new Weapon.DataSet();
        // Rows are added hunter by hunter and from the lowest rung up. Four rungs make a grade:
        // rung 5 gives grade 5 / 4 + 1 = 2 and gradeIndex 5 % 4 = 1.
        foreach (var hunter in hunters)
            for (var rung = 0; rung < Weapon.MAX_TYPE_INDEX; rung++)
            {
                var id = UserData.Weapons.ComposeWeaponId(hunter, rung / 4 + 1, rung % 4);
                rows.data.Add(id, new() { weaponID = id, hunter = hunter, grade = rung / 4 + 1, gradeIndex = rung % 4 });
            }
        return rows;
    }

    /// <summary>
    /// A step past gradeIndex 3 leads into the next grade. Both ends give null, so the ladder never
    /// runs on into another hunter's.
    /// </summary>
    [Theory]
    [InlineData("DK0100", null, "DK0101")]
    [InlineData("DK0103", "DK0102", "DK0200")]
    [InlineData("DK0200", "DK0103", "DK0201")]
    [InlineData("DK0603", "DK0602", null)]
    public void Weapons_form_a_ladder(string weapon, string? below, string? above) =>
        Assert.Equal((below, above), (Weapon.GetPreTypeIndexWeapon(weapon), Weapon.GetPostTypeIndexWeapon(weapon)));

    [Fact]
    public void A_weapon_is_drawn_from_the_hunters_own()
    {
        Assert.Equal(["WC0300", "WC0301", "WC0302", "WC0303"], Weapon.GetWeaponsHunterWithGrade("witch", 3));
        // The same question was asked just above; asking again must allocate nothing.
        Assert.Equal(0, Allocated.By(() => Weapon.GetWeaponsHunterWithGrade("witch", 3)));

        Assert.StartsWith("WC05", Weapon.GetRandomOwns("witch", 5));
        // A grade of -1 draws from all grades. A grade or a hunter without weapons gives null.
        Assert.StartsWith("WC", Weapon.GetRandomOwns("witch", -1));
        Assert.Null(Weapon.GetRandomOwns("witch", 7));
        Assert.Null(Weapon.GetRandomOwns("ronin", -1));
    }

    [Fact]
    public void Prices_past_the_end_of_a_table_are_logged_and_zero()
    {
        // A row holds six counts and then six stone prices. The second argument starts at 1, so 6
        // reads the sixth of each half: 6 and 60.
        Fill<WeaponUpgrade>(new WeaponUpgrade.DataSet { data = { [1] = [1, 2, 3, 4, 5, 6, 10, 20, 30, 40, 50, 60] } });
        Fill<WeaponCwCost>(new WeaponCwCost.DataSet { data = [new() { stoneCw = [5, 6], jewel = [50, 60] }] });

        Assert.Equal((6, 60), (WeaponUpgrade.GetRequireCount(1, 6), WeaponUpgrade.GetRequireStone(1, 6)));
        // The grade starts at 1 but the transcend level at 0, so (1, 1) reads the second price of
        // the first row.
        Assert.Equal((6, 60), (WeaponCwCost.GetCwStoneCost(1, 1), WeaponCwCost.GetJewelCost(1, 1)));
        Assert.Empty(TakeLog());

        // Three ways to miss: no row for grade 2, no price for level 2, and below, no grade 0.
        // Each is logged in the order asked and costs zero.
        Assert.Equal((0, 0), (WeaponUpgrade.GetRequireCount(2, 1), WeaponCwCost.GetJewelCost(1, 2)));
        Assert.Equal(BigNum.zero, WeaponCwCost.GetCwStoneCost(0, 0));
        Assert.Equal(
        [
            "Error: [Table] Key Not Found 2", "Error: [Table] No cost for transcend level : 2", "Error: [Table] No data for grade : 0",
        ], TakeLog());
        // The next level stops at 2, the number of prices in the row.
        Assert.Equal((1, 2), (WeaponCwCost.GetNextCwLv(0), WeaponCwCost.GetNextCwLv(2)));
    }
}
