/*
 * Pins down the extension helpers for collections, numbers and search patterns by calling them on
 * small literals and comparing exact results. The tests share no state of their own, and several
 * fix behaviour that differs from what LINQ would give for the same input.
 */
using System.Text.RegularExpressions;

namespace LanternMarch.Game.Tests.Core;

public class ExtentionMethodTests : TestWorld
{
    [Fact]
    public void Collections_take_each_value_once()
    {
        List<string> sections = ["hunters"];
        sections.AddOnce("hunters");
        sections.AddsOnce(["assets", "hunters", "assets"]);
        Assert.Equal(["hunters", "assets"], sections);
    }

    [Fact]
    public void Any_collection_gives_a_random_value()
    {
        Assert.Null(Array.Empty<string>().GetRandomValue());
        var table = new Dictionary<int, string> { [1] = "a", [2] = "b" };
        // If both keys are equally likely, 100 draws miss one of them with a chance of 2 to the
        // power of -99, so this does not fail by luck.
        Assert.Equal([1, 2], Enumerable.Range(0, 100).Select(_ => table.GetRandomValue().Key).Distinct().Order());
        Assert.Contains(table.Values.GetRandomValue(), table.Values);
    }

    [Fact]
    public void Differs_from_the_library_where_callers_count_on_it()
    {
        // Duplicates survive: just the 2s go, where LINQ's Except would give [1, 3]. The empty
        // source below gives int.MinValue where LINQ's Max would throw.
        Assert.Equal([1, 3, 3], ExtentionMethod.Except([1, 2, 2, 3, 3], [2]));
        Assert.Equal(int.MinValue, ExtentionMethod.Max(Array.Empty<string>(), text => text.Length));
        Assert.Equal(3, ExtentionMethod.Max(["a", "abc"], text => text.Length));
    }

    [Fact]
    public void Numbers_cycle_and_move_between_ranges()
    {
        Assert.Equal((0, 4, 3), (4.GetNextCycleNum(5), 0.GetPreCycleNum(5), 4.GetPreCycleNum(5)));
        // Input outside the source range is not clamped: 20 is twice the width of 0 to 10, so it
        // maps to 100 + 2 * 100 = 300.
        Assert.Equal((150, 300), (5f.ValueReMapping(0, 10, 100, 200), 20f.ValueReMapping(0, 10, 100, 200)));
        Assert.Equal((305, 0), ("0305".ParseFast(), "".ParseFast()));
    }

    /// <summary>
    /// Spaces and dashes may stand between the letters, but another letter such as the x in "abxc"
    /// breaks the word. Letters that are regex signs count literally; a bare "(" would be an
    /// invalid pattern.
    /// </summary>
    [Theory]
    [InlineData("abc", "x a-b  c y", true)]
    [InlineData("abc", "abxc", false)]
    [InlineData("a+", "a +", true)]
    [InlineData("(", "(", true)]
    public void A_word_is_found_through_signs_between_its_letters(string word, string text, bool found) =>
        Assert.Equal(found, Regex.IsMatch(text, word.GetRegexPatternIncludeNotWord()));
}
