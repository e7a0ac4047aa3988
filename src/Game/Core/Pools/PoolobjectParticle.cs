using System.Numerics;

namespace LanternMarch.DirizuroCommon;

/// <summary>
/// Lets an effect live in a pool. It plays all that is on its object and below, and then returns itself; with a part that
/// loops it stays until its owner recycles it.
/// </summary>
public sealed class PoolobjectParticle : Component, IPoolObject
{
    readonly EffectSet _particle_systems = new();
    Sorting sorting = null!;
    Vector3 _originalScale, _originalLocalPos, _originalRotate;
    int originalOrder;
    bool isRecycled;

    public string PoolKey { get; set; } = "";

    /// <summary>Where it shows until <see cref="SetSortingOrder"/> says otherwise.</summary>
    public string sortingLayerName { get; set; } = "Effect_3";

    protected override void Awake()
    {
        (_originalScale, _originalLocalPos) = (Object.LocalScale, Object.LocalPosition);
        _originalRotate = new Vector3(0, Object.Turn, Object.Rotation);
        sorting = Object.GetAdd<Sorting>();
        sorting.Layer = sortingLayerName;
        originalOrder = sorting.Order;
    }

    public void Activate(float life_time)
    {
        isRecycled = false;
        _particle_systems.Play(Object, life_time);
    }

    protected override void Update()
    {
        if (_particle_systems.IsOverAfter(Object.Delta)) Recycle();
    }

    public void SetPosition(Vector3 pos) => Object.Position = pos;
    public void SetLocalPosition(Vector3 localPos) => Object.LocalPosition = localPos;

    /// <summary>In the world, in degrees about the three axes; a picture knows no turn about x.</summary>
    public void SetRotation(Vector3 targetRot) => (Object.Turn, Object.Rotation) = (targetRot.Y, targetRot.Z);

    public void SetOriginalLocalPosAnchor() => Object.LocalPosition = _originalLocalPos;

    public void Flip() => Object.LocalScale = _originalScale with { X = -_originalScale.X };

    /// <summary>Adds to the orders that the parts have, so call it once for each use.</summary>
    public void SetSortingOrder(string layerName, int order)
    {
        sorting.Layer = layerName;
        sorting.Order += order;
    }

    public void Recycle()
    {
        if (isRecycled) return;
        isRecycled = true;
        sorting.Order = originalOrder;
        (Object.LocalPosition, Object.LocalScale) = (_originalLocalPos, _originalScale);
        SetRotation(_originalRotate);
        TimeoutPoolManager.In.Recycle(PoolKey, Object);
    }
}
