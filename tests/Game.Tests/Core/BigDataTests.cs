/*
 * Checks BigData, a number kept as a value and a unit of thousands, by its text, JSON, arithmetic
 * and conversion to integers.
 */
namespace LanternMarch.Game.Tests.Core;

public class BigDataTests
{
    [Theory]
    [InlineData("1.5 aa", "1.5 aa", """{"val":1.5,"unit":27}""")]
    [InlineData("12500", "12.5 a", """{"val":12.5,"unit":1}""")]
    [InlineData("0.5 a", "500", """{"val":500,"unit":0}""")]
    [InlineData("nothing a", "0", """{"val":0,"unit":0}""")]
    public void Reads_and_writes_text_and_json(string read, string text, string json)
    {
        BigData data = read;
        Assert.Equal((text, json), (data.ToString(), data.GetJsonString()));

        var restored = new BigData();
        restored.SetDataWithJson(json);
        Assert.True(restored == data);
    }

    [Fact]
    public void Calculates_and_compares()
    {
        BigData thousand = 1000;
        Assert.Equal("1.5 a", (thousand + 500).ToString());
        Assert.Equal("-500", (500 - thousand).ToString());
        // 1,234,000 is 1.234 of unit b, and the text shows one decimal.
        Assert.Equal("1.2 b", (thousand * 1234).ToString());
        // Dividing by zero gives zero and doesn't throw.
        Assert.Equal("0", (thousand / 0).ToString());
        Assert.True(new BigData(-1.2, 1) < 0 && thousand > 999 && thousand >= 1000 && thousand != 1001);
    }

    [Fact]
    public void Becomes_an_integer_when_it_fits()
    {
        // Values from 1000 on are held as fractions, 1234 as 1.234, so this shows that no integer
        // is off by one on the way back.
        for (var i = -5000; i < 5000; i++)
            Assert.Equal(i, new BigData(i).ToInt32().value);
        Assert.Equal(new(true, int.MaxValue), new BigData(int.MaxValue).ToInt32());
        Assert.False(new BigData(3e9).ToInt32().valid);
        Assert.Equal(new(true, 3_000_000_000), new BigData(3e9).ToInt64());
        // -1 of unit 7 is -10^21, beyond the range of a long.
        Assert.False(new BigData(-1, 7).ToInt64().valid);
    }
}
