/*
 * Checks pooled effects that return by themselves and shots that fly to a target. The local Pop
 * helper registers a template with a strip, a child with particles and the pool component under
 * test, then takes one copy into the field. The tests let time pass, or change the copy and
 * recycle it, and then look at what the next user of the same object gets.
 */
using System.Numerics;
using LanternMarch.DirizuroCommon;

namespace LanternMarch.Game.Tests.Core;

public class PooledEffectTests : TestWorld
{
    readonly TimeoutPoolManager pools;
    readonly SceneObject field;

    static readonly Sprite dot = new()
    {
        Name = "dot", Page = new TexturePage(0, "", 8, 8), Source = new(0, 0, 8, 8), Size = new(8), TrimSize = new(8), Pivot = new(4),
    };

    public PooledEffectTests() => (pools, field) = (TimeoutPoolManager.In, new SceneObject("Field"));

    /// <summary>A strip and particles of so many seconds, away from its parent's place.</summary>
    SceneObject Pop<T>(float strip, float particles, bool loops = false) where T : Component, IPoolObject, new()
    {
        // One copy is made in advance, so the first Pop hands out that one and a second Pop
        // without a return makes another.
        pools.PrePush("hit", (key, _) => new Template(key, o =>
        {
            (o.LocalPosition, o.LocalScale) = (new Vector3(1, 2, 0), new Vector3(3));
            o.Add<Sorting>(s => s.Order = 7);
            o.Add<T>().PoolKey = key;
            o.Add<StripEffect>(e => (e.Strip, e.Seconds) = (new EffectStrip("hit", [dot], 1, false, false, 0), strip));
            // The particles sit on a child, so the effect has to look below its own object to find
            // its longest part.
            new SceneObject("Bits", o).Add<Particles>(p => p.Style = new ParticleStyle(dot) { Burst = 1, Life = particles, Loops = loops });
        }).Make(), null, 1);
        return pools.Pop("hit", field)!;
    }

    [Theory]
    [InlineData(0.5f, 0.2f, false)]
    [InlineData(0.2f, 0.5f, false)]
    [InlineData(0.2f, 0.2f, true)]
    public void An_effect_returns_when_its_longest_part_is_over_and_stays_if_one_loops(float strip, float particles, bool loops)
    {
        var effect = Pop<PoolobjectParticle>(strip, particles, loops);
        Play(0.4);
        Assert.True(effect.IsActive);
        Play(0.2);
        Assert.Equal(loops, effect.IsActive);

        // For the looping case this is the real return. The others are idle already, and recycling
        // them again must do no harm.
        effect.Find<IPoolObject>()!.Recycle();
        Assert.Same(effect, pools.Pop("hit", field));
        // 0.4 seconds is shorter than the longest part of the first two cases, so an end here
        // could not come from the new use.
        Play(0.4);
        Assert.True(effect.IsActive, "an old wait ended its new use");
    }

    [Fact]
    public void An_effect_comes_back_as_its_template_made_it()
    {
        var effect = Pop<PoolobjectParticle>(1, 1);
        var (pooled, sorting) = (effect.Find<PoolobjectParticle>()!, effect.Find<Sorting>()!);
        Assert.Equal(("Effect_3", 7), (sorting.Layer, sorting.Order));
        // The given order is added to the template's own: 5 + 7 = 12.
        pooled.SetSortingOrder("Object_1", 5);
        pooled.SetPosition(new Vector3(9, 9, 0));
        pooled.SetRotation(new Vector3(0, 0, 90));
        pooled.Flip();
        // Flip does not toggle; after two calls the scale is still -3.
        pooled.Flip();
        Assert.Equal((12, -3f), (sorting.Order, effect.LocalScale.X));
        pooled.Recycle();
        pooled.Recycle();

        Assert.Same(effect, pools.Pop("hit", field));
        // After two Recycle calls the object must be queued once, so the second Pop has to give a
        // different one.
        Assert.NotSame(effect, pools.Pop("hit", field));
        // Order, place, scale and rotation are back to the template's values, but the layer keeps
        // what was last set.
        Assert.Equal(("Object_1", 7), (sorting.Layer, sorting.Order));
        Assert.Equal((new Vector3(1, 2, 0), new Vector3(3), 0f), (effect.LocalPosition, effect.LocalScale, effect.LocalRotation));
    }

    [Theory]
    [InlineData(6, 30)]
    [InlineData(0.3f, 1)]
    [InlineData(600, 1)]
    public void A_shot_flies_to_its_target_and_tells_so_once(float speed, int frames)
    {
        var effect = Pop<PoolobjectProjectileParticle>(9, 9);
        var shot = effect.Find<PoolobjectProjectileParticle>()!;
        var target = speed < 1 ? new Vector3(0.2f, 0, 0) : new Vector3(0, 3.45f, 0);
        var hits = new List<Vector3>();

        shot.SetPosition(new Vector3(50, 0, 0));
        // SetPosition does not move a shot; its path is given by PlayToTarget.
        Assert.NotEqual(50, effect.Position.X);
        shot.PlayToTarget(Vector3.Zero, target, speed, hits.Add);
        // Stops one step short to show that the hit does not come early. With frames at 1 the loop
        // is skipped, which shows that PlayToTarget does not report the hit from within its own
        // call.
        for (var i = 0; i < frames - 1; i++) Play();
        Assert.True(effect.IsActive && hits.Count == 0);
        Play();
        // One step more than needed: a second report would make the list longer. The reported
        // place is exactly the target, even at speed 600.
        Play();
        Assert.Equal([target], hits);
        Assert.False(effect.IsActive);
    }
}
