/*
 * Sets up a fight from names: fresh player data, a new camera, scenery, hunters and foes, in that
 * order, and only then starts the mode. The camera follows the stage's first actor, who also
 * speaks.
 */
using System.Numerics;
using LanternMarch.Battle;
using LanternMarch.UserData;

namespace LanternMarch.Gallery;

/// <summary>Fights to look at, with the interface around them.</summary>
static class ArenaPage
{
    [Page("arena")]
    internal static void Build() => Open(["darkKnight", "bringer"], "dosan", "moon", "100 100 110 120 130 140");

    /// <summary>
    /// hunters needs at least one name, and foes are actor ids parted by single spaces.
    /// </summary>
    internal static CameraController Open(string[] hunters, string place, string variant, string foes)
    {
        UserDataMan.ConnectData(new UserDataCore());
        UserDataMan.data.SetStartData();
        Camera.Main!.Object.Destroy();
        var camera = new SceneObject("Eye").Add<CameraController>();
        camera.CameraInit(CAMERA_STATE.TRACKING, new(0, -0.4f, 0), null, default);
        Scenery.Make(Place.Get(place), Place.Get(place).Variant(variant));
        Arena.Open(hunters);
        // Foes stand 0.7 apart from x = 2, those on the ground in three rows at -1, -1.5 and -2.
        // The fifth gets x = 4.8 and, on the ground, y = -1.5.
        foreach (var (i, foe) in foes.Split(' ').Index()) Arena.Meet(foe, 2 + i * 0.7f, Tables.Actor.Get(foe)!.location == LOCATION.SKY ? 1.3f : -1 - i % 3 * 0.5f);
        StageMan.In.StartCurMode();
        camera.SetTarget(StageMan.In.actors[0].Object);
        StageMan.In.actors[0].talkBox.CreateTalkBox(hunters[0], "They fly. I do not.", 5, 0);
        return camera;
    }
}
