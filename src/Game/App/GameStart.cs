using LanternMarch.Network;
using LanternMarch.Tables;
using LanternMarch.UI;
using LanternMarch.UserData;

namespace LanternMarch;

/// <summary>What every game does before its first scene, whoever hosts it.</summary>
public static class GameStart
{
    /// <summary>Begins to read the content on other threads. A host that opens a window first gains that time.</summary>
    public static void ReadAhead()
    {
        ContentFolder.Nearest.ReadAhead();
        // Should it fail, then Run fails the same way and tells.
        Task.Run(() => TableMan.Load(RefKind.Client));
    }

    /// <summary>Turns the running world into a game. It remembers the player in that folder; without one, only while it runs.</summary>
    public static void Run(string? folder = null, Backend? backend = null, Outside? outside = null)
    {
        if (folder != null)
        {
            // First of all, since the player's language stands there.
            Settings.Open(Path.Combine(folder, "settings.json"));
            LocalData.In.folder = folder;
        }
        if (backend != null) Backend.Connect(backend);
        if (outside != null) Outside.Connect(outside);
        TableMan.Load(RefKind.Client);
        ResourceMan.In.LoadAllPrefabs([.. EffectTemplates.All, .. Battle.BattleTemplates.All]);
        ScreenTable.Enter();
        GameScenes.Enter();
        TimeKeeper.Make();
        _ = AppMan.In;
        // Or those who count players would not be ready yet when he signs in.
        if (Outside.IsConnected) _ = Analy.In;
        ServerMan.In.Notices = new NetNotices();
        NetInit.In.onComplete += static () =>
        {
            if (!ServerMan.In.serverCreated) ServerMan.In.StartProcess(Client.In);
        };
    }
}
