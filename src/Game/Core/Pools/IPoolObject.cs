using System.Numerics;

namespace LanternMarch.DirizuroCommon;

/// <summary>What an object needs to live in a pool. It returns itself, in the state in which it wants to be found again.</summary>
public interface IPoolObject
{
    /// <summary>Set by whoever makes the object.</summary>
    string PoolKey { get; set; }

    /// <summary>Comes into use. A pool has no life time to give: 0.</summary>
    void Activate(float life_time);

    void SetPosition(Vector3 pos);

    void Recycle();
}
