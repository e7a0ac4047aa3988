using LanternMarch.Network;
using LanternMarch.UserData;

namespace LanternMarch.Services.Tests;

/// <summary>A player who has logged in as the game does, to a backend in memory.</summary>
public abstract class ClientTest : TestWorld
{
    readonly EmbeddedBackend backend = EmbeddedBackend.Open(folder: null, seed: 1);

    protected ClientTest()
    {
        GameStart.Run(backend: backend.Faces);
        backend.Faces.SignIn.AsGuest();
        ServerMan.In.StartProcess(Client.In);
        PlayUntil(() => Client.AllReady);
        Logic_UserTeam.In.Init();
        AlarmMan.In.Init();
        NotiMan.In.Init();
        CondiMan.Init();
        Play(0.1);
    }

    protected static UserDataCore Record => UserDataMan.data;

    protected void PlayUntil(Func<bool> isDone)
    {
        for (var frames = 0; !isDone(); frames++)
            if (frames > 600) throw new TimeoutException("It took too long.");
            else Play();
    }

    public override void Dispose()
    {
        base.Dispose();
        backend.Dispose();
    }
}
