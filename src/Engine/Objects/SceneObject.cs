namespace LanternMarch.Engine;

/// <summary>
/// A thing in the world: a name, a place in the tree, a placement, and the components that make it do something.
/// This file holds its life; the tree, the placement and the components have files of their own.
/// </summary>
public sealed partial class SceneObject
{
    bool activeSelf = true;

    /// <summary>Makes an object at the top of the scene or under a parent, keeping its local placement.</summary>
    public SceneObject(string name, SceneObject? parent = null, bool active = true)
    {
        World = World.Current;
        Name = name;
        activeSelf = active;
        Attach(parent);
        IsActive = active && parent is not { IsActive: false };
    }

    public World World { get; }
    public string Name { get; set; }
    public int Layer { get; set; }

    /// <summary>The recipe this object was made by, if any.</summary>
    public Template? Template { get; internal set; }

    /// <summary>Its own switch.</summary>
    public bool ActiveSelf => activeSelf;

    /// <summary>Active itself, and every object above it too.</summary>
    public bool IsActive { get; private set; }

    public bool IsDestroyed { get; private set; }

    /// <summary>At the top of the tree, it stays when the scene changes.</summary>
    internal bool OutlivesScene { get; set; }

    public void SetActive(bool active)
    {
        if (activeSelf == active || IsDestroyed) return;
        activeSelf = active;
        FollowParent();
    }

    /// <summary>
    /// From this call on the object and all below it count as gone: disabled at once, out of the tree; their last
    /// callbacks come at the end of the frame.
    /// </summary>
    public void Destroy()
    {
        if (IsDestroyed) return;
        MarkDestroyed();
        if (IsActive) SwitchOff();
        Detach();
        EndTree();
    }

    /// <summary>Brings the active state in line after the object's own switch or its parent changed.</summary>
    void FollowParent()
    {
        var wanted = activeSelf && Parent is not { IsActive: false };
        if (wanted && IsActive) World.Callbacks.Moved(this);
        else if (wanted) SwitchOn();
        else if (IsActive) SwitchOff();
    }

    void SwitchOn()
    {
        MarkActive();
        World.Callbacks.BringIntoUse(this);
    }

    void MarkActive()
    {
        IsActive = true;
        foreach (var child in children)
            if (child.activeSelf) child.MarkActive();
    }

    internal void AwakeTree()
    {
        CallWhile(true, components, static c => c.Object.World.Callbacks.Awake(c));
        CallWhile(true, children, static child => { if (child.IsActive) child.AwakeTree(); });
    }

    internal void EnableTree()
    {
        CallWhile(true, components, static c => c.Object.World.Callbacks.Refresh(c));
        CallWhile(true, children, static child => { if (child.IsActive) child.EnableTree(); });
    }

    void SwitchOff()
    {
        IsActive = false;
        CallWhile(false, components, static c => c.Object.World.Callbacks.Refresh(c));
        if (!IsActive) EndOwned();
        CallWhile(false, children, static child => { if (child.IsActive) child.SwitchOff(); });
    }

    /// <summary>Calls each one for as long as the object stays on, or off. Callbacks may add to the list and take from it.</summary>
    void CallWhile<T>(bool active, List<T> list, Action<T> call) where T : class
    {
        for (var i = 0; i < list.Count && IsActive == active;)
        {
            var called = list[i];
            call(called);
            // A second call does nothing, so a list that has changed is gone through anew.
            i = i < list.Count && list[i] == called ? i + 1 : 0;
        }
    }

    void MarkDestroyed()
    {
        IsDestroyed = true;
        foreach (var c in components) c.IsDestroyed = true;
        foreach (var child in children) child.MarkDestroyed();
    }

    void EndTree()
    {
        // An inactive object may still own tweens.
        EndOwned();
        foreach (var c in components) World.Callbacks.Destroyed(c);
        foreach (var child in children) child.EndTree();
    }

    public override string ToString() => Name;
}
