using LanternMarch.Network;
using LanternMarch.Network.Packet;
using LanternMarch.UserData;

namespace LanternMarch.Services.Tests;

/// <summary>A game whose guest is signed in to a backend in memory, and a record of his to compare with the backend's.</summary>
public abstract class BackendTest : TestWorld
{
    readonly EmbeddedBackend backend = EmbeddedBackend.Open(folder: null, seed: 1);

    protected BackendTest()
    {
        GameStart.Run(backend: backend.Faces);
        backend.Faces.SignIn.AsGuest();
        ServerMan.In.CreateServer(SvrKind.Local, Client, new("1.0", log_level: 0));
    }

    private protected TestClient Client { get; } = new();

    /// <summary>The player's record as the game holds it, from the last login.</summary>
    protected UserDataCore Record { get; private set; } = new();

    /// <summary>The sum of what he owns.</summary>
    protected StatTeam Team => TeamStage.SumUp(Record);

    protected static long Now => TimeSvr.NowJs;

    protected LoginRes Login()
    {
        var res = Ask<LoginRes>(PID.Login, new LoginReq { market = "Local" });
        Record = new();
        Record.Import(res.db);
        return res;
    }

    /// <summary>What is saved of him.</summary>
    protected UserDataCore Saved()
    {
        var saved = new UserDataCore();
        saved.Import(Ask<LoginRes>(PID.Login, new LoginReq()).db);
        return saved;
    }

    /// <summary>Sends a request and plays until its reply is here.</summary>
    protected T Ask<T>(PID pid, ReqData req) where T : ResData
    {
        T? answer = null;
        ServerMan.In.SendReq(pid, req, (_, _, res) => answer = (T)res!);
        for (var frames = 0; answer == null && frames < 60; frames++) Play();
        return answer ?? throw new TimeoutException($"{pid} was not answered.");
    }

    /// <summary>Changes the saved record behind the game's back.</summary>
    protected void Give(Action<UserDataCore> change)
    {
        var saved = Saved();
        change(saved);
        foreach (var (section, json) in saved.Export())
        {
            FirebaseDb.In.Delete($"{section}/{backend.Faces.SignIn.User!.Id}");
            FirebaseDb.In.Merge($"{section}/{backend.Faces.SignIn.User!.Id}", json);
        }
        Login();
    }

    public override void Dispose()
    {
        base.Dispose();
        backend.Dispose();
    }
}

sealed class TestClient : IClient
{
    public bool isActivated => true;
    public void Flush() => PackMan.In.Flush(fasttrack: true);
    public void Logout() { }
}
