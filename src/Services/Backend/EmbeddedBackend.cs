using LanternMarch.Network;
using LanternMarch.UserData;

namespace LanternMarch.Services;

/// <summary>The backend inside this program: the same rules as a hosted one, a real database, no network.</summary>
public sealed class EmbeddedBackend : IDisposable
{
    readonly Store store;

    EmbeddedBackend(Store store, int seed)
    {
        this.store = store;
        var signIn = new SignIn(store);
        var processions = new Lazy<Processions>(() => Processions.Of(store, seed));
        var profiles = new Profiles(processions);
        Faces = new(
            signIn, new Functions(store, signIn, processions, seed),
            new Documents(store, new WeeklyRankings(processions), new Leagues(processions), profiles, new Notices(processions)),
            new ChatChannels(new Realtime(store, profiles.GetStamp), processions)) { IsNear = true };
        // In the copy, letters may be unopened that the device remembers as opened. A new time of the last mail makes the game look into
        // the mailbox again.
        if (CopyTaken is { } time && signIn.User is { } user)
            Faces.Realtime.Set($"user/{user.Id}/status/mail", ConvertJsTime.ToJsTime(time.ToUniversalTime()));
    }

    /// <summary>The interfaces that the game uses it by.</summary>
    public Backend Faces { get; }

    /// <summary>
    /// Opens the saved game in a folder. Without one, all lasts as long as this object, and answers come in the next frame.
    /// The seed is for all that it draws. The host disposes it after the world.
    /// </summary>
    public static EmbeddedBackend Open(string? folder, int seed) =>
        new(Store.Open(folder == null ? null : Path.Combine(folder, "saved.db")), seed);

    /// <summary>When the copy was made that stands in for a damaged saved game; null if that is sound.</summary>
    public DateTime? CopyTaken => store.CopyTaken;

    /// <summary>Waits until everything is on the disk. For tests and benchmarks, whose games run faster than a disk writes.</summary>
    public void Settle() => store.Settle();

    /// <summary>What is saved of the player who is signed in.</summary>
    public UserDataCore ReadRecord()
    {
        var player = new Player(Faces.SignIn.User!.Id, store);
        player.Read();
        return player.Record;
    }

    public void Dispose() => store.Dispose();
}
