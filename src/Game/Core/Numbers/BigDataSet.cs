/*
 * Carries a mantissa and its unit as given, without normalising; JsonInclude is there because the
 * serializer skips fields by default.
 */
using System.Text.Json.Serialization;

namespace LanternMarch;

/// <summary>The stored form of <see cref="BigData"/>.</summary>
public sealed class BigDataSet
{
    [JsonInclude] public double val;
    [JsonInclude] public uint unit;

    public BigDataSet()
    {
    }

    public BigDataSet(double value, uint unitCount) => Set(value, unitCount);

    public void Set(double value, uint unitCount)
    {
        val = value;
        unit = unitCount;
    }
}
