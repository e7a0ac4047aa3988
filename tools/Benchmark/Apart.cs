using System.Diagnostics;
using System.Globalization;

namespace LanternMarch.Benchmark;

/// <summary>Figures that only a fresh process can tell: this program, started once more with another word.</summary>
static class Apart
{
    internal static double[] Measure(string word)
    {
        using var process = Process.Start(new ProcessStartInfo("dotnet", [typeof(Apart).Assembly.Location, word]) { RedirectStandardOutput = true })!;
        return [.. process.StandardOutput.ReadToEnd().Split(' ').Select(figure => double.Parse(figure, CultureInfo.InvariantCulture))];
    }

    internal static void Tell(params double[] figures) =>
        Console.Write(string.Join(' ', figures.Select(figure => figure.ToString(CultureInfo.InvariantCulture))));
}
