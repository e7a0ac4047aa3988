namespace LanternMarch.DirizuroCommon;

/// <summary>
/// Keeps objects for reuse by the name of their template. A pool without an idle one makes another, so it grows to as many
/// as were ever in use at once. Idle objects are inactive, below the manager, and stay across scenes.
/// </summary>
public sealed partial class TimeoutPoolManager : SingletonMono<TimeoutPoolManager>, ILoggable
{
    readonly Dictionary<string, Pool> _pools = [];
    readonly List<SceneObject> returning = [];

    public string LogPrefix() => Dbg.Prefix("TimeoutPool");

    public bool IsPooled(string key) => _pools.ContainsKey(key);

    /// <summary>Opens a pool and fills it. The maker of the first object and the first parameter are the pool's for good.</summary>
    public void PrePush(
        string key, Func<string, GameParam?, SceneObject?> func_create, GameParam? game_param, int size, float lifetime = DEFAULT_LIFE_TIME)
    {
        if (!_pools.TryGetValue(key, out var pool)) _pools[key] = pool = new Pool(key, game_param, lifetime);
        for (var i = 0; i < size; i++)
        {
            if (func_create(key, pool.Param) is { } go) PutBack(pool, go);
            pool.Create ??= func_create;
        }
    }

    /// <summary>Takes one out. Without a parent it stands at the top of the scene, and ends with it.</summary>
    public SceneObject? Pop(string key, SceneObject? pop_parent = null)
    {
        var pool = _pools[key];
        var go = TakeOut(pool, pop_parent);
        if (go == null) Log.to.E("obj miss key {0} pool count {1}", key, pool.Idle.Count);
        return go;
    }

    /// <summary>The same, and gives the object's component of that type, added if it has none.</summary>
    public T? Pop<T>(string key, SceneObject? pop_parent = null) where T : Component, new()
    {
        var go = TakeOut(_pools[key], pop_parent);
        if (go == null) this.W($"failed pop - key: {key}");
        return go?.GetAdd<T>();
    }

    /// <summary>Takes an object back. One that is gone or back already is ignored.</summary>
    public void Recycle(string? key, SceneObject? go)
    {
        if (string.IsNullOrEmpty(key) || !_pools.TryGetValue(key, out var pool)) this.W($"Recycle failed! key: {key}");
        else if (go.Alive() && !pool.Idle.Contains(go) && !returning.Contains(go)) PutBack(pool, go);
    }

    void PutBack(Pool pool, SceneObject go)
    {
        // As it is switched off, an object may try to recycle itself, or take another.
        returning.Add(go);
        go.SetActive(false);
        go.SetParent(Object);
        returning.Remove(go);
        pool.Idle.Enqueue(go);
        pool.Refill();
    }

    SceneObject? TakeOut(Pool pool, SceneObject? parent)
    {
        var go = pool.Take();
        if (go == null) return null;
        go.SetParent(parent);
        go.SetActive(true);
        go.Find<IPoolObject>()?.Activate(0);
        pool.Refill();
        return go;
    }
}
