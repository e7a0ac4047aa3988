using System.Diagnostics;
using System.Globalization;

namespace LanternMarch.Services.Tests;

/// <summary>A program that saves without end and says what is safe. A test kills it.</summary>
static class Victim
{
    static void Main(string[] args)
    {
        using var store = Services.Store.Open(args[0]);
        var count = int.Parse(store.Get("a") ?? "0", CultureInfo.InvariantCulture);
        while (true)
        {
            var next = $"{++count}";
            store.Write(new Dictionary<string, string?> { ["a"] = next, ["b"] = next })
                .ContinueWith(_ => Console.WriteLine(next), TaskContinuationOptions.ExecuteSynchronously);
            // So that some changes are on their way at any moment, but not ever more of them.
            if (count % 8 == 0) store.Settle();
        }
    }

    /// <summary>Lets it run so long, and gives the last change that it called safe.</summary>
    internal static int RunAndKill(string path, int milliseconds)
    {
        var program = Environment.GetEnvironmentVariable("DOTNET_HOST_PATH") ?? "dotnet";
        using var process = Process.Start(new ProcessStartInfo(program, [typeof(Victim).Assembly.Location, path]) { RedirectStandardOutput = true })!;
        var last = process.StandardOutput.ReadLine();
        var kill = Task.Delay(milliseconds).ContinueWith(_ => process.Kill());
        // A line that the kill cut off has no end; what it says is not counted.
        var said = process.StandardOutput.ReadToEnd();
        kill.Wait();
        process.WaitForExit();
        var whole = said[..(said.LastIndexOf('\n') + 1)].Split('\n', StringSplitOptions.RemoveEmptyEntries);
        return int.Parse(whole.LastOrDefault() ?? last ?? "0", CultureInfo.InvariantCulture);
    }
}
