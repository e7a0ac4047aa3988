using LanternMarch.Battle;
using LanternMarch.UserData;

namespace LanternMarch.Gallery;

static class ArenaPage
{
    [Page("arena")]
    internal static void Build()
    {
        UserDataMan.ConnectData(new UserDataCore());
        UserDataMan.data.SetStartData();
        Camera.Main!.Object.Destroy();
        var camera = new SceneObject("Eye").Add<CameraController>();
        camera.CameraInit(CAMERA_STATE.TRACKING, new(0, -0.4f, 0), null, default);
        Scenery.Make(Place.Get("dosan"), Place.Get("dosan").Variant("moon"));
        Arena.Open("darkKnight", "bringer");
        string[] foes = ["100", "100", "110", "120", "130", "140"];
        for (var i = 0; i < foes.Length; i++) Arena.Meet(foes[i], 2 + i * 0.7f, foes[i] == "140" ? 1.3f : -1 - i % 3 * 0.5f);
        StageMan.In.StartCurMode();
        camera.SetTarget(StageMan.In.actors[0].Object);
    }
}
