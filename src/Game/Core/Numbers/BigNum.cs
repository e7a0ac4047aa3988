using System.Globalization;
using System.Runtime.CompilerServices;
using System.Text.Json;
using System.Text.Json.Serialization;

namespace LanternMarch;

/// <summary>An amount of any size: <see cref="v"/> times 1000 to the power of <see cref="u"/>, shown as 12.50a.</summary>
[JsonConverter(typeof(BigNumJson))]
public readonly struct BigNum : IEquatable<BigNum>
{
    public static readonly BigNum zero;

    /// <summary>Mantissas this close are equal, and one this close to zero is a rounding error.</summary>
    private const double Tolerance = 1e-5;

    /// <summary>Up to here a double holds every whole number: such counts are exact.</summary>
    private const uint LastCountingUnit = 4;

    public BigNum(double value, uint unit = 0)
    {
        if (Math.Abs(value) <= Tolerance)
            unit = 0;
        BigUnit.Normalise(ref value, ref unit);
        v = value;
        u = unit;
    }

    public BigNum(double value, string unitStr) : this(value, ParseUnit(unitStr))
    {
    }

    public double v { get; }
    public uint u { get; }

    public static implicit operator BigNum(double value) => new(value);
    public static implicit operator double(BigNum num) => num.ToDouble();
    public static implicit operator float(BigNum num) => (float)num.ToDouble();

    public double ToDouble()
    {
        if (u == 0)
            return v;
        var value = v * BigUnit.Scale(u);
        var whole = Math.Round(value);
        // The mantissa of a whole number has lost its last bit: 1.001 times 1000 is not 1001.
        return Math.Abs(value - whole) <= Math.Abs(value) * 1e-15 ? whole : value;
    }

    public static BigNum operator +(BigNum a, BigNum b)
    {
        var unit = Math.Max(a.u, b.u);
        return unit <= LastCountingUnit
            ? new(a.ToDouble() + b.ToDouble())
            : new(a.v / BigUnit.Scale(unit - a.u) + b.v / BigUnit.Scale(unit - b.u), unit);
    }

    public static BigNum operator -(BigNum a, BigNum b) => a == b ? zero : a + new BigNum(-b.v, b.u);

    public static BigNum operator *(BigNum a, BigNum b) => new(a.v * b.v, a.u + b.u);

    public static BigNum operator /(BigNum a, BigNum b) =>
        a.u < b.u ? new(a.v / b.v / BigUnit.Scale(b.u - a.u)) : new(a.v / b.v, a.u - b.u);

    public static bool operator >(BigNum a, BigNum b)
    {
        if (a.u == b.u)
            return a.v > b.v;
        return a.u > b.u ? a.v > 0 : b.v < 0;
    }

    public static bool operator <(BigNum a, BigNum b) => b > a;
    public static bool operator >=(BigNum a, BigNum b) => a > b || a.Equals(b);
    public static bool operator <=(BigNum a, BigNum b) => a < b || a.Equals(b);

    // Without these two the compiler would compare both sides as floats.
    public static bool operator ==(BigNum a, BigNum b) => a.Equals(b);
    public static bool operator !=(BigNum a, BigNum b) => !a.Equals(b);

    public bool Equals(BigNum other) =>
        u == other.u && Math.Abs(v - other.v) <= Tolerance
        && (u is 0 or > LastCountingUnit || Math.Abs(ToDouble() - other.ToDouble()) < 1);
    public override bool Equals(object? obj) => obj is BigNum other && Equals(other);
    public override int GetHashCode() => (v + u * 1000).GetHashCode();

    /// <summary>Without its fraction, for counts; numbers from 1a up stay as they are.</summary>
    public BigNum CutDecimalPoint() => u > 0 ? this : Math.Truncate(v + Math.CopySign(Tolerance, v));
    public static BigNum CutDecimalPoint(BigNum val) => val.CutDecimalPoint();

    /// <summary>The nearest whole number, halves to the even one; numbers from 1a up stay as they are.</summary>
    public BigNum CutDecimalRound() => u > 0 ? this : Math.Round(v);

    public override string ToString() => ToString("0.00");

    public string ToString(string format, bool showUnit = true)
    {
        var text = new DefaultInterpolatedStringHandler(0, 2, CultureInfo.InvariantCulture, stackalloc char[32]);
        text.AppendFormatted(v, u == 0 ? BigUnit.PlainFormat : format);
        if (showUnit)
            text.AppendFormatted(BigUnit.Letters(u, stackalloc char[BigUnit.MaxLetters]));
        return text.ToStringAndClear();
    }

    public string GetValueStr(string format = "0.0") => ToString(format, false);
    public string GetUnitStr() => GetUnitStr(u);
    public static string GetUnitStr(uint unitCount) => new(BigUnit.Letters(unitCount, stackalloc char[BigUnit.MaxLetters]));

    /// <summary>Reads 12.5a as well as 12500. What can't be read counts as zero, an unknown unit as none.</summary>
    public static BigNum FromString(string? bigNumStr)
    {
        var text = bigNumStr.AsSpan();
        var split = text.IndexOfAnyExceptInRange('\0', '9');
        return split < 0 ? FromString(text, "") : FromString(text[..split], text[split..]);
    }

    public static BigNum FromString(ReadOnlySpan<char> valueStr, ReadOnlySpan<char> unitStr) => new(ParseValue(valueStr), ParseUnit(unitStr));

    public static uint ParseUnit(ReadOnlySpan<char> unitStr) => BigUnit.Parse(unitStr);

    public static double ParseValue(ReadOnlySpan<char> valueStr) =>
        double.TryParse(valueStr, CultureInfo.InvariantCulture, out var value) ? value : 0;

    public string ToJson() => JsonSerializer.Serialize(this);
    public static BigNum FromJson(string json) => JsonSerializer.Deserialize<BigNum>(json);

    /// <summary>The form in which the backend's documents hold an amount.</summary>
    public Dictionary<string, object> ToDictionary() => new() { ["u"] = u, ["v"] = v };
}
