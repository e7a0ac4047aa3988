/*
 * Gives the bus its typed methods, for events with no argument up to three, and passes them on to
 * the untyped Add, Remove and Find. A plain Broadcast finds the handlers and calls them before it
 * returns, while one with waits returns an iterator that does so step by step. Both end in a
 * static Tell, which packs the arguments into one value for Listeners.Tell, where a handler's
 * failure is logged and the next one still gets its turn.
 */
namespace LanternMarch;

public sealed partial class Messenger<TEventType>
{
    public void AddListener(TEventType eventName, Action handler) => Add(eventName, handler);
    public void AddListener<T>(TEventType eventName, Action<T> handler) => Add(eventName, handler);
    public void AddListener<T, U>(TEventType eventName, Action<T, U> handler) => Add(eventName, handler);
    public void AddListener<T, U, V>(TEventType eventName, Action<T, U, V> handler) => Add(eventName, handler);

    public void RemoveListener(TEventType eventName, Action handler, bool throwExceptionIfListenerNull = false) =>
        Remove(eventName, handler, throwExceptionIfListenerNull);

    public void RemoveListener<T>(TEventType eventName, Action<T> handler, bool throwExceptionIfListenerNull = false) =>
        Remove(eventName, handler, throwExceptionIfListenerNull);

    public void RemoveListener<T, U>(TEventType eventName, Action<T, U> handler, bool throwExceptionIfListenerNull = false) =>
        Remove(eventName, handler, throwExceptionIfListenerNull);

    public void RemoveListener<T, U, V>(TEventType eventName, Action<T, U, V> handler, bool throwExceptionIfListenerNull = false) =>
        Remove(eventName, handler, throwExceptionIfListenerNull);

    public void Broadcast(TEventType eventName) => Tell(Find<Action>(eventName));
    /// <summary>
    /// The type argument selects the handlers' delegate type: an int sent to handlers of
    /// Action&lt;long&gt; throws, as no number is converted. A Wait[] in last place selects the
    /// overloads with waits, which are the more specific ones.
    /// </summary>
    public void Broadcast<T>(TEventType eventName, T arg1) => Tell(Find<Action<T>>(eventName), arg1);
    public void Broadcast<T, U>(TEventType eventName, T arg1, U arg2) => Tell(Find<Action<T, U>>(eventName), arg1, arg2);

    public void Broadcast<T, U, V>(TEventType eventName, T arg1, U arg2, V arg3) =>
        Tell(Find<Action<T, U, V>>(eventName), arg1, arg2, arg3);

    /// <summary>Steps for a routine: they tell those who listen when it starts, after the waits.</summary>
    public IEnumerator<Wait> Broadcast(TEventType eventName, Wait[] delayInstrunctions)
    {
        // Nothing here runs until the routine takes its first step, so the lookup and its
        // exception come then, not at the call. Without listeners it ends at once and skips the
        // waits.
        if (Find<Action>(eventName) is not { } listeners) yield break;
        // With two waits the iterator yields twice and tells the listeners on its third step.
        foreach (var wait in delayInstrunctions) yield return wait;
        Tell(listeners);
    }

    /// <inheritdoc cref="Broadcast(TEventType, Wait[])"/>
    public IEnumerator<Wait> Broadcast<T>(TEventType eventName, T arg1, Wait[] delayInstrunctions)
    {
        if (Find<Action<T>>(eventName) is not { } listeners) yield break;
        foreach (var wait in delayInstrunctions) yield return wait;
        // These are the listeners found at the first step: one removed during the waits is still
        // told, unless its component is destroyed. The argument is the one given at the call, but
        // an object changed meanwhile is seen as changed.
        Tell(listeners, arg1);
    }

    /// <inheritdoc cref="Broadcast(TEventType, Wait[])"/>
    public IEnumerator<Wait> Broadcast<T, U>(TEventType eventName, T arg1, U arg2, Wait[] delayInstrunctions)
    {
        if (Find<Action<T, U>>(eventName) is not { } listeners) yield break;
        foreach (var wait in delayInstrunctions) yield return wait;
        Tell(listeners, arg1, arg2);
    }

    /// <inheritdoc cref="Broadcast(TEventType, Wait[])"/>
    public IEnumerator<Wait> Broadcast<T, U, V>(TEventType eventName, T arg1, U arg2, V arg3, Wait[] delayInstrunctions)
    {
        if (Find<Action<T, U, V>>(eventName) is not { } listeners) yield break;
        foreach (var wait in delayInstrunctions) yield return wait;
        Tell(listeners, arg1, arg2, arg3);
    }

    /// <summary>
    /// A null delegate has an empty invocation list, so a send without listeners does nothing. The
    /// 0 only fills the place of the argument.
    /// </summary>
    static void Tell(Action? listeners) => Listeners.Tell(listeners, 0, static (listener, _) => listener());
    static void Tell<T>(Action<T>? listeners, T arg1) => Listeners.Tell(listeners, arg1, static (listener, arg) => listener(arg));

    /// <summary>
    /// The lambda is static and captures nothing, so the arguments have to travel in the tuple.
    /// </summary>
    static void Tell<T, U>(Action<T, U>? listeners, T arg1, U arg2) =>
        Listeners.Tell(listeners, (arg1, arg2), static (listener, args) => listener(args.arg1, args.arg2));

    static void Tell<T, U, V>(Action<T, U, V>? listeners, T arg1, U arg2, V arg3) =>
        Listeners.Tell(listeners, (arg1, arg2, arg3), static (listener, args) => listener(args.arg1, args.arg2, args.arg3));
}
