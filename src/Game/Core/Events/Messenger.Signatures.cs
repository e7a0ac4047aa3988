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

    public void Broadcast(TEventType eventName) => Find<Action>(eventName)?.Invoke();
    public void Broadcast<T>(TEventType eventName, T arg1) => Find<Action<T>>(eventName)?.Invoke(arg1);
    public void Broadcast<T, U>(TEventType eventName, T arg1, U arg2) => Find<Action<T, U>>(eventName)?.Invoke(arg1, arg2);

    public void Broadcast<T, U, V>(TEventType eventName, T arg1, U arg2, V arg3) =>
        Find<Action<T, U, V>>(eventName)?.Invoke(arg1, arg2, arg3);

    /// <summary>Steps for a routine: they tell those who listen when it starts, after the waits.</summary>
    public IEnumerator<Wait> Broadcast(TEventType eventName, Wait[] delayInstrunctions)
    {
        if (Find<Action>(eventName) is not { } listeners) yield break;
        foreach (var wait in delayInstrunctions) yield return wait;
        listeners();
    }

    /// <inheritdoc cref="Broadcast(TEventType, Wait[])"/>
    public IEnumerator<Wait> Broadcast<T>(TEventType eventName, T arg1, Wait[] delayInstrunctions)
    {
        if (Find<Action<T>>(eventName) is not { } listeners) yield break;
        foreach (var wait in delayInstrunctions) yield return wait;
        listeners(arg1);
    }

    /// <inheritdoc cref="Broadcast(TEventType, Wait[])"/>
    public IEnumerator<Wait> Broadcast<T, U>(TEventType eventName, T arg1, U arg2, Wait[] delayInstrunctions)
    {
        if (Find<Action<T, U>>(eventName) is not { } listeners) yield break;
        foreach (var wait in delayInstrunctions) yield return wait;
        listeners(arg1, arg2);
    }

    /// <inheritdoc cref="Broadcast(TEventType, Wait[])"/>
    public IEnumerator<Wait> Broadcast<T, U, V>(TEventType eventName, T arg1, U arg2, V arg3, Wait[] delayInstrunctions)
    {
        if (Find<Action<T, U, V>>(eventName) is not { } listeners) yield break;
        foreach (var wait in delayInstrunctions) yield return wait;
        listeners(arg1, arg2, arg3);
    }
}
