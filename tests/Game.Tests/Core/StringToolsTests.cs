/*
 * Tests the small text helpers with plain calls and no world. The cases pin the edges: zero gets
 * no sign, an id without a readable number gives the caller's default, and an empty text is
 * replaced like a missing one.
 */
namespace LanternMarch.Game.Tests.Core;

public class StringToolsTests
{
    [Theory]
    [InlineData(0, "0", "0")]
    [InlineData(7, "+7", "7")]
    [InlineData(-1234567, "-1234567", "-1,234,567")]
    public void Shows_numbers_with_signs_and_groups(int number, string signed, string grouped) =>
        Assert.Equal((signed, grouped), (StringTools.ToStringSign(number), StringTools.ToStringComma(number)));

    [Theory]
    [InlineData("id42", 42)]
    [InlineData("idx", -1)]
    [InlineData("id", -1)]
    [InlineData("", -1)]
    public void Reads_the_number_of_an_id(string id, int number) => Assert.Equal(number, StringTools.ToIdNum(id, -1));

    [Fact]
    public void Missing_texts_are_safe()
    {
        Assert.Equal(("", "-", "a"), (StringTools.GetSafe(null), StringTools.GetSafe("", "-"), StringTools.GetSafe("a", "-")));
        // Null equals null but not the empty text, and case counts.
        Assert.True(StringTools.IsEqual(null, null) && StringTools.NotEqual(null, "") && StringTools.NotEqual("a", "A"));
    }
}
