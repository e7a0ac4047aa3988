/*
 * Pins down BigNum, a mantissa v with a unit u that stands for a power of 1000. The tests cover
 * how it is normalised, its text and JSON forms, arithmetic and order across units, and rounding.
 * Equality has a small tolerance, so several tests mark where two numbers count as equal and where
 * they must not. The last test covers growth far beyond the range of a double.
 */
using System.Globalization;
using System.Text.Json;

namespace LanternMarch.Game.Tests.Core;

public class BigNumTests
{
    /// <summary>
    /// The mantissa is brought below 1000 by raising the unit: -1,000,000 of unit 2 becomes -1 of
    /// unit 4. A small one is scaled up while there is a unit to give, so 0.5 of unit 1 is 500, but
    /// 0.5 of unit 0 stays. Infinity and NaN become zero.
    /// </summary>
    [Theory]
    [InlineData(12500, 0, 12.5, 1)]
    [InlineData(0.5, 1, 500, 0)]
    [InlineData(0.5, 0, 0.5, 0)]
    [InlineData(-1_000_000, 2, -1, 4)]
    [InlineData(0.000001, 3, 0.000001, 0)]
    [InlineData(double.PositiveInfinity, 0, 0, 0)]
    [InlineData(double.NaN, 5, 0, 0)]
    public void Is_normalised_when_made(double value, uint unit, double v, uint u)
    {
        var num = new BigNum(value, unit);
        Assert.Equal((v, u), (num.v, num.u));
    }

    /// <summary>
    /// Two fixed decimals appear only with a unit. Rounding happens in the text alone: 999.996
    /// shows as 1000.00a and doesn't move on to unit b. A value that rounds to zero loses its minus
    /// sign.
    /// </summary>
    [Theory]
    [InlineData(0, 0, "0")]
    [InlineData(12, 0, "12")]
    [InlineData(0.5, 0, "0.5")]
    [InlineData(-0.004, 0, "0")]
    [InlineData(12500, 0, "12.50a")]
    [InlineData(-1.2, 1, "-1.20a")]
    [InlineData(999.996, 1, "1000.00a")]
    [InlineData(1, 27, "1.00aa")]
    public void Shows_a_short_mantissa_and_its_unit(double value, uint unit, string text) =>
        Assert.Equal(text, new BigNum(value, unit).ToString());

    [Fact]
    public void Shows_value_and_unit_apart()
    {
        BigNum num = 12_340;
        // Passing false leaves out the unit letters.
        Assert.Equal(("12.3", "12", "12.3", "a"), (num.GetValueStr(), num.ToString("0", false), num.ToString("0.0", false), num.GetUnitStr()));
    }

    /// <summary>
    /// The letters count like spreadsheet columns, without a zero digit: 53 = 2 * 26 + 1 is "ba",
    /// 702 = 26 * 26 + 26 is "zz", and 703 needs a third letter.
    /// </summary>
    [Theory]
    [InlineData(0, "")]
    [InlineData(26, "z")]
    [InlineData(27, "aa")]
    [InlineData(52, "az")]
    [InlineData(53, "ba")]
    [InlineData(702, "zz")]
    [InlineData(703, "aaa")]
    [InlineData(uint.MaxValue, "mwlqkwu")]
    public void Unit_letters_read_back(uint unit, string letters)
    {
        Assert.Equal(letters, BigNum.GetUnitStr(unit));
        Assert.Equal(unit, BigNum.ParseUnit(letters));
    }

    /// <summary>
    /// Null, empty text and a malformed number read as zero. Exponents aren't known, so "2e3" is 2,
    /// and a suffix with a capital letter is dropped, so "2aB" is 2 as well.
    /// </summary>
    [Theory]
    [InlineData(null, 0, 0)]
    [InlineData("", 0, 0)]
    [InlineData("1500", 1.5, 1)]
    [InlineData("-12.50a", -12.5, 1)]
    [InlineData("0.5a", 500, 0)]
    [InlineData("3aa", 3, 27)]
    [InlineData("2e3", 2, 0)]
    [InlineData("2aB", 2, 0)]
    [InlineData("1.2.3a", 0, 0)]
    public void Reads_text(string? text, double v, uint u)
    {
        var num = BigNum.FromString(text);
        Assert.Equal((v, u), (num.v, num.u));
    }

