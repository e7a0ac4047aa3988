/*
 * Tests the general helpers: tables built from alternating keys and values, text masked with a
 * key, and rounding and comparing numbers. The world is needed for the errors that the table
 * helpers log.
 */
namespace LanternMarch.Game.Tests.Core;

public class ToolsTests : TestWorld
{
    [Fact]
    public void Pairs_become_tables()
    {
        Assert.Equal(new Dictionary<string, int> { ["a"] = 1, ["b"] = 2 }, Tools.Dic<string, int>("a", 1, "b", 2));
        Assert.Equal("x", Tools.Hash(1, "x")?[1]);

        // An odd count gives null and an error instead of a table cut short.
        Assert.Null(Tools.DicStr("a", "b", "c"));
        Assert.Null(Tools.Hash("a"));
        string[] errors = ["Error: Dic requires an even number of arguments!", "Error: Hash requires an even number of arguments!"];
        Assert.Equal(errors, TakeErrors());
    }

    [Theory]
    [InlineData("")]
    [InlineData("Lantern 등불 🔥")]
    public void A_masked_text_comes_back_with_its_key(string text)
    {
        var masked = Tools.ToXOR(text, 0x2b5);
        Assert.True(text == "" || masked != text);
        // XOR with the same key undoes itself, also for the emoji, which takes two chars.
        Assert.Equal(text, Tools.ToXOR(masked, 0x2b5));
    }

    [Fact]
    public void Numbers_are_rounded_and_measured()
    {
        // Halves go away from zero, where Math.Round would give 2 and -2.
        Assert.Equal((3, -3), (MathTools.RoundToInt(2.5), MathTools.RoundToInt(-2.5)));
        // A decimal keeps its trailing zero, so 1.50 has two places.
        Assert.Equal(2, MathTools.GetDecimalFiledCount(1.50m));
        Assert.True(MathTools.Approximately(1, 1 + 1e-6, 1e-5) && !MathTools.Approximately(1, 1.1, 1e-5));
    }
}
