using System.Collections.Concurrent;
using LanternMarch.Network.Packet;

namespace LanternMarch.Network;

/// <summary>
/// Brings what other threads finished to the game's own: one result and one action a frame, so that many at once never
/// cost a whole picture. Other threads hold the instance: they have no world to ask for it.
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

    /// <summary>Ends the one there is; the next use makes another.</summary>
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
