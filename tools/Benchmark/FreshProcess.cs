using System.Diagnostics;
using System.Globalization;

namespace LanternMarch.Benchmark;

/// <summary>
/// Measures in a fresh process: starts this program once more, with an argument that tells what to measure, and reads the figures that it
/// prints.
/// </summary>
static class FreshProcess
{
    internal static double[] Measure(string argument)
    {
        var program = new ProcessStartInfo("dotnet", [typeof(FreshProcess).Assembly.Location, argument]) { RedirectStandardOutput = true };
        using var process = Process.Start(program)!;
        return [.. process.StandardOutput.ReadToEnd().Split(' ').Select(figure => double.Parse(figure, CultureInfo.InvariantCulture))];
    }

    internal static void Print(params double[] figures) =>
        Console.Write(string.Join(' ', figures.Select(figure => figure.ToString(CultureInfo.InvariantCulture))));
}
