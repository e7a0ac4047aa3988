using LanternMarch.Desktop;
using LanternMarch.Network;
using LanternMarch.Services;

namespace LanternMarch.Workshop;

/// <summary>Where developers try things. The saved game lies in a folder of its own, apart from that of the real game.</summary>
static class Program
{
    static int Main(string[] args) => Host.Run(() =>
    {
        if (args is ["--pictures", var target])
        {
            Pictures.Save(target);
            return;
        }
        var folder = Path.Combine(Machine.Folder, "workshop");
        using var backend = EmbeddedBackend.Open(folder, Environment.TickCount);
        Host.Play((_, window) =>
        {
            Begin(folder, backend.Faces);
            window.Input.OtherKey += static key => Keys.Press((char)key);
            window.Closing = static () => AppMan.In.FinishGame(GM.Logout.Mode.Quit);
            Room.Open(RoomList.Name);
        });
    });

    /// <summary>Starts a game with all that the workshop adds, and signs its player in.</summary>
    internal static void Begin(string? folder, Backend backend)
    {
        GameStart.Run(folder, backend, new StandIns(folder).Faces);
        AppMan.In.SetDevMode(true);
        Screens.Enter();
        foreach (var room in RoomList.Rooms) room.Register();
        GM.LocalPlay.SignIn();
    }
}
