namespace LanternMarch.Engine;

public sealed partial class SceneObject
{
    readonly List<Component> components = [];
    Owned? owned;

    /// <summary>Adds a component. On an active object it awakes inside this call, after the set-up.</summary>
    public T Add<T>(Action<T>? setUp = null) where T : Component, new()
    {
        var component = new T { Object = this };
        component.Calls.Wants = FrameCallsOf<T>.Value;
        components.Add(component);
        component.Build();
        setUp?.Invoke(component);
        if (!IsActive) return component;
        World.Callbacks.Awake(component);
        World.Callbacks.Refresh(component);
        return component;
    }

    /// <summary>This object's component of a type or interface; null if it has none.</summary>
    public T? Find<T>() where T : class
    {
        foreach (var c in components)
            if (c is T found) return found;
        return null;
    }

    /// <summary>The nearest one on this object or above it.</summary>
    public T? FindUp<T>() where T : class
    {
        for (var o = this; o != null; o = o.Parent)
            if (o.Find<T>() is { } found) return found;
        return null;
    }

    /// <summary>The first one on this object or below it, in tree order.</summary>
    public T? FindDown<T>(bool inactiveToo = false) where T : class
    {
        if (!inactiveToo && !IsActive) return null;
        if (Find<T>() is { } own) return own;
        foreach (var child in children)
            if (child.FindDown<T>(inactiveToo) is { } found) return found;
        return null;
    }

    /// <summary>All on this object and below it, in tree order.</summary>
    public List<T> FindAllDown<T>(bool inactiveToo = false) where T : class
    {
        var found = new List<T>();
        Collect(found, inactiveToo);
        return found;
    }

    public IEnumerable<T> FindAll<T>() where T : class => components.OfType<T>();

    /// <summary>Adds to a list instead of making one, for callers that ask often.</summary>
    public void Collect<T>(List<T> found, bool inactiveToo = false) where T : class
    {
        if (!inactiveToo && !IsActive) return;
        foreach (var c in components)
            if (c is T match) found.Add(match);
        foreach (var child in children) child.Collect(found, inactiveToo);
    }

    internal void Remove(Component component)
    {
        if (component.IsDestroyed) return;
        component.IsDestroyed = true;
        World.Callbacks.Refresh(component);
        EndOwned(component);
        components.Remove(component);
        World.Callbacks.Destroyed(component);
    }

    internal void Own(Owned thing)
    {
        thing.Owner = this;
        thing.Next = owned;
        if (owned != null) owned.Previous = thing;
        owned = thing;
    }

    internal void Disown(Owned thing)
    {
        if (thing.Previous != null) thing.Previous.Next = thing.Next;
        else owned = thing.Next;
        if (thing.Next != null) thing.Next.Previous = thing.Previous;
        thing.Owner = null;
        thing.Next = thing.Previous = null;
    }

    /// <summary>
    /// Ends what runs on the object's behalf: everything, or only what one of its components started, or of that only
    /// what needs the component in use.
    /// </summary>
    internal void EndOwned(Component? startedBy = null, bool outOfUse = false)
    {
        for (var thing = owned; thing != null;)
        {
            var next = thing.Next;
            if (startedBy == null || (thing.StartedBy == startedBy && (!outOfUse || thing.EndsOutOfUse))) thing.End();
            thing = next is { Owner: null } ? owned : next;
        }
    }
}
