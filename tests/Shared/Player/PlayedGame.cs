using LanternMarch.Network;
using LanternMarch.Services;
using LanternMarch.UserData;

namespace LanternMarch.Testing;

/// <summary>A game in which the player has logged in.</summary>
public class PlayedGame : TestWorld
{
    const int MostFrames = 3000;

    readonly EmbeddedBackend backend;

    /// <summary>With faces given, the game uses those in place of the backend's own: a test can slow its answers down.</summary>
    public PlayedGame(EmbeddedBackend backend, DateTime? start = null, Backend? faces = null)
    {
        this.backend = backend;
        World.Clock.UtcNow = start ?? World.Clock.UtcNow;
        GameStart.Run(backend: faces ?? backend.Faces);
        GM.LocalPlay.SignIn();
        PlayUntil(() => Client.AllReady);
    }

    public static UserDataCore Record => UserDataMan.data;

    public new World World => base.World;

    string User => backend.Faces.SignIn.User!.Id;

    /// <summary>Starts all that a game scene starts, but the field.</summary>
    public void Begin()
    {
        Logic_UserTeam.In.Init();
        AlarmMan.In.Init();
        NotiMan.In.Init();
        CondiMan.Init();
        MailMan.In.Init();
        EventMan.In.Init();
    }

    public new string[] TakeErrors() => base.TakeErrors();

    /// <summary>Waits for the disk in each frame, since frames pass faster here than in a real game.</summary>
    public new void Play(double seconds = 0)
    {
        for (var end = World.Clock.RealNow + seconds; World.Clock.RealNow <= end;)
        {
            backend.Faces.Functions.Settle();
            base.Play();
        }
    }

    public void PlayUntil(Func<bool> isDone)
    {
        for (var frames = 0; !isDone(); frames++)
        {
            if (frames == MostFrames) throw new TimeoutException("It took too long.");
            // On a busy machine other threads fall behind frames that cost nothing.
            if (frames > 100) Thread.Sleep(1);
            Play();
        }
    }

    /// <summary>Hides the window for a while.</summary>
    public void LookAway(TimeSpan span)
    {
        World.TellBackground(isHidden: true);
        World.Clock.UtcNow += span;
        World.TellBackground(isHidden: false);
        Play(0.2);
    }

    /// <summary>Sends the player rewards by mail.</summary>
    public void Post(string title, RewardBox rewards)
    {
        var letter = new Mail { ["uid"] = User, sent = TimeSvr.NowJs }.SetTag(Mail.Tag.post)
            .SetFreeBody(title, "", "Sally", expSec: 86400).AttachRewardBox(rewards);
        backend.Faces.Documents.Merge($"posts/{backend.Faces.Realtime.NewKey()}", letter);
        backend.Faces.Realtime.Set($"user/{User}/status/mail", letter.sent);
    }

    /// <summary>Sends the player rewards by mail, and has him take them.</summary>
    public void Receive(RewardBox rewards)
    {
        Post("For the road", rewards);
        Play(0.1);
        MailMan.In.SyncMail();
        Play(0.1);
        MailMan.In.ReceiveAll();
        Play(0.1);
    }

    /// <summary>Changes what is saved of the player: the next game begins with it.</summary>
    public void Change(Action<UserDataCore> change) => backend.Change(change);

    /// <summary>What is saved of the player.</summary>
    public UserDataCore Saved() => backend.ReadRecord();
}
