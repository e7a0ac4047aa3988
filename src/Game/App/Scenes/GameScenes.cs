using LanternMarch.Battle;
using LanternMarch.GM;

namespace LanternMarch;

/// <summary>Registers the scenes. Each begins with a camera, a canvas for screens, and the mode that leads on from there.</summary>
static class GameScenes
{
    internal static void Enter()
    {
        Add<Logo>(SceneKind.Logo);
        Add<Intro>(SceneKind.Intro);
        Add<Login>(SceneKind.Login);
        Add<GM.Game>(SceneKind.Game);
        Add<Logout>(SceneKind.Logout);
        Add<LocalPlay>(SceneKind.LocalPlay);
    }

    static void Add<T>(SceneKind kind) where T : GameMode, new() => World.Current.Scenes.Register($"{kind}", () =>
    {
        var camera = new SceneObject("Camera");
        if (kind != SceneKind.Game) camera.Add<Camera>();
        else
        {
            camera.Add<CameraController>();
            new SceneObject("Field").Add<StageMan>();
        }
        UICanvas.Make();
        new SceneObject($"{kind}").Add<T>();
    });
}
