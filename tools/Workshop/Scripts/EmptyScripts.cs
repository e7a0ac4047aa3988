/*
 * Components that can be put on an object without visible effect; the only Start among them
 * discards the TimeSpan it makes.
 */
namespace LanternMarch.Workshop;

// Scripts that do nothing yet.

sealed class Test_DateTime : Component
{
    protected override void Start() => _ = TimeSpan.FromMinutes(1);
}

sealed class SerializableTest : Component;

sealed class PoolTest : Component
{
    public void Init() { }
    public void Fire() { }
}

sealed class DrawGizmoBounds : Component
{
    public Rect? WidthTarget { get; set; }
}
