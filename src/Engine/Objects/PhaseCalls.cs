namespace LanternMarch.Engine;

/// <summary>Calls all components of one kind that are in use, once a frame in their phase.</summary>
sealed class PhaseCalls<T> where T : Component
{
    readonly List<T?> components = [];
    readonly Action<T> call;

    internal PhaseCalls(Phase phase, Action<T> call)
    {
        this.call = call;
        World.Current.Each(phase, Run);
    }

    internal void Add(T component) => components.Add(component);

    internal void Remove(T component) => components[components.IndexOf(component)] = null;

    void Run()
    {
        // What comes into use meanwhile waits for the next frame.
        for (int i = 0, count = components.Count; i < count; i++)
            if (components[i] is { } component) Guard.Call(component, call);
        components.RemoveAll(static c => c == null);
    }
}
