/*
 * Steps and draws a march with thirty extra animated fighters, and returns the middle one of 100
 * sorted frame times after 20 unmeasured frames.
 */
using System.Diagnostics;
using System.Numerics;
using LanternMarch.Desktop;
using LanternMarch.Desktop.Showcase;

namespace LanternMarch.Benchmark;

/// <summary>What the fullest fight may cost: the march, and thirty fighters more.</summary>
static class FieldFigure
{
    internal static double Measure(Studio studio)
    {
        using var world = new World();
        new SceneObject("Camera").Add<Camera>();
        MarchPage.Build();
        for (var i = 0; i < 30; i++)
        {
            // Fighters spread from x -7.5 to 7, in five rows from y -2.8 up to -1.4; fighter 7
            // stands at -4, -2.1.
            var place = new SceneObject("Fighter") { LocalPosition = new Vector3(i * 0.5f - 7.5f, i % 5 * 0.35f - 2.8f, 0) };
            // Higher rows get lower orders: fighter 7 gets -2.
            place.Add<Sorting>(s => (s.Layer, s.Order, s.AsOne) = ("Object_1", -i % 5, true));
            place.Add<SkeletonAnimation>(f => f.Skeleton = world.Content.Skeletons["darkKnight"]).State!.Set("move_01", loops: true);
        }
        for (var i = 0; i < 20; i++) Frame();
        var times = Enumerable.Range(0, 100).Select(_ => Frame()).Order().ToArray();
        return times[50];

        double Frame()
        {
            var watch = Stopwatch.StartNew();
            world.Step(1 / 60f);
            studio.Show();
            return watch.Elapsed.TotalMilliseconds;
        }
    }
}
