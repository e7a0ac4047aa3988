namespace LanternMarch.Engine;

/// <summary>The top of the object tree, and the change from one scene to the next.</summary>
public sealed class Scenes
{
    readonly World world;
    readonly Dictionary<string, Action> recipes = [];
    SceneLoad? load;

    internal Scenes(World world) => this.world = world;

    internal List<SceneObject> Roots { get; } = [];

    public string Active { get; private set; } = "";
    public IReadOnlyList<SceneObject> Objects => Roots;

    /// <summary>The old scene is gone, and the new one doesn't stand yet.</summary>
    public event Action? Unloaded;

    /// <summary>The new scene stands.</summary>
    public event Action? Loaded;

    public void Register(string name, Action build) => recipes[name] = build;

    /// <summary>The object and all below it stay when the scene changes.</summary>
    public void Keep(SceneObject thing) => thing.Root.OutlivesScene = true;

    /// <summary>Changes the scene at the end of this frame. A routine can wait for it.</summary>
    public SceneLoad Load(string name)
    {
        var load = LoadInBackground(name);
        load.MayActivate = true;
        return load;
    }

    /// <summary>Prepares a scene; it takes over at the end of a frame once it may.</summary>
    public SceneLoad LoadInBackground(string name)
    {
        if (!recipes.ContainsKey(name)) throw new ArgumentException($"No scene is named '{name}'.");
        if (load != null) load.IsDone = true;
        return load = new SceneLoad(name);
    }

    /// <summary>The first active component of a type, in tree order.</summary>
    public T? Find<T>() where T : class
    {
        for (var i = 0; i < Roots.Count; i++)
            if (Roots[i].FindDown<T>() is { } found) return found;
        return null;
    }

    internal void EndFrame()
    {
        world.Callbacks.RunDestroyed();
        if (load is not { MayActivate: true } ready) return;
        load = null;
        DestroyAll(keptToo: false);
        if (Active != "" && Unloaded != null) Guard.Run(Unloaded);
        Active = ready.Name;
        Guard.Run(recipes[ready.Name]);
        ready.IsDone = true;
        if (Loaded != null) Guard.Run(Loaded);
    }

    internal void Clear() => DestroyAll(keptToo: true);

    /// <summary>
    /// Objects that others make while they are destroyed go too. The rounds are limited, as some might make new ones without end.
    /// </summary>
    void DestroyAll(bool keptToo)
    {
        for (var round = 0; round < 8 && Roots.Exists(o => keptToo || !o.OutlivesScene); round++)
        {
            foreach (var root in Roots.ToArray())
                if (keptToo || !root.OutlivesScene) root.Destroy();
            world.Callbacks.RunDestroyed();
        }
    }
}

/// <summary>A scene on its way; to wait for until it stands.</summary>
public sealed class SceneLoad(string name) : CustomWait
{
    public string Name { get; } = name;
    public bool MayActivate { get; set; }

    /// <summary>The scene stands, or another was asked for in its place.</summary>
    public bool IsDone { get; internal set; }

    public override bool KeepWaiting => !IsDone;

    /// <summary>Stops at 0.9 until the scene may take over.</summary>
    public float Progress => IsDone ? 1 : 0.9f;
}