    [Fact]
    public void Text_ignores_the_machines_culture()
    {
        var before = CultureInfo.CurrentCulture;
        // Here a comma marks decimals and a point groups digits, so parsing by the current culture
        // would take "12.5" for 125.
        CultureInfo.CurrentCulture = new CultureInfo("") { NumberFormat = { NumberDecimalSeparator = ",", NumberGroupSeparator = "." } };
        try
        {
            Assert.Equal("12.50a", BigNum.FromString("12.5a").ToString());
            Assert.Equal("12.5 a", BigData.GetDataFromString("12.5 a").ToString());
        }
        finally
        {
            // Restored even when an assertion fails, so that later code doesn't run under the odd
            // culture.
            CultureInfo.CurrentCulture = before;
        }
    }

    [Fact]
    public void Calculates_across_units()
    {
        BigNum thousand = 1000;
        Assert.Equal((1.001, 1.001), ((thousand + 1).v, (1 + thousand).v));
        Assert.Equal(new BigNum(6, 5), new BigNum(2, 2) * new BigNum(3, 3));
        // The mantissas give 0.5 and the units 3 - 1 = 2; normalising turns that into 500 of unit
        // 1.
        Assert.Equal(new BigNum(500, 1), new BigNum(1, 3) / new BigNum(2, 1));
        // Units don't go below 0, so a small quotient stays a fraction.
        Assert.Equal((0.001, 0u), ((1 / thousand).v, (1 / thousand).u));
        // Beside 10^120, a 1 is far below the precision of a double and vanishes.
        Assert.Equal(new BigNum(1, 40), new BigNum(1, 40) + 1);
        Assert.Equal(BigNum.zero, thousand / 0);
        Assert.Equal(BigNum.zero, BigNum.zero / BigNum.zero);
    }

    [Fact]
    public void Whole_amounts_add_up_exactly()
    {
        // The fixed seed draws the same amounts in each run.
        var random = new Random(1);
        for (var i = 0; i < 100_000; i++)
        {
            var (a, b) = (Draw(), Draw());
            // Amounts stay below 10^14, which a double can hold exactly. The cast to long cuts
            // decimals off, so a result slightly too low would fail.
            Assert.Equal((a + b, a - b), ((long)((BigNum)a + b).ToDouble(), (long)((BigNum)a - b).ToDouble()));
            Assert.Equal((a > b, a == b, a < b), ((BigNum)a > b, (BigNum)a == b, (BigNum)a < b));
            // The tolerance of == must not swallow a difference of one whole, even in the largest
            // amounts.
            Assert.False((BigNum)a == a + 1);
            BigNum purse = a;
            // Spending exactly what was earned must leave zero, with no remainder from rounding.
            Assert.Equal(BigNum.zero, purse + b - b - a);
            Assert.True(purse + b - b >= a);
        }

        // Draws amounts of each length equally often.
        long Draw() => random.NextInt64((long)Math.Pow(10, random.Next(1, 15)));
    }

    [Fact]
    public void Orders_by_value()
    {
        // Strictly ascending, with mixed signs and units. Below zero a higher unit means a smaller
        // number, so -2 of unit 3 comes before -900 of unit 1.
        BigNum[] ascending = [new(-2, 3), new(-900, 1), new(-1.2, 1), -5, 0, 0.5, 5, 999, new(1, 1), new(1.5, 1), new(1, 2)];
        for (var i = 0; i < ascending.Length; i++)
            for (var k = 0; k < ascending.Length; k++)
            {
                var (a, b) = (ascending[i], ascending[k]);
                // The positions in the list tell what each of the six operators must answer.
                bool[] expected = [i < k, i <= k, i == k, i != k, i >= k, i > k];
                Assert.True(expected.SequenceEqual([a < b, a <= b, a == b, a != b, a >= b, a > b]), $"{a} and {b}");
            }
    }

