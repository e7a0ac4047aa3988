/*
 * Computes with amounts held as a mantissa and a unit, and converts them to and from text, JSON
 * and plain numbers. The constructors end in SetData, so each arithmetic result is in normal form:
 * 12500 becomes 12.5 with unit 1. Comparing and hashing rely on that form. The operators leave
 * their operands alone, while SetDataWithJson changes a number in place.
 */
using System.Globalization;
using System.Text.Json;

namespace LanternMarch;

/// <summary>The older form of <see cref="BigNum"/>, an object per number; only the test scenes still use it.</summary>
public sealed class BigData : IEquatable<BigData>
{
    public readonly record struct DataToInt32(bool valid, int value);
    public readonly record struct DataToInt64(bool valid, long value);

    /// <summary>
    /// One set per number, refilled and handed out by GetDataSet: a caller who keeps it sees it
    /// change at the next call.
    /// </summary>
    private readonly BigDataSet _dataSet = new();
    private double value;
    private uint unit;

    public BigData(double value = 0, uint unit = 0)
    {
        this.value = value;
        this.unit = unit;
        SetData();
    }

    public BigData(double value, string unitString) : this(value, GetUnitFromString(unitString))
    {
    }

    public void SetData() => BigUnit.Normalise(ref value, ref unit);

    public double GetDoubleValue() => value;
    public uint GetUnitCount() => unit;

    public static implicit operator BigData(double value) => new(value);
    public static implicit operator BigData(string value) => GetDataFromString(value);
    /// <summary>
    /// A unit too large for a double gives infinity here.
    /// </summary>
    public static explicit operator double(BigData data) => data.value * BigUnit.Scale(data.unit);

    public static BigData operator +(BigData a, BigData b)
    {
        // Both mantissas are brought to the larger unit: 1 a + 500 is 1 + 0.5, so 1.5 a.
        var unit = Math.Max(a.unit, b.unit);
        return new(a.value / BigUnit.Scale(unit - a.unit) + b.value / BigUnit.Scale(unit - b.unit), unit);
    }

    public static BigData operator -(BigData a, BigData b) => a + new BigData(-b.value, b.unit);

    public static BigData operator *(BigData a, BigData b) => new(a.value * b.value, a.unit + b.unit);

    /// <summary>
    /// Units are unsigned, so the smaller is taken from the larger: 5 a / 2 b is 2.5 / 1000, or
    /// 0.0025 without a unit. Dividing by zero gives no finite mantissa, which Normalise reports
    /// and turns into zero.
    /// </summary>
    public static BigData operator /(BigData a, BigData b) =>
        a.unit < b.unit ? new(a.value / b.value / BigUnit.Scale(b.unit - a.unit)) : new(a.value / b.value, a.unit - b.unit);

    public static bool operator >(BigData a, BigData b) => a.Rank > b.Rank;
    public static bool operator <(BigData a, BigData b) => a.Rank < b.Rank;
    public static bool operator >=(BigData a, BigData b) => a.Rank >= b.Rank;
    public static bool operator <=(BigData a, BigData b) => a.Rank <= b.Rank;
    public static bool operator ==(BigData? a, BigData? b) => a is null ? b is null : a.Equals(b);
    public static bool operator !=(BigData? a, BigData? b) => !(a == b);

    public bool Equals(BigData? other) => other is not null && value == other.value && unit == other.unit;
    public override bool Equals(object? obj) => Equals(obj as BigData);
    /// <summary>
    /// Equal numbers have equal ranks and so equal hashes. Loading new data into a number changes
    /// its hash, so don't do that while it is a dictionary key.
    /// </summary>
    public override int GetHashCode() => Rank.GetHashCode();

    /// <summary>
    /// Orders by unit first, then by mantissa, as a normal mantissa stays below 1000: 2 a ranks
    /// 1002, above 999. The unit takes the mantissa's sign, so -2 a ranks -1002, below -999.
    /// </summary>
    private double Rank => value + Math.CopySign(unit * 1000.0, value);

    /// <summary>
    /// Out of range gives valid = false and a value of 0, not an exception.
    /// </summary>
    public DataToInt32 ToInt32() =>
        this > int.MaxValue || this < int.MinValue ? default : new(true, (int)Whole);

    public DataToInt64 ToInt64() =>
        this > long.MaxValue || this < long.MinValue ? default : new(true, (long)Whole);

    /// <summary>The nudge brings back the last digit that dividing by 1000 may have taken: 2.9999999 is 3.</summary>
    private double Whole => (double)this + Math.CopySign(1e-5, value);

    public override string ToString() => ToString("0.0");

    public string ToString(string format, bool showUnit = true) =>
        showUnit && unit > 0 ? $"{GetValue(format)} {GetUnit()}" : GetValue(format);

    /// <summary>Cut, not rounded, after three decimals.</summary>
    public string GetValue(string format = "0.0") =>
        (Math.Truncate(value * 1000) * 0.001).ToString(unit == 0 ? BigUnit.PlainFormat : format, CultureInfo.InvariantCulture);

    public string GetUnit() => GetUnitString(unit);
    public static string GetUnitString(uint unit) => BigNum.GetUnitStr(unit);
    public static uint GetUnitFromString(string unitString) => BigUnit.Parse(unitString);

    /// <summary>Reads "12500" and "12.5 a"; anything else is zero.</summary>
    public static BigData GetDataFromString(string value)
    {
        // The blank parts number from unit: "12.5a" without it can't be parsed and gives zero.
        var parts = value.Split(' ');
        return new(BigNum.ParseValue(parts[0]), parts.Length > 1 ? parts[1] : "");
    }

    public string GetJsonString() => JsonSerializer.Serialize(GetDataSet());

    public void SetDataWithJson(string str)
    {
        // The JSON text "null" yields no set, so an empty one stands in and the number becomes
        // zero.
        var stored = JsonSerializer.Deserialize<BigDataSet>(str) ?? new();
        value = stored.val;
        unit = stored.unit;
        SetData();
    }

    public BigDataSet GetDataSet()
    {
        _dataSet.Set(value, unit);
        return _dataSet;
    }

    public void SetDataSet(BigDataSet set) => _dataSet.Set(set.val, set.unit);
}
