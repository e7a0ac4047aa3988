using LanternMarch.Battle;
using LanternMarch.Services;
using LanternMarch.UI;

namespace LanternMarch.Desktop;

/// <summary>
/// Plays the way to the march, and its first steps, in a game that nobody sees. Code is compiled when it first runs: otherwise each new
/// scene would halt the picture for a moment. It begins once the window is open: earlier it would only delay that.
/// </summary>
static class WarmUp
{
    const int Frames = 400;

    /// <summary>The way to the march first, as the player comes to that first; then the screens.</summary>
    internal static void Run()
    {
        PlayStart();
        ScreenWarmUp.Run();
    }

    static void PlayStart()
    {
        using var backend = EmbeddedBackend.Open(folder: null, seed: 1);
        using var world = new World();
        GameStart.Run(backend: backend.Faces, outside: new StandIns().Faces);
        SceneMan.In.ChangeScene(SceneKind.Intro);
        var painter = new Painter();
        for (var frame = 0; frame < Frames; frame++)
        {
            if (GameLoading.In?.Object.FindDown<TextButton>() is { IsActive: true }) GameLoading.In.OnButtonStart();
            // The opening story would take up all the frames.
            UIID.Pop_Intro.CloseAll();
            world.Step(1 / 60f);
            painter.Collect();
        }
    }
}
