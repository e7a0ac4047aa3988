using LanternMarch.Battle;
using LanternMarch.Services;
using LanternMarch.UI;

namespace LanternMarch.Desktop;

/// <summary>
/// Plays the way to the march, and its first steps, in a game that nobody sees. Code is compiled when it first runs: each scene would halt
/// the picture for a moment. It begins when the window stands, since it would only make that wait.
/// </summary>
static class WarmUp
{
    const int Frames = 400;

    /// <summary>First what the player comes to first.</summary>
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
            // The story would take all the time.
            UIID.Pop_Intro.CloseAll();
            world.Step(1 / 60f);
            painter.Collect();
        }
    }
}
