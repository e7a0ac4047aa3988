/*
 * Writes small atlas lists to a temporary file and resolves them against four fixed picture names,
 * to check which sprite names come out and that a fault tells its line.
 */
namespace LanternMarch.Content.Tests.Pictures;

public sealed class AtlasListTests
{
    static readonly string[] Pictures = ["icon/box_gift", "icon/box_gift_Open", "ui/slot", "weapon/DK/box_x"];

    static List<AtlasList.Atlas> Resolve(string text)
    {
        var file = Path.GetTempFileName();
        File.WriteAllText(file, text);
        try
        {
            return new AtlasList(file).Resolve(Pictures);
        }
        finally
        {
            File.Delete(file);
        }
    }

    [Fact]
    public void A_star_stands_for_the_same_text_on_both_sides()
    {
        // The star takes "gift" and "gift_Open" over to the left side; "weapon/DK/box_x" stays out
        // because it lacks the "icon/" in front.
        var items = Assert.Single(Resolve("# all boxes\nItems\n    b_* = icon/box_*\n    back = ui/slot\n"));

        (string, string)[] expected = [("b_gift", "icon/box_gift"), ("b_gift_Open", "icon/box_gift_Open"), ("back", "ui/slot")];
        Assert.Equal(expected, items.Sprites.Select(s => (s.Key, s.Value)));
    }

    /// <summary>
    /// In turn: an unknown picture, a star that matches nothing, a name given twice, an entry
    /// without "=", and an entry before any atlas. Empty lines count.
    /// </summary>
    [Theory]
    [InlineData("Items\n    back = ui/slott\n", "line 2")]
    [InlineData("Items\n\n    * = icons/*\n", "line 3")]
    [InlineData("Items\n    a = ui/slot\n    a = icon/box_gift\n", "line 3")]
    [InlineData("Items\n    ui/slot\n", "line 2")]
    [InlineData("    a = ui/slot\n", "line 1")]
    public void A_fault_names_its_line(string text, string line) =>
        Assert.Contains(line, Assert.Throws<InvalidDataException>(() => Resolve(text)).Message);
}
