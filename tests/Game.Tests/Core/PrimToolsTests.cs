/*
 * Checks static helpers for lists, text and enums, mostly at their edges: null, empty, out of
 * range and unknown names. The helpers are called directly on literals, so unlike its neighbours
 * this class needs no test world.
 */
namespace LanternMarch.Game.Tests.Core;

public class PrimToolsTests
{
    /// <summary>
    /// Declared out of order and with a negative value, so that a walk by value differs from both
    /// the declaration order and the library's order.
    /// </summary>
    private enum Kind { Last = 7, None = -1, Hunters = 1 }

    [Fact]
    public void Lists_are_read_safely()
    {
        List<string> list = ["a", "b"];
        Assert.Equal((null, "b", "-"), (PrimTools.GetSafe(list, -1), PrimTools.GetSafe(list, 1), PrimTools.GetSafe(list, 2, "-")));
        Assert.Equal(("a", "b"), (PrimTools.First(list), PrimTools.Last(list)));
        Assert.Equal((0, "-"), (PrimTools.First<int>([]), PrimTools.Last(null, "-")));
    }

    /// <summary>
    /// The flame takes two chars. A cut at 2 would split it, so the result is the shorter "a"; a
    /// cut at 3 keeps it whole.
    /// </summary>
    [Theory]
    [InlineData(null, 2, null)]
    [InlineData("ab", 2, "ab")]
    [InlineData("abc", 2, "ab")]
    [InlineData("abc", 0, "")]
    [InlineData("a🔥b", 3, "a🔥")]
    [InlineData("a🔥b", 2, "a")]
    public void Texts_are_cut_between_characters(string? text, int length, string? cut) => Assert.Equal(cut, PrimTools.Trunc(text, length));

    [Theory]
    [InlineData(2, "0 1", "4 3 2")]
    [InlineData(5, "0 1 2 3 4", "")]
    [InlineData(7, "0 1 2 3 4 9 9", "")]
    public void Lists_grow_and_shrink_at_the_end(int size, string left, string removed)
    {
        List<int> list = [0, 1, 2, 3, 4], gone = [];
        PrimTools.AdjustSize(list, size, () => 9, item =>
        {
            // The callback is told before the item leaves the list.
            Assert.Contains(item, list);
            gone.Add(item);
        });
        Assert.Equal((left, removed), (string.Join(' ', list), string.Join(' ', gone)));
    }

    /// <summary>
    /// "5" is refused although Enum.Parse would accept a number. A null member means that no name
    /// matches.
    /// </summary>
    [Theory]
    [InlineData("hunters", true, Kind.Hunters)]
    [InlineData("hunters", false, null)]
    [InlineData("Nobody", true, null)]
    [InlineData("5", true, null)]
    [InlineData("", true, null)]
    public void Enums_are_read_by_name(string text, bool ignoreCase, object? member)
    {
        // With a fallback, an unknown name gives the fallback; without one, it throws.
        Assert.Equal(member ?? Kind.None, PrimTools.ToEnum(text, Kind.None, ignoreCase));
        if (member == null)
            Assert.Contains($"Kind has no member \"{text}\"", Assert.Throws<ArgumentException>(() => PrimTools.ToEnum<Kind>(text, ignoreCase)).Message);
    }

    [Fact]
    public void Enums_are_walked_in_order_of_value()
    {
        List<Kind> seen = [];
        // Enum.GetValues compares values as unsigned and would put -1 last.
        PrimTools.ForEachEnum<Kind>(seen.Add);
        Assert.Equal([Kind.None, Kind.Hunters, Kind.Last], seen);
    }
}
