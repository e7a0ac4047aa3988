using LanternMarch.Services;
using LanternMarch.UI;

namespace LanternMarch.Desktop;

/// <summary>The game.</summary>
static class Program
{
    static int Main(string[] args)
    {
        if (Options.Read(args) is { } options) return Host.Run(() => Play(options));
        Console.Error.WriteLine(Options.Help);
        return 2;
    }

    internal static void Play(Options options, Action<World, WorldWindow>? watch = null)
    {
        // The saved game is read and checked while the window opens.
        var opening = Task.Run(() => EmbeddedBackend.Open(options.Folder, Environment.TickCount));
        try
        {
            Host.Play((world, window) =>
            {
                watch?.Invoke(world, window);
                try { Begin(options, opening.GetAwaiter().GetResult(), window); }
                catch (InvalidDataException e) { Refuse(e.Message); }
            });
            // Throws again what it was refused for, for whoever started it in a console.
            opening.GetAwaiter().GetResult();
        }
        finally
        {
            if (opening.IsCompletedSuccessfully) opening.Result.Dispose();
        }
    }

    static void Begin(Options options, EmbeddedBackend backend, WorldWindow window)
    {
        var services = new StandIns(options.Folder, options.Trouble);
        GameStart.Run(options.Folder, backend.Faces with { CheckDependencies = services.CheckDependencies }, services.Faces);
        AppMan.In.SetDevMode(options.IsDev);
        AppMan.In.StartCrashReports();
        window.Closing = () => AppMan.In.FinishGame(GM.Logout.Mode.Quit);
        SceneMan.In.ChangeScene(options.Scene);
        Task.Run(DressRehearsal.Play);
    }

    /// <summary>Says in the window why there is no game: who starts it from his desktop sees no console.</summary>
    static void Refuse(string why)
    {
        GameStart.Run();
        new SceneObject("Camera").Add<Camera>();
        PopupMsg.Notice(why, StringTools.ToLangSys(1140), World.Current.Quit);
    }
}
