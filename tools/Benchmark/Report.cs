/*
 * Collects named figures and prints them together at the end, as JSON or as aligned lines.
 */
using System.Globalization;
using System.Text.Json;

namespace LanternMarch.Benchmark;

/// <summary>Figures with their names, in the order in which they were measured.</summary>
sealed class Report
{
    readonly List<(string Name, double Value, string Meaning)> figures = [];

    public void Add(string name, double value, string meaning)
    {
        figures.Add((name, value, meaning));
        // Progress dots go to the error stream, which keeps them out of the report on standard
        // output.
        Console.Error.Write('.');
    }

    public void Print(bool asJson)
    {
        Console.Error.WriteLine();
        // Names must be unique for JSON: ToDictionary throws on a repeated one.
        if (asJson) Console.WriteLine(JsonSerializer.Serialize(figures.ToDictionary(f => f.Name, f => Math.Round(f.Value, 3))));
        else foreach (var (name, value, meaning) in figures) Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"{name,-22}{value,12:#,0.###}  {meaning}"));
    }
}
