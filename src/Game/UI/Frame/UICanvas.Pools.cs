/*
 * Makes screens from templates and keeps closed ones for reuse if they are pooling. OpenInstance
 * takes a waiting one or makes a new one, and Pool puts it away inactive once it is closed. Pool
 * files by uiName while TakeFromPool looks by resource, so the two must be the same string.
 */
namespace LanternMarch;

public sealed partial class UICanvas
{
    readonly Dictionary<string, Template> prefabs = [];
    readonly Dictionary<string, List<SceneObject>> pools = [];

    /// <summary>
    /// Stays true once a screen was pooled under the name, even while none waits there.
    /// </summary>
    public bool HasPool(string uiName) => pools.ContainsKey(uiName);
    public bool IsInPool(string uiName, SceneObject go) => pools.GetValueOrDefault(uiName)?.Contains(go) ?? false;

    /// <summary>Takes this template instead of the one that is known by the screen's name.</summary>
    public void AddPrefab(string uiName, Template template) => prefabs.Add(uiName, template);

    /// <summary>Makes a screen that waits for its first opening.</summary>
    public void PreloadToPool(string uiName, Template? template = null)
    {
        // AddPrefab throws if the name already has a template.
        if (template != null) AddPrefab(uiName, template);
        if (NewInstance(uiName, pooling: true) is { } uio) Pool(uio);
    }

    void Pool(UIObject uio)
    {
        uio.Object.SetActive(false);
        if (!pools.TryGetValue(uio.uiName, out var pool)) pools[uio.uiName] = pool = [];
        pool.Add(uio.Object);
    }

    UIObject? OpenInstance(string resource, bool pooling)
    {
        var uio = (pooling ? TakeFromPool(resource) : null) ?? NewInstance(resource, pooling);
        uio?.Object.SetActive(true);
        return uio;
    }

    UIObject? TakeFromPool(string resource)
    {
        if (!pools.TryGetValue(resource, out var pool)) return null;
        // Objects destroyed while they waited go first, so that the last entry is a live one.
        pool.RemoveAll(static go => !go.Alive());
        if (pool is not [.., var go]) return null;
        pool.Remove(go);
        return go.Find<UIObject>();
    }

    UIObject? NewInstance(string resource, bool pooling)
    {
        var path = $"{RESOURCE_ROOT}/{resource}";
        if ((prefabs.GetValueOrDefault(resource) ?? ResourceMan.In.GetPrefab(path)) is not { } template) return null;
        // Made inactive: OpenInstance turns it on only after __InitInstance has run.
        var made = template.Make(Object, active: false);
        (made.Name, made.Layer) = (resource, Object.Layer);
        var uio = made.Get<UIObject>();
        uio?.__InitInstance(resource, pooling);
        return uio;
    }
}
