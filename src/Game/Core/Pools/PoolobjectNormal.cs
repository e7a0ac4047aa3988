using System.Numerics;

namespace LanternMarch.DirizuroCommon;

/// <summary>Lets a plain object live in a pool; whoever popped it recycles it.</summary>
public sealed class PoolobjectNormal : Component, IPoolObject
{
    public string PoolKey { get; set; } = "";

    public void Activate(float life_time) { }
    public void SetPosition(Vector3 pos) => Object.Position = pos;
    public void Recycle() => TimeoutPoolManager.In.Recycle(PoolKey, Object);
}

/// <summary>A pooled object that returns itself after its life time.</summary>
public sealed class PoolobjectMeshEffect : Component, IPoolObject
{
    public string PoolKey { get; set; } = "";

    /// <summary>In seconds; 0 is until the next frame.</summary>
    public float LifeTime { get; set; }

    public void Activate(float life_time) => StartRoutine(RecycleLater());
    public void SetPosition(Vector3 pos) => Object.Position = pos;
    public void Recycle() => TimeoutPoolManager.In.Recycle(PoolKey, Object);

    IEnumerator<Wait> RecycleLater()
    {
        yield return Wait.Seconds(LifeTime);
        Recycle();
    }
}
