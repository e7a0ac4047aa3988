/*
 * Wraps a backend task in a result object, fills that object when the task ends and queues it in
 * TaskMan, which later runs the callback on the game's thread. The WaitForResult overloads differ
 * in the result class they choose, and all end in Send. The Task they return ends once the result
 * is queued, not once the callback has run.
 */
using LanternMarch.Network.Packet;
using static LanternMarch.Network.TaskMan;

namespace LanternMarch.Network;

/// <summary>Calls back on the game's own thread, some frames after a task of the backend has ended.</summary>
public static class FirebaseTaskEx
{
    public static Task WaitForResult(this Task task, Action<TaskRes>? onResult) =>
        Send(task, new TaskRes(NameOf(task)) { onResult = onResult });

    public static Task WaitForResult(this Task task, Action onResolved, Action<FailRes>? onRejected, object? param = null) =>
        Send(task, new TaskPromise(NameOf(task), onResolved, onRejected, param));

    public static Task WaitForResult<T>(this Task<T> task, Action<TaskRes<T>>? onResult, object? param = null) =>
        SendValue(task, new TaskRes<T>(NameOf(task), param) { onResult = onResult });

    public static Task WaitForResult<T>(this Task<T> task, Action<T> onResolved, Action<FailRes>? onRejected, object? param = null) =>
        SendValue(task, new TaskPromise<T>(typeof(T).FullName!, onResolved, onRejected, param));

    public static Task WaitForResult<T>(
        this Task<T> task, Action<T, object?> onResolved, Action<FailRes, object?>? onRejected, object? param) =>
        SendValue(task, new TaskPromiseParam<T>(typeof(T).FullName!, onResolved, onRejected, param));

    /// <summary>
    /// Task.Result is read only inside the delegate, after success; read here, it would block until
    /// the task ends.
    /// </summary>
    static Task SendValue<T>(Task<T> task, TaskRes<T> res) => Send(task, res, () => res.result = task.Result);

    static Task Send(Task task, TaskRes res, Action? takeResult = null)
    {
        // Captured before the continuation, which may run on a thread where In doesn't work.
        var game = TaskMan.In;
        // Runs at once, on the thread that ended the task: after IFunctions.Settle, its result must be in the queue.
        return task.ContinueWith(ended =>
        {
            // A cancelled task takes this branch too, with a null Exception.
            if (!ended.IsCompletedSuccessfully) res.failedRes = new(ended, res.taskName);
            else takeResult?.Invoke();
            // Comes last, as the game's thread may take the result as soon as it is queued.
            game.PushTaskResult(res);
        }, CancellationToken.None, TaskContinuationOptions.ExecuteSynchronously, TaskScheduler.Default);
    }

    static string NameOf(Task task) => task.GetType().FullName!;
}
