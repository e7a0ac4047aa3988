using System.Collections.Concurrent;
using LanternMarch.Desktop;
using Microsoft.Xna.Framework;

namespace LanternMarch.Desktop.Tests;

/// <summary>A test that needs a screen. Without one it is skipped at home, and fails where tests have to run.</summary>
public sealed class ScreenFactAttribute : FactAttribute
{
    public ScreenFactAttribute()
    {
        if (!Display.IsThere && Environment.GetEnvironmentVariable("CI") != "true") Skip = "There is no screen.";
    }
}

/// <summary>Runs all tests that draw on one thread, since the graphics card listens to one only.</summary>
static class DrawingThread
{
    static readonly BlockingCollection<Action<Studio>> work = [];
    static readonly Lazy<Thread> thread = new(() =>
    {
        var thread = new Thread(Serve) { IsBackground = true };
        thread.Start();
        return thread;
    });

    /// <summary>Builds a world and looks at it. Fails if anything in it logs an error.</summary>
    internal static void Run(Action<World, Studio> look)
    {
        Assert.True(Display.IsThere, "There is no screen: start the tests under a virtual one.");
        _ = thread.Value;
        var done = new TaskCompletionSource();
        work.Add(studio =>
        {
            try
            {
                using var world = new World(seed: 1);
                var errors = new List<string>();
                world.Journal.WrittenAnywhere += r => { if (r.Kind is RecordKind.Error or RecordKind.Exception) errors.Add(r.Text + r.Trace); };
                look(world, studio);
                Assert.Empty(errors);
                done.SetResult();
            }
            catch (Exception e) { done.SetException(e); }
        });
        done.Task.GetAwaiter().GetResult();
    }

    /// <summary>The colours of a picture, told as "#RRGGBB".</summary>
    internal static Func<int, int, string> TakeColours(this Studio studio, int width = 1280, int height = 720)
    {
        using var picture = studio.Take(width, height);
        var pixels = new Color[width * height];
        picture.GetData(pixels);
        return (x, y) => pixels[y * width + x] is var c ? $"#{c.R:X2}{c.G:X2}{c.B:X2}" : "";
    }

    static void Serve()
    {
        using var studio = new Studio();
        foreach (var task in work.GetConsumingEnumerable()) task(studio);
    }
}
