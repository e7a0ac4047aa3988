/*
 * Checks sign-in, documents and realtime data by running them on one in-test Store. Later calls in
 * a test build on the state that earlier ones left, so their order matters. A second SignIn on the
 * same store stands for a new run of the game. Realtime changes are made first and the watchers'
 * lists are read after Play.
 */
using System.Text.Json;
using LanternMarch.Network;

namespace LanternMarch.Services.Tests;

public class FacesTests : TestWorld
{
    readonly Store store = Store.Open(null);

    [Fact]
    public async Task A_user_is_known_again_by_what_he_proves()
    {
        ISignIn signIn = new SignIn(store);
        var guest = await signIn.AsGuest();
        // With link true the mail is added to the signed-in guest, so the id stays; with link
        // false it would choose a user instead.
        var linked = await signIn.With(new("mail", "a@b", "secret"), link: true);
        Assert.Equal((guest.Id, "a@b"), (linked.Id, linked.Providers["mail"]));
        Assert.Equal(guest.Id, new SignIn(store).User!.Id); // from run to run

        signIn.Out();
        Assert.Null(new SignIn(store).User);
        Assert.Equal(BackendError.Denied, await Refusal(signIn.With(new("mail", "a@b", "guess"), link: false)));
        var other = await signIn.With(new("play", "7"), link: false);
        Assert.NotEqual(guest.Id, other.Id);
        // The mail already belongs to the first user, so linking it to the second is refused even
        // with the right secret.
        Assert.Equal(BackendError.Taken, await Refusal(signIn.With(new("mail", "a@b", "secret"), link: true)));
        Assert.Equal(guest.Id, (await signIn.With(new("mail", "a@b", "secret"), link: false)).Id);

        await signIn.Unlink("mail");
        Assert.Empty(signIn.User!.Providers);
        // Taking off the last provider keeps the user signed in, and AsGuest hands back that same
        // user rather than a new one.
        Assert.Equal(guest.Id, (await signIn.AsGuest()).Id);
        Assert.DoesNotContain(store.Below("signin"), entry => entry.Value.Contains("secret"));
    }

    [Fact]
    public async Task Documents_are_changed_field_by_field()
    {
        IDocuments documents = new Documents(store);
        await documents.Merge("a/1", new { x = new { one = 1 }, y = 2 });
        await documents.Merge("a/1", new { x = new { two = 2 } });
        // A dotted key walks into nested fields and makes missing ones, null removes a field, and
        // Plus adds: 2 - 5 = -3.
        await documents.Update("a/1", new Dictionary<string, object?> { ["x.one"] = null, ["y"] = new Plus(-5), ["z.new"] = true });
        Assert.Equal("""{"x":{"two":2},"y":-3,"z":{"new":true}}""", $"{await documents.Get("a/1")}");
        Assert.Equal(BackendError.Missing, await Refusal(documents.Update("a/2", new Dictionary<string, object?>())));

        foreach (var (id, group, point) in new[] { ("p", 1, 5), ("q", 1, 9), ("r", 2, 99), ("s", 1, 7) })
            await documents.Merge($"b/{id}", new { group, point });
        // With group 1 and 8 points this would come between q and s if Find also looked into
        // deeper collections.
        await documents.Merge("b/p/deeper/t", new { group = 1, point = 8 });
        // Above is strict, so p with exactly 5 drops out; r is in another group, which leaves q
        // (9) before s (7).
        var found = await documents.Find("b", new() { Is = ("group", 1), Above = ("point", 5), Highest = "point", Limit = 5 });
        Assert.Equal(["q", "s"], found.Select(document => document.Key));
        await documents.Delete("b/q");
        Assert.Null(await documents.Get("b/q"));
    }

    [Fact]
    public async Task Watchers_hear_of_each_change_as_it_was()
    {
        IRealtime realtime = new Realtime(store);
        List<string> values = [], children = [];
        var first = realtime.NewKey();
        _ = realtime.Set($"chat/1/{first}", new { msg = "old" });
        var watching = realtime.Watch("users/1", value => values.Add($"{value}"));
        realtime.WatchChildren("chat/1", 1, (_, child) => children.Add(child.GetProperty("msg").GetString()!));
        _ = realtime.Add("users/1/count", 2);
        _ = realtime.Add("users/1/count", -1);
        _ = realtime.Set("users/2", 3);
        var second = realtime.NewKey();
        _ = realtime.Set($"chat/1/{second}", new { msg = "new", by = "a" });
        Play();
        // The first entry is the empty value at the start. Both sums appear although Play ran
        // after them, so a watcher gets the value of that moment.
        Assert.Equal(["", """{"count":2}""", """{"count":1}"""], values);
        Assert.Equal(["old", "new"], children);

        watching.Dispose();
        _ = realtime.Set("users/1", null);
        Play();
        Assert.Equal(3, values.Count);
        Assert.Equal("""{"2":3}""", $"{await realtime.Get("users")}");
        Assert.Equal([second], (await realtime.GetLast("chat/1", 1)).Select(child => child.Key));
        Assert.True(string.CompareOrdinal(first, second) < 0);
    }

    static async Task<BackendError> Refusal(Task task) => (await Assert.ThrowsAsync<BackendException>(() => task)).Code;
}
