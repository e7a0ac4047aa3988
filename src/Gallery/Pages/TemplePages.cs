using LanternMarch.Battle;

namespace LanternMarch.Gallery;

/// <summary>The temple with its screen: first the popup that presents both sides, then the fight.</summary>
static class TemplePages
{
    [Page("temple_fight")]
    internal static void Fight()
    {
        Players.Fighting(stage: 60);
        Camera.Main!.Object.Destroy();
        new SceneObject("Eye").Add<CameraController>();
        UICanvas.Make();
        BattlePools.Open();
        StageMan.In.GameInit();
        Logic_GameDun.In.curLv = 6;
        StageMan.In.Begin(GAME_MODE.Dun, 62.4f);
    }
}
