using System.Diagnostics;
using LanternMarch.Battle;
using LanternMarch.Desktop;
using LanternMarch.UI;
using Microsoft.Xna.Framework;

namespace LanternMarch.Benchmark;

/// <summary>How long a player waits, from the start of the program to the march.</summary>
static class StartFigures
{
    internal sealed record Times(double ToLogo, double ToStage, double LongestFrame);

    /// <summary>The middle one of five starts, each in a process of its own: the first of all also reads the disk.</summary>
    internal static Times Measure()
    {
        var starts = Enumerable.Range(0, 5).Select(_ => Start()).ToArray();
        return new(Middle(times => times.ToLogo), Middle(times => times.ToStage), Middle(times => times.LongestFrame));

        double Middle(Func<Times, double> figure) => starts.Select(figure).Order().ElementAt(2);
    }

    static Times Start()
    {
        var figures = FreshProcess.Measure("--start");
        return new(figures[0], figures[1], figures[2]);
    }

    /// <summary>Starts the game as a new player would, presses start at once, and prints the figures when the march begins.</summary>
    internal static void Play()
    {
        var folder = Directory.CreateTempSubdirectory();
        Desktop.Program.Play(new() { Folder = folder.FullName }, (world, window) => world.Each(Phase.Contacts, new Watcher(world, window).Look));
        folder.Delete(recursive: true);
    }

    sealed class Watcher(World world, WorldWindow window)
    {
        readonly Stopwatch frame = new(), press = new();
        double toLogo, longest;

        internal void Look()
        {
            // Without this, pictures would queue up where the processor draws them, and one frame would pay for many.
            window.GraphicsDevice.GetBackBufferData(new Rectangle(0, 0, 1, 1), new Color[1], 0, 1);
            // A frame is on the screen when the next one begins.
            if (toLogo == 0 && world.Scenes.Find<GM.Logo>() is { isShown: true }) toLogo = (DateTime.Now - Process.GetCurrentProcess().StartTime).TotalMilliseconds;
            if (toLogo > 0 && frame.IsRunning && frame.Elapsed.TotalMilliseconds > longest) longest = frame.Elapsed.TotalMilliseconds;
            frame.Restart();
            if (!press.IsRunning && GameLoading.In?.Object.FindDown<TextButton>() is { IsActive: true } start)
            {
                world.Input.Click(start);
                press.Start();
            }
            // The story before the first march isn't part of the wait.
            UIID.Pop_Intro.CloseAll();
            if (world.QuitRequested || world.Scenes.Find<StageMan>()?.isStageReady != true) return;
            FreshProcess.Print(toLogo, press.Elapsed.TotalMilliseconds, longest);
            world.Quit();
        }
    }
}
