/*
 * Starts the game against a given backend, signs a guest in and plays frames until the client is
 * ready. The backend belongs to the caller, who can open several games on it one after another.
 * Post and Saved go straight to the backend, past the game, so that tests can give and check
 * without relying on the client's own record.
 */
using LanternMarch.Network;
using LanternMarch.UserData;

namespace LanternMarch.Services.Tests;

/// <summary>A game in which the player has logged in.</summary>
public class PlayedGame : TestWorld
{
    /// <summary>
    /// Counted in frames, not in seconds.
    /// </summary>
    const int Patience = 600;

    readonly EmbeddedBackend backend;

    public PlayedGame(EmbeddedBackend backend, DateTime? start = null)
    {
        this.backend = backend;
        // The clock is set before the game starts, so that the login already happens at the wanted
        // time.
        World.Clock.UtcNow = start ?? World.Clock.UtcNow;
        GameStart.Run(backend: backend.Faces);
        backend.Faces.SignIn.AsGuest();
        ServerMan.In.StartProcess(Client.In);
        PlayUntil(() => Client.AllReady);
    }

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

    public static UserDataCore Record => UserDataMan.data;

    public new World World => base.World;

    public new string[] TakeErrors() => base.TakeErrors();

    public new void Play(double seconds = 0) => base.Play(seconds);

    /// <summary>
    /// The condition is checked before each frame, so one that already holds costs none. After 600
    /// frames without success it throws, and the test can't hang.
    /// </summary>
    public void PlayUntil(Func<bool> isDone)
    {
        for (var frames = 0; !isDone(); frames++)
            if (frames == Patience) throw new TimeoutException("It took too long.");
            else Play();
    }

    /// <summary>Sends the player a bag by mail.</summary>
    public void Post(RewardBox rewards)
    {
        var (now, user) = (TimeSvr.NowJs, backend.Faces.SignIn.User!.Id);
        var letter = new Mail { ["uid"] = user }.SetTag(Mail.Tag.post).SetFreeBody("For the road", "", "Sally", 86400).AttachRewardBox(rewards);
        letter.sent = now;
        backend.Faces.Documents.Merge($"posts/{now}", letter);
        // The stamp comes last: it makes the game look for mail, and the letter must be there by
        // then. Both use the same now.
        backend.Faces.Realtime.Set($"user/{user}/status/mail", now);
    }

    /// <summary>What is saved of the player.</summary>
    public UserDataCore Saved()
    {
        var saved = new UserDataCore();
        // Reads each section's document and imports it into an empty record. A section without a
        // document throws here.
        saved.ForEachData((section, _) => saved.Import([KeyValuePair.Create(section, Read(section))]));
        return saved;

        System.Text.Json.JsonElement Read(string section) =>
            backend.Faces.Documents.Get($"{section}/{backend.Faces.SignIn.User!.Id}").Result!.Value;
    }
}
