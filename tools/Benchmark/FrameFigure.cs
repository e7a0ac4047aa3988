/*
 * Measures a world's logic alone: it fills the world with moving objects, tweens and routines,
 * plays 5,000 frames unmeasured, then averages time and allocated bytes over 5,000 more. Nothing
 * is drawn. Tweens and routines both repeat, so the second pass still carries the whole load.
 */
using System.Diagnostics;
using System.Numerics;

namespace LanternMarch.Benchmark;

/// <summary>What a busy frame costs without its picture: 1,000 objects with an update each, 200 tweens, 100 routines.</summary>
static class FrameFigure
{
    const int Frames = 5000;

    sealed class Walker : Component
    {
        protected override void Update() => Object.LocalPosition += new Vector3(0.01f, 0, 0);
    }

    internal static (double Microseconds, double AllocatedBytes) Measure()
    {
        using var world = new World();
        Fill();
        Play(world, Frames);
        var (watch, bytes) = (Stopwatch.StartNew(), GC.GetAllocatedBytesForCurrentThread());
        Play(world, Frames);
        bytes = GC.GetAllocatedBytesForCurrentThread() - bytes;
        return (watch.Elapsed.TotalMicroseconds / Frames, (double)bytes / Frames);
    }

    static void Fill()
    {
        // Ten to a group, as actors and widgets are.
        SceneObject? group = null;
        for (var i = 0; i < 1000; i++)
        {
            // Object 0 is a root and the parent of 1 to 9, and object 10 starts the next group:
            // 100 roots with nine children each.
            var thing = new SceneObject($"Thing {i}", i % 10 == 0 ? null : group);
            if (i % 10 == 0) group = thing;
            var walker = thing.Add<Walker>();
            // One object in five makes 200 tweens, one in ten 100 routines.
            if (i % 5 == 0) thing.MoveLocalYTo(1, 0.5f).Ease(Ease.InOutQuad).Loop(yoyo: true);
            if (i % 10 == 0) walker.StartRoutine(Pulse(thing));
        }
    }

    static IEnumerator<Wait> Pulse(SceneObject thing)
    {
        while (true)
        {
            thing.LocalScale = new Vector3(1.1f);
            yield return Wait.Seconds(0.1f);
            thing.LocalScale = Vector3.One;
            yield return Wait.NextFrame;
        }
    }

    static void Play(World world, int frames)
    {
        for (var i = 0; i < frames; i++) world.Step(1 / 60f);
    }
}
