using LanternMarch.DirizuroCommon;

namespace LanternMarch;

/// <summary>Makes pooled objects that need nothing but their template.</summary>
public sealed class PoolObjectFactory : GameFactory
{
    /// <summary>Null if there is no such template.</summary>
    public static SceneObject? Create(string asset_name, GameParam? game_param)
    {
        var go = ResourceMan.In.GetPrefab(asset_name)?.MakeInstance();
        if (go != null) go.Get<IPoolObject>()!.PoolKey = asset_name;
        return go;
    }

    /// <summary>Takes one from the pool of its template. The first call opens that pool.</summary>
    public static T Pop<T>(string template, SceneObject parent) where T : Component, new()
    {
        var pools = TimeoutPoolManager.In;
        if (!pools.IsPooled(template)) pools.PrePush(template, Create, null, 1);
        return pools.Pop<T>(template, parent)!;
    }
}
