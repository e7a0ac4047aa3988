using System.Diagnostics;
using System.Globalization;
using LanternMarch.Desktop;
using LanternMarch.Gallery;

namespace LanternMarch.Benchmark;

/// <summary>Starts the game in a process of its own, since only that one begins from nothing.</summary>
static class FirstPicture
{
    /// <summary>The middle one of five starts: the first of all also reads the disk.</summary>
    internal static double Measure() => Enumerable.Range(0, 5).Select(_ => Start()).Order().ElementAt(2);

    static double Start()
    {
        using var game = Process.Start(new ProcessStartInfo("dotnet", [typeof(FirstPicture).Assembly.Location, "--first-picture"])
        {
            RedirectStandardOutput = true,
        })!;
        return double.Parse(game.StandardOutput.ReadToEnd(), CultureInfo.InvariantCulture);
    }

    /// <summary>Plays until the first picture stands, and prints how many milliseconds that took.</summary>
    internal static void Show()
    {
        Host.Play((world, window) =>
        {
            Showcase.Open(world, window);
            world.Each(Phase.Contacts, () =>
            {
                // The second frame begins when the first one is on the screen.
                if (world.Clock.Frame != 2) return;
                var taken = DateTime.Now - Process.GetCurrentProcess().StartTime;
                Console.WriteLine(taken.TotalMilliseconds.ToString(CultureInfo.InvariantCulture));
                world.Quit();
            });
        });
    }
}
