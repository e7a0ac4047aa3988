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
        // A failure here isn't reported: Run loads the tables again, and fails with the same error.
        Task.Run(() => TableMan.Load(RefKind.Client));
    }

    /// <summary>Makes a game of the running world. Settings and the player's files lie in folder; without one, none are written.</summary>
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
        // Made now, so that the analytics services are ready when the player signs in.
        if (Outside.IsConnected) _ = Analy.In;
        ServerMan.In.Notices = new NetNotices();
        NetInit.In.onComplete += static () =>
        {
            if (!ServerMan.In.serverCreated) ServerMan.In.StartProcess(Client.In);
        };
    }
}
