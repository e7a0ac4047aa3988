using LanternMarch.Network;
using LanternMarch.Tables;
using LanternMarch.UI;
using LanternMarch.UserData;

namespace LanternMarch;

/// <summary>
/// Opens every screen with all its tabs once, in a game that is never shown. This has their code compiled, which would otherwise halt the
/// picture for a moment when the player first opens a screen.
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
        LocalData.In.Open("warmup");
        // An empty mailbox would leave out most of its screen's code.
        foreach (var id in MsgTemplate.Db.data.Keys.Where(ItemBox.Db.data.ContainsKey).Take(2))
            Mails.CreateFromTable(id).AttachBox(id).Post(MailMan.In.GetMails(), TimeSvr.NowJs);
        Logic_UserTeam.In.Init();
        new SceneObject("Camera").Add<Camera>();
        UICanvas.Make();
        var painter = new Painter();
        foreach (var id in Enum.GetValues<UIID>())
        {
            if (!id.IsBuilt()) continue;
            // Some screens fail, as they are opened without their parameter. Only the log of this hidden game tells.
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
