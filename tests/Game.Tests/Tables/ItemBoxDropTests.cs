/*
 * Tests how stage progress turns into a drop code, and a code into counted boxes. The constructor
 * fills the theme, rule and band tables before each case, with rates of 1 and 0 so that a draw has
 * one possible result. MakeDropBox gets its code from the case data, not from MakeDropCode.
 */
using LanternMarch.Tables;

namespace LanternMarch.Tests;

public class ItemBoxDropTests : TableTest
{
    public ItemBoxDropTests()
    {
        Fill<Themes>(new Themes.DataSet
        {
            data = { ["dosan"] = new() { boxIds = ["a", "b"] }, ["pungdo"] = new() { elite = true, boxIds = ["a"] } },
        });
        Fill<Rules>(new Rules.DataSet { data = new() { eliteBonusItem = ["bonus"], eliteBonusItemRates = [1] } });
        Fill<ItemBoxDrop>(new ItemBoxDrop.DataSet
        {
            data =
            {
                ["normal"] = [new() { start = 5, end = 50, rates = [1, 0] }, new() { start = 61, end = 100, rates = [0, 1] }],
                ["elite"] = [new() { start = 10, end = 100, rates = [1] }],
            },
        });
    }

    /// <summary>
    /// The stage max is excluded and reach is included: from 7 to 12, stage 10 gives s, but from 10
    /// to 14 nothing does. In the elite theme 15 gives b, so 8 to 15 gives sb.
    /// </summary>
    [Theory]
    [InlineData("dosan", 7, 12, "s")]
    [InlineData("dosan", 10, 14, null)]
    [InlineData("dosan", 15, 15, null)]
    [InlineData("dosan", 20, 10, null)]
    [InlineData("pungdo", 10, 15, "b")]
    [InlineData("pungdo", 8, 15, "sb")]
    [InlineData("pungdo", 15, 19, null)]
    public void New_stages_make_a_code(string theme, int max, int reach, string? code) =>
        Assert.Equal(code, ItemBoxDrop.MakeDropCode(theme, max, reach));

    /// <summary>
    /// In dosan every fifth stage draws: 8 to 57 holds 10 to 50, nine boxes a, while 55 falls
    /// between the bands. In pungdo, 12 to 37 draws a at 20 and 30 and the bonus at 15, 25 and 35.
    /// </summary>
    [Theory]
    [InlineData("dosan", 8, 57, "s", "a9")]
    [InlineData("dosan", 52, 70, "s", "b2")]
    [InlineData("dosan", 8, 70, "sb", "a9 b2")]
    [InlineData("pungdo", 12, 37, "b?s", "bonus3 a2")]
    [InlineData("pungdo", 16, 24, "b", "")]
    public void A_code_becomes_boxes_and_gaps_between_bands_none(string theme, int first, int last, string code, string boxes)
    {
        var drawn = new DicInt();
        ItemBoxDrop.MakeDropBox(drawn, theme, first, last, code);
        Assert.Equal(boxes, string.Join(' ', drawn.Select(box => box.Key + box.Value)));
    }
}
