namespace LanternMarch.Engine;

public sealed partial class SceneObject
{
    readonly List<SceneObject> children = [];

    public SceneObject? Parent { get; private set; }
    public IReadOnlyList<SceneObject> Children => children;

    /// <summary>The place among the parent's children; drawing and layouts follow it. Setting it moves the object.</summary>
    public int SiblingIndex
    {
        get => Siblings.IndexOf(this);
        set
        {
            if (IsDestroyed) return;
            var siblings = Siblings;
            siblings.Remove(this);
            siblings.Insert(Math.Clamp(value, 0, siblings.Count), this);
            SiblingsChanged();
        }
    }

    List<SceneObject> Siblings => Parent?.children ?? World.Scenes.Roots;

    public SceneObject Root => Parent?.Root ?? this;

    /// <summary>Hangs the object under another (or at the top), keeping its place in the world or its local values.</summary>
    public void SetParent(SceneObject? parent, bool keepWorld = true)
    {
        if (parent == Parent || IsDestroyed) return;
        if (parent != null && parent.IsUnder(this)) throw new InvalidOperationException($"'{Name}' can't hang under its own child '{parent.Name}'.");
        CheckAlive(parent);
        var (position, rotation, turn, scale) = (Position, Rotation, Turn, WorldScale);
        Detach();
        Attach(parent);
        if (keepWorld) (Position, Turn, Rotation, WorldScale) = (position, turn, rotation, scale);
        FollowParent();
    }

    public bool IsUnder(SceneObject other)
    {
        for (var o = this; o != null; o = o.Parent)
            if (o == other) return true;
        return false;
    }

    /// <summary>The object at a path of names below this one, such as "Frame/Title"; null if there is none.</summary>
    public SceneObject? Child(string path)
    {
        var at = this;
        foreach (var name in path.Split('/'))
        {
            at = at.children.Find(c => c.Name == name);
            if (at == null) return null;
        }
        return at;
    }

    public void DestroyChildren()
    {
        while (!IsDestroyed && children.Count > 0) children[^1].Destroy();
    }

    void Attach(SceneObject? parent)
    {
        CheckAlive(parent);
        Parent = parent;
        Siblings.Add(this);
        if (!hasOwnPace) Follow(parent?.pace);
        PlacementChanged();
        SiblingsChanged();
    }

    static void CheckAlive(SceneObject? parent)
    {
        if (parent is { IsDestroyed: true }) throw new InvalidOperationException($"'{parent.Name}' is destroyed: nothing can hang under it.");
    }

    void Detach()
    {
        Siblings.Remove(this);
        SiblingsChanged();
    }

    partial void SiblingsChanged();
}
