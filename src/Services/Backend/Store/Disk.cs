using System.Collections.Concurrent;
using LanternMarch.Network;

namespace LanternMarch.Services;

/// <summary>Writes changes in their order, on a thread of its own. After one that fails it takes no more.</summary>
sealed class Disk : IDisposable
{
    readonly StoreFile file;
    readonly BlockingCollection<Job> jobs = [];
    readonly Thread thread;
    volatile BackendException? failure;

    internal Disk(StoreFile file)
    {
        this.file = file;
        thread = new Thread(Work) { Name = "Store", IsBackground = true };
        thread.Start();
    }

    internal BackendException? Failure => failure;

    internal Task Write(IReadOnlyDictionary<string, string?> changes)
    {
        // Code that awaits the task goes on right here, on the disk's thread: so it has run when Settle returns.
        var job = new Job(changes, new TaskCompletionSource());
        jobs.Add(job);
        return job.Done.Task;
    }

    internal void Settle() => Task.WaitAny(Write(new Dictionary<string, string?>()));

    public void Dispose()
    {
        jobs.CompleteAdding();
        thread.Join();
        jobs.Dispose();
        file.Dispose();
    }

    void Work()
    {
        foreach (var job in jobs.GetConsumingEnumerable())
        {
            if (failure == null && job.Changes.Count > 0) TryWrite(job.Changes);
            if (failure == null) job.Done.SetResult();
            else job.Done.SetException(failure);
            if (failure == null && job.Changes.Count > 0) file.RenewCopy(atOnce: job.Changes.Keys.Any(IsPaid));
        }
        if (failure == null) file.RenewCopy(atOnce: true);
    }

    /// <summary>
    /// The publisher's store forgets a payment in cash once its goods are saved here: in a copy from before that, they would be lost.
    /// </summary>
    static bool IsPaid(string path) => path.StartsWith(Documents.PathOf(FunctionCall.Purchases), StringComparison.Ordinal);

    void TryWrite(IReadOnlyDictionary<string, string?> changes)
    {
        try { file.Write(changes); }
        catch (FileNotFoundException e) { failure = new(BackendError.Lost, e.Message, e); }
        catch (Exception e) { failure = new(BackendError.Unavailable, $"The game can't be saved any more: {e.Message}", e); }
    }

    sealed record Job(IReadOnlyDictionary<string, string?> Changes, TaskCompletionSource Done);
}
