using System.Diagnostics;

namespace LanternMarch.Benchmark;

/// <summary>Thirty fighters on the move: their animations, their bones, and the quads of all their parts.</summary>
static class SkeletonFigure
{
    const int Frames = 2000;

    /// <summary>Microseconds a frame, in the best of several tries: the others were disturbed.</summary>
    internal static double Measure()
    {
        using var world = new World();
        new SceneObject("Camera").Add<Camera>();
        var figures = world.Content.Skeletons.Values.Where(s => s.Animations.Any(a => a.Name == "move_01")).ToArray();
        for (var i = 0; i < 30; i++)
        {
            var place = new SceneObject("Fighter") { LocalPosition = new(i * 0.4f - 6, 0, 0) };
            place.Add<SkeletonAnimation>(f => f.Skeleton = figures[i % figures.Length]).State!.Set("move_01", loops: true);
        }
        var painter = new Painter();
        return Enumerable.Range(0, 8).Min(_ =>
        {
            var watch = Stopwatch.StartNew();
            for (var i = 0; i < Frames; i++)
            {
                world.Step(1 / 60f);
                painter.Collect();
            }
            return watch.Elapsed.TotalMicroseconds / Frames;
        });
    }
}
