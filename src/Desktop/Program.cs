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
                catch (SavedGameException e) { Refuse(options.Folder, e); }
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
        World.Current.Content.Check();
        var services = new StandIns(options.Folder, options.Trouble);
        GameStart.Run(options.Folder, backend.Faces with { CheckDependencies = services.CheckDependencies }, services.Faces);
        AppMan.In.SetDevMode(options.IsDev);
        AppMan.In.StartCrashReports();
        window.FramesPerPicture = options.FramesPerPicture;
        window.Closing = () => AppMan.In.FinishGame(GM.Logout.Mode.Quit);
        SceneMan.In.ChangeScene(options.Scene);
        if (backend.CopyTaken is { } time) TellOfCopy($"{time:yyyy-MM-dd HH:mm}");
        Task.Run(DressRehearsal.Play);
    }

    /// <summary>Says in the window why there is no game: who starts it from his desktop sees no console.</summary>
    static void Refuse(string folder, SavedGameException why)
    {
        GameStart.Run(folder);
        new SceneObject("Camera").Add<Camera>();
        PopupMsg.Notice(why.Say(), StringTools.ToLangSys(1140), World.Current.Quit);
    }

    static void TellOfCopy(string time) => PopupMsg.Notice(Kit.Say(
        $"Your saved game was damaged or lost. You go on from its copy of {time}.\nWhatever was left of it is kept beside it.",
        $"저장된 게임이 손상되었거나 없어져 {time}의 사본으로 이어 갑니다.\n남은 파일은 그 옆에 두었습니다."));
}
