using LanternMarch.Network;
using LanternMarch.UI;
using LanternMarch.UserData;

namespace LanternMarch;

/// <summary>
/// Opens every screen with all its tabs once, in a game that nobody sees. Code is compiled when it first runs: a popup would halt the
/// picture for a moment the first time, and now doesn't.
/// </summary>
public static class ScreenWarmUp
{
    public static void Run()
    {
        PacketDef.WarmUp();
        using var world = new World();
        GameStart.Run();
        var player = new UserDataCore();
        player.SetStartData();
        UserDataMan.ConnectData(player);
        Logic_UserTeam.In.Init();
        new SceneObject("Camera").Add<Camera>();
        UICanvas.Make();
        var painter = new Painter();
        foreach (var id in Enum.GetValues<UIID>())
        {
            if (!id.IsBuilt()) continue;
            // Some miss what they are usually opened with, and fail; only this game's own log tells.
            var screen = id.Open();
            Look();
            foreach (var tabs in screen?.Object.FindAllDown<TabRow>() ?? [])
                for (var tab = 0; tab < tabs.Tabs.Count; tab++)
                {
                    screen!.Guard(() => tabs.Open = tab);
                    Look();
                }
            id.CloseAll();
        }

        void Look()
        {
            world.Step(1 / 60f);
            painter.Collect();
        }
    }
}