    [Fact]
    public void Nearly_equal_numbers_are_equal()
    {
        // These are 1000.001 and 1000.009, which count as equal; 1000.1 below no longer does.
        var (a, b) = (new BigNum(1.000001, 1), new BigNum(1.000009, 1));
        Assert.True(a.Equals(b) && a.Equals((object)b) && a.Approximately(b) && a == b && a >= b);
        Assert.False(a.Equals(new BigNum(1.000001, 2)) || a == new BigNum(1.0001, 1));
        Assert.False(new BigNum(1, 20) == new BigNum(2, 20));
    }

    [Fact]
    public void Converts_to_plain_numbers()
    {
        // 2 * 10^39 fits a double but exceeds the largest float, about 3.4 * 10^38, and so becomes
        // infinity there.
        double huge = new BigNum(2, 13);
        float single = new BigNum(2, 13);
        float small = new BigNum(1.5, 1);
        Assert.Equal((2e39, float.PositiveInfinity, 1500f), (huge, single, small));
    }

    /// <summary>
    /// A value just under a whole number counts as that number, so cutting 2.99999 gives 3. Halves
    /// round to the even neighbour: 2.5 to 2, but 3.5 to 4. From 1000 on, the decimals are kept.
    /// </summary>
    [Theory]
    [InlineData(2.99999, 3, 3)]
    [InlineData(2.5, 2, 2)]
    [InlineData(3.5, 3, 4)]
    [InlineData(-3, -3, -3)]
    [InlineData(-2.5, -2, -2)]
    [InlineData(999.999995, 1000, 1000)]
    [InlineData(2500.5, 2500.5, 2500.5)]
    public void Cuts_and_rounds_below_a_thousand(double value, double cut, double rounded)
    {
        BigNum num = value;
        Assert.Equal((cut, rounded), (num.CutDecimalPoint().ToDouble(), num.CutDecimalRound().ToDouble()));
    }

    /// <summary>
    /// Fields may come in any order and unknown ones are skipped. Without "v" the number is zero,
    /// and its unit is dropped.
    /// </summary>
    [Theory]
    [InlineData("""{"v":1500}""", """{"v":1.5,"u":1}""")]
    [InlineData("""{"u":3}""", """{"v":0,"u":0}""")]
    [InlineData("""{"u":2,"note":[1],"v":-7.25}""", """{"v":-7.25,"u":2}""")]
    public void Travels_as_json(string read, string written)
    {
        Assert.Equal(written, BigNum.FromJson(read).ToJson());
        // The serializer must give the same result as the type's own methods, here inside an
        // array.
        Assert.Equal($"[{written}]", JsonSerializer.Serialize(JsonSerializer.Deserialize<BigNum[]>($"[{read}]")));
    }

    [Fact]
    public void Json_of_another_shape_is_refused() =>
        Assert.Throws<JsonException>(() => BigNum.FromJson("""["v",1]"""));

    [Fact]
    public void Goes_into_documents_as_a_dictionary() =>
        Assert.Equal(new Dictionary<string, object> { ["u"] = 1u, ["v"] = 1.5 }, new BigNum(1500).ToDictionary());

    [Fact]
    public void Growth_over_thousands_of_levels_does_not_overflow()
    {
        var growth = BigNumEx.GetNumWithDivide(25_000, 0.1f, 1000);
        // 1.1^25000 is about 10^1035, too large for a double, so logarithms are compared, with
        // each unit adding 3. The rate is the float 0.1f here too, because its difference from 0.1
        // would show over so many levels.
        var power = 25_000 * Math.Log10(1 + 0.1f);
        Assert.Equal(power, Math.Log10(growth.v) + 3 * growth.u, 6);
        // 1.5^3 = 3.375.
        Assert.Equal(BigNumEx.GetNumWithDivide(3, 0.5f, 1000), new BigNum(3.375));
    }
}
