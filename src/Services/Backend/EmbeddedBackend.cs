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
        var company = new Lazy<Company>(() => Company.Of(store, seed));
        var profiles = new Profiles(company);
        Faces = new(
            signIn, new Functions(store, signIn, company, seed),
            new Documents(store, new Boards(company), new Leagues(company), profiles, new Notices(company)),
            new Lanes(new Realtime(store, profiles.GetStamp), company)) { IsNear = true };
        // Letters that the device knows as opened may be closed again: news of mail has it look.
        if (CopyTaken is { } time && signIn.User is { } user)
            Faces.Realtime.Set($"user/{user.Id}/status/mail", ConvertJsTime.ToJsTime(time.ToUniversalTime()));
    }

    /// <summary>What the game gets of it.</summary>
    public Backend Faces { get; }

    /// <summary>
    /// Opens the saved game in a folder. Without one, all lasts as long as this object, and answers come in the next frame.
    /// The seed is for all that it draws. The host disposes it after the world.
    /// </summary>
    public static EmbeddedBackend Open(string? folder, int seed) =>
        new(Store.Open(folder == null ? null : Path.Combine(folder, "saved.db")), seed);

    /// <summary>When the copy was made that stands in for a damaged saved game; null if that is sound.</summary>
    public DateTime? CopyTaken => store.CopyTaken;

    /// <summary>Waits until the disk has all of it. For games that run faster than a disk writes.</summary>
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
