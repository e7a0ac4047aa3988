using LanternMarch.Network.Packet;
using static LanternMarch.Network.TaskMan;

namespace LanternMarch.Network;

/// <summary>A task's result for a single callback, which looks at <see cref="failedRes"/> itself.</summary>
public class TaskRes(string taskName, object? param = null) : ITaskRes
{
    public string taskName { get; } = taskName;
    public object? param { get; } = param;

    /// <summary>Null if all went well.</summary>
    public FailRes? failedRes { get; internal set; }

    internal Action<TaskRes>? onResult { get; init; }

    public virtual void SendResult() => onResult?.Invoke(this);
}

public class TaskRes<T>(string taskName, object? param = null) : TaskRes(taskName, param)
{
    public T? result { get; internal set; }

    internal new Action<TaskRes<T>>? onResult { get; init; }

    public override void SendResult() => onResult?.Invoke(this);
}

/// <summary>Calls onResolved or onRejected. Without an onRejected, failures are dropped.</summary>
public sealed class TaskPromise(string taskName, Action onResolved, Action<FailRes>? onRejected, object? param) : TaskRes(taskName, param)
{
    public override void SendResult()
    {
        if (failedRes == null) onResolved();
        else onRejected?.Invoke(failedRes);
    }
}

/// <inheritdoc cref="TaskPromise"/>
public sealed class TaskPromise<T>(string taskName, Action<T> onResolved, Action<FailRes>? onRejected, object? param)
    : TaskRes<T>(taskName, param)
{
    public override void SendResult()
    {
        if (failedRes == null) onResolved(result!);
        else onRejected?.Invoke(failedRes);
    }
}

/// <summary>Passes the parameter to the callbacks as well.</summary>
public sealed class TaskPromiseParam<T>(string taskName, Action<T, object?> onResolved, Action<FailRes, object?>? onRejected, object? param)
    : TaskRes<T>(taskName, param)
{
    public override void SendResult()
    {
        if (failedRes == null) onResolved(result!, param);
        else onRejected?.Invoke(failedRes, param);
    }
}
