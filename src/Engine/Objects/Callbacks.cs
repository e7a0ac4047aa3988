namespace LanternMarch.Engine;

/// <summary>Calls the components: life-cycle steps as they happen, updates frame by frame.</summary>
sealed class Callbacks
{
    readonly World world;
    readonly List<Component> starting = [];
    readonly List<Component> destroyed = [];

    // Objects that were moved out of a tree while it awoke. They are kept until the outermost such tree is in use, since callbacks may
    // bring others into use on the way.
    readonly List<SceneObject> moved = [];
    int waking;

    readonly List<Component?> updates = [], lates = [];

    internal Callbacks(World world)
    {
        this.world = world;
        world.Each(Phase.Updates, RunUpdates);
        world.Each(Phase.LateUpdates, RunLateUpdates);
    }

    /// <summary>Awakes a tree that is active from now on, and then enables it.</summary>
    internal void BringIntoUse(SceneObject tree)
    {
        waking++;
        tree.AwakeTree();
        for (var i = 0; i < moved.Count; i++) moved[i].AwakeTree();
        tree.EnableTree();
        for (var i = 0; i < moved.Count; i++) moved[i].EnableTree();
        if (--waking == 0) moved.Clear();
    }

    /// <summary>
    /// Called when an active object moves to another active parent. If its old tree is just awaking, that no longer reaches it, so it
    /// awakes after that tree.
    /// </summary>
    internal void Moved(SceneObject tree)
    {
        if (waking > 0) moved.Add(tree);
    }

    internal void Awake(Component c)
    {
        if (c.Calls.Awoken || c.IsDestroyed) return;
        c.Calls.Awoken = true;
        Guard.Call(c, static c => c.Awake());
    }

    /// <summary>Brings the component into use or takes it out, as its switches now say.</summary>
    internal void Refresh(Component c)
    {
        var wanted = c.Enabled && c.Object.IsActive && !c.IsDestroyed && c.Calls.Awoken;
        if (wanted == c.Calls.Enabled) return;
        c.Calls.Enabled = wanted;
        if (wanted) Enable(c);
        else Disable(c);
    }

    void Enable(Component c)
    {
        if (c.Calls.Wants != FrameCalls.None && !c.Calls.Started) starting.Add(c);
        if ((c.Calls.Wants & FrameCalls.Update) != 0) Enter(updates, c, ref c.Calls.UpdateIndex);
        if ((c.Calls.Wants & FrameCalls.LateUpdate) != 0) Enter(lates, c, ref c.Calls.LateIndex);
        Guard.Call(c, static c => c.OnEnable());
    }

    void Disable(Component c)
    {
        Leave(updates, ref c.Calls.UpdateIndex);
        Leave(lates, ref c.Calls.LateIndex);
        // Before the call, which may bring the component back into use: what it starts then must not end here.
        c.Object.EndOwned(c, outOfUse: true);
        Guard.Call(c, static c => c.OnDisable());
    }

    internal void Destroyed(Component c)
    {
        if (!c.Calls.Awoken) return;
        destroyed.Add(c);
        // Its OnDisable may have destroyed the whole object, which reports each component again: so OnDestroy comes only once.
        c.Calls.Awoken = false;
    }

    /// <summary>Calls OnDestroy on everything that was destroyed since the last call.</summary>
    internal void RunDestroyed()
    {
        for (var i = 0; i < destroyed.Count; i++)
            Guard.Call(destroyed[i], static c => c.OnDestroy());
        destroyed.Clear();
    }

    /// <summary>Calls every active component.</summary>
    internal void TellAll(Action<Component> tell)
    {
        foreach (var root in world.Scenes.Roots.ToArray())
            foreach (var c in root.FindAllDown<Component>())
                if (c.Calls.Awoken && c.Alive())
                    Guard.Call(c, tell);
    }

    void RunUpdates()
    {
        for (var i = 0; i < starting.Count; i++) RunStart(starting[i]);
        starting.Clear();
        // What is enabled during this pass waits for the next frame.
        for (int i = 0, count = updates.Count; i < count; i++)
            if (updates[i] is { Calls.Started: true } c)
                Guard.Call(c, static c => c.Update());
        Compact(updates, late: false);
    }

    void RunLateUpdates()
    {
        for (int i = 0, count = lates.Count; i < count; i++)
            if (lates[i] is { Calls.Started: true } c)
                Guard.Call(c, static c => c.LateUpdate());
        Compact(lates, late: true);
    }

    static void RunStart(Component c)
    {
        if (c.Calls.Started || !c.Calls.Enabled) return;
        c.Calls.Started = true;
        Guard.Call(c, static c => c.Start());
    }

    static void Enter(List<Component?> list, Component c, ref int index)
    {
        index = list.Count;
        list.Add(c);
    }

    static void Leave(List<Component?> list, ref int index)
    {
        if (index >= 0) list[index] = null;
        index = -1;
    }

    static void Compact(List<Component?> list, bool late)
    {
        var kept = 0;
        for (var i = 0; i < list.Count; i++)
        {
            if (list[i] is not { } c) continue;
            if (late) c.Calls.LateIndex = kept; else c.Calls.UpdateIndex = kept;
            list[kept++] = c;
        }
        list.RemoveRange(kept, list.Count - kept);
    }
}
