/*
 * Puts a random delay before and after each call to a backend, driven by the game's own routines.
 * Send lists the arrival of a request, which later lists its answer, and Pass lets two entries of
 * that list through, whichever they are. All requests share the one list, and that mixes their
 * order. Settle empties it without waiting.
 */
using System.Text.Json;
using LanternMarch.Network;

namespace LanternMarch.Services.Tests;

/// <summary>
/// A backend behind a slow network: requests that are under way at the same time arrive in any order, and so do the answers.
/// </summary>
sealed class FarBackend(Backend near, Random dice) : IFunctions, IDocuments
{
    /// <summary>
    /// In real seconds and for one way, so an answer may take almost 0.4 seconds.
    /// </summary>
    const float LongestWay = 0.2f;

    readonly List<Action> underWay = [];

    internal Backend Faces => near with { Functions = this, Documents = this };

    /// <summary>
    /// A request that arrives adds its answer to the list, so it takes a loop until nothing is
    /// left.
    /// </summary>
    public void Settle()
    {
        while (underWay.Count > 0) Arrive();
    }

    public Task<JsonElement> Call(string name, IReadOnlyDictionary<string, object> body)
    {
        // As it is now: the game goes on changing its record.
        var sent = body.ToDictionary(field => field.Key, field => field.Value);
        return Send(() => near.Functions.Call(name, sent));
    }

    public Task<JsonElement?> Get(string path) => Send(() => near.Documents.Get(path));
    public Task<IReadOnlyList<KeyValuePair<string, JsonElement>>> Find(string collection, Query query) =>
        Send(() => near.Documents.Find(collection, query));

    public Task Update(string path, IReadOnlyDictionary<string, object?> fields)
    {
        var sent = fields.ToDictionary();
        return Send(() => Told(near.Documents.Update(path, sent)));
    }

    public Task Merge(string path, object fields)
    {
        var sent = JsonSerializer.SerializeToElement(fields, PacketJson.options);
        return Send(() => Told(near.Documents.Merge(path, sent)));
    }

    public Task Delete(string path) => Send(() => Told(near.Documents.Delete(path)));

    /// <summary>
    /// Gives a task without a result one, so that Send can carry it too. A failure still passes
    /// through the await.
    /// </summary>
    static async Task<bool> Told(Task done)
    {
        await done.ConfigureAwait(false);
        return true;
    }

    Task<T> Send<T>(Func<Task<T>> arrive)
    {
        var answer = new TaskCompletionSource<T>();
        underWay.Add(() =>
        {
            var done = arrive();
            // The backend behind has to finish first, because SetFromTask takes only a completed
            // task.
            near.Functions.Settle();
            underWay.Add(() => answer.SetFromTask(done));
        });
        ServerMan.In.StartRoutine(Pass());
        return answer.Task;
    }

    IEnumerator<Wait> Pass()
    {
        for (var way = 0; way < 2; way++)
        {
            yield return Wait.RealSeconds(dice.NextSingle() * LongestWay);
            // Settle may have emptied the list while this routine was waiting.
            if (underWay.Count > 0) Arrive();
        }
    }

    void Arrive()
    {
        var next = dice.Next(underWay.Count);
        var arrive = underWay[next];
        underWay.RemoveAt(next);
        arrive();
    }
}
