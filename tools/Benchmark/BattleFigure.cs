/*
 * Steps the full fight for 1,200 frames twice with the same local function and averages only the
 * second pass, which keeps first-use loading and compiling largely out of both figures.
 */
using System.Diagnostics;
using LanternMarch.Gallery;

namespace LanternMarch.Benchmark;

/// <summary>What the fullest fight's logic costs at triple speed, without a picture.</summary>
static class BattleFigure
{
    const int Frames = 1200;

    internal static (double Microseconds, double AllocatedBytes) Measure()
    {
        using var world = new World(seed: 1);
        GameStart.Run();
        new SceneObject("Camera").Add<Camera>();
        FightPage.Build("full", speed: 3);
        Play();
        var bytes = GC.GetAllocatedBytesForCurrentThread();
        var watch = Stopwatch.StartNew();
        Play();
        return (watch.Elapsed.TotalMicroseconds / Frames, (GC.GetAllocatedBytesForCurrentThread() - bytes) / (double)Frames);

        void Play()
        {
            // A pass covers 20 seconds of world time.
            for (var i = 0; i < Frames; i++) world.Step(1 / 60f);
        }
    }
}
