using System.Diagnostics;
using LanternMarch.Desktop;
using LanternMarch.Gallery;

namespace LanternMarch.Benchmark;

/// <summary>What the fullest fight costs: thirty fighters, their effects and bars, and the interface.</summary>
static class FightFigures
{
    const int Frames = 300;

    /// <summary>The middle frame's time and draw calls, the calls of the dearest one, and the bytes that each allocates.</summary>
    internal static (double Milliseconds, double DrawCalls, double MostDrawCalls, double AllocatedBytes) Measure(Studio studio)
    {
        using var world = new World(seed: 1);
        GameStart.Run();
        new SceneObject("Camera").Add<Camera>();
        GTimer.speed = 1;
        FightPage.Build();
        // Not measured, since effects are loaded when they are first seen.
        for (var i = 0; i < Frames; i++) Play();
        var bytes = GC.GetAllocatedBytesForCurrentThread();
        var (times, calls) = (new double[Frames], new double[Frames]);
        for (var i = 0; i < Frames; i++) (times[i], calls[i]) = Play();
        bytes = GC.GetAllocatedBytesForCurrentThread() - bytes;
        return (times.Order().ElementAt(Frames / 2), calls.Order().ElementAt(Frames / 2), calls.Max(), bytes / Frames);

        (double, double) Play()
        {
            var watch = Stopwatch.StartNew();
            world.Step(1 / 60f);
            studio.Renderer.Draw();
            var drawn = studio.GraphicsDevice.Metrics.DrawCount;
            studio.GraphicsDevice.Present();
            return (watch.Elapsed.TotalMilliseconds, drawn);
        }
    }
}
