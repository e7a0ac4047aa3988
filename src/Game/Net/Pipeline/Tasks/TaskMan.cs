using System.Collections.Concurrent;
using LanternMarch.Network.Packet;

namespace LanternMarch.Network;

/// <summary>
/// Brings results of other threads to the game's own: one result and one action a frame, so that many at once never halt the picture.
/// Other threads must be given the instance, as In works only on the game's thread.
/// </summary>
public sealed partial class TaskMan : SingletonMono<TaskMan>, ILoggable
{
    /// <summary>A finished task on its way to whoever waits for it.</summary>
    public interface ITaskRes
    {
        void SendResult();
    }

    readonly ConcurrentQueue<ITaskRes> taskQ = [];
    readonly ConcurrentQueue<Action> actionQ = [];

    public string LogPrefix() => Dbg.Prefix("Svr", "Task");

    public void PushTaskResult(ITaskRes tres) => taskQ.Enqueue(tres);
    public void PushAction(Action act) => actionQ.Enqueue(act);

    /// <summary>Destroys the instance; the next use makes another.</summary>
    public static new void Destroy()
    {
        if (HasInstance) In.Object.Destroy();
    }

    /// <summary>Hands over all that is there, for moments without frames. False if there was nothing.</summary>
    internal bool DeliverAll()
    {
        var found = false;
        while (DeliverOne()) found = true;
        return found;
    }

    protected override void Update() => DeliverOne();

    bool DeliverOne()
    {
        var hasResult = taskQ.TryDequeue(out var result);
        var hasAction = actionQ.TryDequeue(out var action);
        try { result?.SendResult(); }
        finally { action?.Invoke(); }
        return hasResult || hasAction;
    }
}
