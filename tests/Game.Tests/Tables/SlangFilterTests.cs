/*
 * Checks that SlangFilter stars out banned words, and that SlangDB finds its rows by position.
 */
using LanternMarch.Tables;

namespace LanternMarch.Tests;

public class SlangFilterTests : TableTest
{
    /// <summary>
    /// Case is ignored. In "abcd" the longer "abc" wins over "ab", and the search goes on behind
    /// it, so the overlapping "bcd" isn't found. An unfinished word at the end of the text stays.
    /// </summary>
    [Theory]
    [InlineData("xABCx", "x***x")]
    [InlineData("abcd", "***d")]
    [InlineData("cabd", "c**d")]
    [InlineData("Not BaD at all", "Not *** at all")]
    [InlineData("b a d", "b a d")]
    [InlineData("나쁜말아", "***아")]
    [InlineData("fine, ba", "fine, ba")]
    [InlineData("", "")]
    public void The_longest_banned_word_at_each_place_is_starred_out(string text, string masked)
    {
        var filter = new SlangFilter();
        // The empty word must match nowhere, or clean texts would be flagged.
        foreach (var word in new[] { "ab", "abc", "bcd", "bad", "나쁜말", "" }) filter.AddSlang(word);

        Assert.Equal(masked, filter.Filter(text));
        Assert.Equal(masked != text, filter.CheckSlang(text));
    }

    [Fact]
    public void A_banned_word_is_found_by_its_index()
    {
        Fill<SlangDB>(new SlangDB.DataSet { data = [new() { index = 7, word = "bad" }] });

        // Get takes the position in the list, so 0 finds the row whose index is 7.
        Assert.Equal("bad", SlangDB.Get(0)!.word);
        Assert.Null(SlangDB.Get(-1));
        Assert.Null(SlangDB.Get(1));
        Assert.Equal(["Error: Index Error -1", "Error: Index Error 1"], TakeLog());
    }
}
