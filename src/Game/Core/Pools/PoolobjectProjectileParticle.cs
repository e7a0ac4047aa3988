using System.Numerics;

namespace LanternMarch.DirizuroCommon;

/// <summary>A pooled effect that flies to a place, and returns itself there.</summary>
public sealed class PoolobjectProjectileParticle : Component, IPoolObject
{
    /// <summary>At this distance from the target, in units, the effect has arrived.</summary>
    const float Reach = 0.5f;

    readonly EffectSet _particle_systems = new();

    public string PoolKey { get; set; } = "";

    /// <summary>True from the first flight on, also after its end.</summary>
    public bool IsPlaying { get; private set; }

    public void Activate(float life_time) => _particle_systems.Play(Object, life_time);

    protected override void Update()
    {
        if (_particle_systems.IsOverAfter(Object.Delta)) Recycle();
    }

    public void SetPosition(Vector3 pos) => DevDebug.Assert(false, "프로젝타일은 PlayToTarget 함수를 이용해야 한다.");

    public void Recycle() => TimeoutPoolManager.In.Recycle(PoolKey, Object);

    /// <summary>Speed is in units a second of the game's own clock, whatever the battle's speed.</summary>
    public void PlayToTarget(Vector3 start_pos, Vector3 end_pos, float speed, Action<Vector3>? callback_hit)
    {
        IsPlaying = true;
        Object.SetActive(true);
        Object.Position = start_pos;
        StartRoutine(Fly(start_pos, end_pos, speed, callback_hit));
    }

    IEnumerator<Wait> Fly(Vector3 at, Vector3 end, float speed, Action<Vector3>? hit)
    {
        var way = end - at;
        Object.Rotation = MathF.Atan2(way.Y, way.X) * (180 / MathF.PI);
        do
        {
            yield return Wait.EndOfFrame;
            // A long step must not carry it past its target.
            var step = Time.Delta * speed;
            var left = end - at;
            at = step >= left.Length() ? end : at + left / left.Length() * step;
            Object.Position = at;
        }
        while (Vector3.DistanceSquared(at, end) >= Reach * Reach);
        Recycle();
        hit?.Invoke(end);
    }
}
