using System.Runtime.InteropServices;
using LanternMarch.Services;
using Microsoft.Xna.Framework.Graphics;

namespace LanternMarch.Desktop;

/// <summary>Runs a world in a window of this machine.</summary>
static class Host
{
    /// <summary>Does a program's work, and gives its exit code. What keeps it from running is told in a plain sentence.</summary>
    public static int Run(Action work)
    {
        if (!Display.IsThere)
        {
            Console.Error.WriteLine("Lantern March needs a screen, and there is none here.");
            return 1;
        }
        try
        {
            work();
            return 0;
        }
        // A condition is asked before the window is closed, and closing one that never got its graphics card may hang.
        catch (Exception e) when (Explains(e)) { return 1; }
    }

    /// <summary>Tells why the program can't run, if that is known: also on the screen, since a double click brings no console.</summary>
    static bool Explains(Exception e)
    {
        var why = e is NoSuitableGraphicsDeviceException ? "It found no OpenGL driver for this machine's graphics card."
            : e is InvalidDataException or SavedGameException ? e.Message
            : null;
        if (why == null) return false;
        var sentence = $"Lantern March can't run. {why}";
        Console.Error.WriteLine(sentence);
        // The window has told of a saved game already, and nobody watches a build server's screen.
        if (e is not SavedGameException && Environment.GetEnvironmentVariable("CI") != "true") Sdl.ShowError(sentence);
        return true;
    }

    /// <summary>
    /// Plays until the window is closed, and tells whether a new game shall follow. Opened is called once the window stands, to start a game
    /// and load its first scene.
    /// </summary>
    public static bool Play(Action<World, WorldWindow> opened)
    {
        GameStart.ReadAhead();
        using var world = new World(seed: Environment.TickCount) { Language = Machine.Language };
        Errors.Follow(world);
        using var window = new WorldWindow(world);
        Device.Current = new ThisDevice(window);
        window.Opened += () => opened(world, window);
        // A signal to end the program ends the game, which saves itself first.
        using var terminated = PosixSignalRegistration.Create(PosixSignal.SIGTERM, Quit);
        using var interrupted = PosixSignalRegistration.Create(PosixSignal.SIGINT, Quit);
        window.Run();
        return world.RestartRequested;

        void Quit(PosixSignalContext signal)
        {
            signal.Cancel = true;
            world.Quit();
        }
    }
}
