using System.Numerics;

namespace LanternMarch.DirizuroCommon;

/// <summary>What an object needs to live in a pool, which only switches it off and on: it resets itself in Recycle or Activate.</summary>
public interface IPoolObject
{
    /// <summary>Set by whoever makes the object.</summary>
    string PoolKey { get; set; }

    /// <summary>Called when the object leaves its pool, which always passes a life time of 0.</summary>
    void Activate(float life_time);

    void SetPosition(Vector3 pos);

    void Recycle();
}
