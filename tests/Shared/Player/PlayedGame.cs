using LanternMarch.Network;
using LanternMarch.Services;
using LanternMarch.UserData;

namespace LanternMarch.Testing;

/// <summary>A game in which the player has logged in.</summary>
public class PlayedGame : TestWorld
{
    const int Patience = 3000;

    readonly EmbeddedBackend backend;

    /// <summary>The game may see the backend through other faces.</summary>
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

    /// <summary>The disk keeps up with frames that are played faster than they last.</summary>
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
            if (frames == Patience) throw new TimeoutException("It took too long.");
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

    /// <summary>Sends the player a bag by mail.</summary>
    public void Post(string title, RewardBox rewards)
    {
        var letter = new Mail { ["uid"] = User, sent = TimeSvr.NowJs }.SetTag(Mail.Tag.post)
            .SetFreeBody(title, "", "Sally", expSec: 86400).AttachRewardBox(rewards);
        backend.Faces.Documents.Merge($"posts/{backend.Faces.Realtime.NewKey()}", letter);
        backend.Faces.Realtime.Set($"user/{User}/status/mail", letter.sent);
    }

    /// <summary>Lets the player take a letter with all that.</summary>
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
