using System.Diagnostics;
using LanternMarch.Desktop;
using LanternMarch.Gallery;
using LanternMarch.UI;
using static LanternMarch.Engine.Parts;

namespace LanternMarch.Benchmark;

/// <summary>How long the player waits for a popup, up to its quads, and what it costs to scroll a long list.</summary>
static class ScreenFigures
{
    const int Rows = 300, Frames = 1000;

    static readonly Painter painter = new();

    /// <summary>In a process of its own, where no popup was opened before: the dearest one, for the first time and then again.</summary>
    internal static (double First, double Again) MeasurePopups()
    {
        var figures = FreshProcess.Measure("--popups");
        return (figures[0], figures[1]);
    }

    /// <summary>Opens all popups twice, and prints the longest that each time took in milliseconds.</summary>
    internal static void ShowPopups()
    {
        GameStart.ReadAhead();
        Task.Run(WarmUp.Run);
        // No player opens one before he has seen the logo and the title, and come to the march.
        Thread.Sleep(3000);
        using var world = Begin();
        UICanvas.Make();
        Players.OwnerOfEverything();
        UIID[] popups = [.. Enum.GetValues<UIID>().Where(id => id.IsBuilt() && UIDef.Get(id)!.option.HasVal(UIOpt.PopAni))];
        FreshProcess.Print(popups.Max(Open), popups.Max(Open));

        double Open(UIID id)
        {
            var param = ScreenPages.OpenedWith(id);
            var watch = Stopwatch.StartNew();
            id.Open(param);
            Show(world);
            var taken = watch.Elapsed.TotalMilliseconds;
            id.CloseAll();
            Show(world);
            return taken;
        }
    }

    /// <summary>Microseconds of a frame in which the wheel moves a list.</summary>
    internal static double MeasureList()
    {
        using var world = Begin();
        LongList list;
        new SceneObject("List").Add<Canvas>().With(Scroll(list = LongList(rowHeight: 40, gap: 4)).Size(344, 480));
        list.Show(Enumerable.Range(0, Rows), (ValueRow row, int i) => row.Show("Attack", "12,840"));
        Turn();
        var watch = Stopwatch.StartNew();
        Turn();
        return watch.Elapsed.TotalMicroseconds / Frames;

        void Turn()
        {
            world.Input.Move(new(640, 360));
            for (var i = 0; i < Frames; i++)
            {
                world.Input.Wheel(i % 200 < 100 ? -1 : 1);
                Show(world);
            }
        }
    }

    static World Begin()
    {
        var world = new World(seed: 1);
        GameStart.Run();
        new SceneObject("Camera").Add<Camera>();
        return world;
    }

    static void Show(World world)
    {
        world.Step(1 / 60f);
        painter.Collect();
    }
}
