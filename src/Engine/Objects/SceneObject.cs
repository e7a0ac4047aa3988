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
    public string Tag { get; set; } = "";
    public int Layer { get; set; }

    /// <summary>The recipe this object was made by, if any.</summary>
    public Template? Template { get; internal set; }

    /// <summary>Its own switch.</summary>
    public bool ActiveSelf => activeSelf;

    /// <summary>Active itself, and every object above it too.</summary>
    public bool IsActive { get; private set; }

    public bool IsDestroyed { get; private set; }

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
        BuryTree();
    }

    /// <summary>Brings the active state in line after the object's own switch or its parent changed.</summary>
    void FollowParent()
    {
        var wanted = activeSelf && Parent is not { IsActive: false };
        if (wanted == IsActive) return;
        if (wanted) SwitchOn();
        else SwitchOff();
    }

    void SwitchOn()
    {
        MarkActive();
        AwakeTree();
        EnableTree();
    }

    void MarkActive()
    {
        IsActive = true;
        foreach (var child in children)
            if (child.activeSelf) child.MarkActive();
    }

    void AwakeTree()
    {
        for (var i = 0; i < components.Count && IsActive; i++) World.Callbacks.Awake(components[i]);
        for (var i = 0; i < children.Count && IsActive; i++)
            if (children[i].IsActive) children[i].AwakeTree();
    }

    void EnableTree()
    {
        for (var i = 0; i < components.Count && IsActive; i++) World.Callbacks.Refresh(components[i]);
        for (var i = 0; i < children.Count && IsActive; i++)
            if (children[i].IsActive) children[i].EnableTree();
    }

    void SwitchOff()
    {
        IsActive = false;
        for (var i = 0; i < components.Count; i++) World.Callbacks.Refresh(components[i]);
        EndOwned();
        for (var i = 0; i < children.Count; i++)
            if (children[i].IsActive) children[i].SwitchOff();
    }

    void MarkDestroyed()
    {
        IsDestroyed = true;
        foreach (var c in components) c.IsDestroyed = true;
        foreach (var child in children) child.MarkDestroyed();
    }

    void BuryTree()
    {
        // An object that was asleep may still own tweens.
        EndOwned();
        foreach (var c in components) World.Callbacks.Destroyed(c);
        foreach (var child in children) child.BuryTree();
    }

    public override string ToString() => Name;
}
