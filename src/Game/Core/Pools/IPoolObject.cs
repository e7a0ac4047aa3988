using System.Numerics;

namespace LanternMarch.DirizuroCommon;

/// <summary>What an object needs to live in a pool. It resets itself before it returns, as nobody does so when it is used again.</summary>
public interface IPoolObject
{
    /// <summary>Set by whoever makes the object.</summary>
    string PoolKey { get; set; }

    /// <summary>Called when the object leaves its pool, which always passes a life time of 0.</summary>
    void Activate(float life_time);

    void SetPosition(Vector3 pos);

    void Recycle();
}
