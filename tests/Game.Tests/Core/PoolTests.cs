/*
 * Covers the keyed pool manager and the smaller pools beside it. Most tests register a factory
 * with PrePush, take objects with Pop and give them back through Recycle, either on the manager or
 * on the object's IPoolObject. The factory numbers what it makes, so a name such as "coin3" tells
 * whether an object was reused or newly made. Idle objects are children of the manager's own
 * object, which is how the tests reach and count them.
 */
using System.Numerics;
using LanternMarch.DirizuroCommon;

namespace LanternMarch.Game.Tests.Core;

public class PoolTests : TestWorld
{
    readonly TimeoutPoolManager pools;
    int made;

    /// <summary>
    /// Field initialisers run before the base constructor, so the manager is fetched here, once
    /// TestWorld is constructed.
    /// </summary>
    public PoolTests() => pools = TimeoutPoolManager.In;

    SceneObject Make(string key, GameParam? param)
    {
        var go = new SceneObject($"{key}{++made}{param?.id}");
        go.Add<PoolobjectNormal>().PoolKey = key;
        return go;
    }

    [Fact]
    public void Objects_come_back_in_order_and_more_are_made_when_none_is_idle()
    {
        var field = new SceneObject("Field");
        pools.PrePush("coin", Make, new GameParam { id = "!" }, 2);
        // The key is already registered, so this factory is ignored; otherwise the third Pop would
        // throw.
        pools.PrePush("coin", (_, _) => throw new InvalidOperationException(), null, 0);
        // Two coins are waiting, and the third is made because none is idle.
        var coins = new[] { pools.Pop("coin", field)!, pools.Pop("coin", field)!, pools.Pop("coin")! };
        Assert.Equal(["coin1!", "coin2!", "coin3!"], coins.Select(c => c.Name));
        Assert.All(coins, c => Assert.True(c.IsActive));
        Assert.Equal([field, field, null], coins.Select(c => c.Parent));

        coins[2].Find<IPoolObject>()!.Recycle();
        coins[0].Find<IPoolObject>()!.Recycle();
        // A repeated Recycle must not queue the coin twice, or "coin1!" would be handed out to two
        // users below.
        coins[0].Find<IPoolObject>()!.Recycle();
        Assert.True(coins[0] is { IsActive: false } && coins[0].Parent == pools.Object);
        coins = [pools.Pop("coin")!, pools.Pop("coin")!, pools.Pop("coin")!];
        Assert.Equal(["coin3!", "coin1!", "coin4!"], coins.Select(c => c.Name));
    }

    [Fact]
    public void Objects_destroyed_elsewhere_are_passed_over()
    {
        pools.PrePush("coin", Make, null, 3);
        // This is "coin1", the first in line, so Pop has to skip it.
        pools.Object.Children[0].Destroy();
        Assert.Equal("coin2", pools.Pop("coin")!.Name);
        var coin = pools.Pop("coin")!;
        coin.Destroy();
        // A destroyed coin is not taken back. The pool is empty then, and the next Pop makes
        // "coin4".
        pools.Recycle("coin", coin);
        Assert.Equal("coin4", pools.Pop("coin")!.Name);
    }

    [Fact]
    public void Objects_in_use_end_with_their_scene()
    {
        pools.PrePush("coin", Make, null, 2);
        var coin = pools.Pop("coin");
        World.Scenes.Register("Next", () => { });
        World.Scenes.Load("Next");
        Play();
        // The popped coin went down with the old scene, while the idle one under the manager
        // outlived the change.
        Assert.False(coin.Alive());
        Assert.Equal("coin2", pools.Pop("coin")!.Name);
    }

    sealed class LastWords : Component
    {
        public Action Say { get; set; } = () => { };

        protected override void OnDisable() => Say();
    }

    [Fact]
    public void An_object_can_be_popped_again_only_once_it_is_inactive()
    {
        pools.PrePush("coin", Make, null, 1);
        var first = pools.Pop("coin")!;
        SceneObject? taken = null;
        // Say runs in the middle of the outer Recycle, while the object is being disabled. At that
        // moment the nested Recycle must not make it available, so the nested Pop makes "coin2"
        // instead.
        var words = first.Add<LastWords>(w => w.Say = () =>
        {
            pools.Recycle("coin", first);
            taken = pools.Pop("coin");
        });
        pools.Recycle("coin", first);
        // Without this, a later disabling of the same coin would run Say again and disturb the
        // last check.
        words.Destroy();

        Assert.True(taken is { Name: "coin2", IsActive: true, Parent: null });
        Assert.True(first is { IsActive: false } && first.Parent == pools.Object);
        Assert.Equal(["coin1", "coin3"], new[] { pools.Pop("coin")!.Name, pools.Pop("coin")!.Name });
    }

    [Fact]
    public void A_missing_pool_throws_and_other_misuse_is_logged()
    {
        Assert.Throws<KeyNotFoundException>(() => pools.Pop("coin"));
        pools.PrePush("coin", Make, null, 0);
        // A count of 0 leaves the key registered, yet Pop still throws as if it were missing.
        Assert.True(pools.IsPooled("coin"));
        Assert.Throws<KeyNotFoundException>(() => pools.Pop("coin"));

        var lost = Make("lost", null);
        pools.Recycle("", lost);
        // Its key "lost" has no pool, so it is logged and the object stays active.
        lost.Find<IPoolObject>()!.Recycle();
        Assert.True(lost.IsActive);

        pools.PrePush("void", (_, _) => null, null, 1);
        // A factory that gives null makes both kinds of Pop return null, the typed one with a
        // warning and the untyped one with an error. The untyped call comes after the comparison
        // because errors are written to the log as well.
        Assert.Null(pools.Pop<PoolobjectNormal>("void"));
        Assert.Equal(
            """
            Warning: [TimeoutPool] Recycle failed! key: 
            Warning: [TimeoutPool] Recycle failed! key: lost
            Warning: [TimeoutPool] failed pop - key: void

            """, Log, ignoreLineEndingDifferences: true);
        Assert.Null(pools.Pop("void"));
        Assert.Equal(["obj miss key void pool count 0"], TakeErrors());
    }

    [Fact]
    public void Trimming_leaves_each_pool_its_last_object()
    {
        TimeKeeper.Make();
        pools.PrePush("coin", Make, null, 3, lifetime: 5);
        // Idle objects go gradually, not all at once: one is gone at 4.5 seconds, and the last
        // stays even long after the lifetime of 5.
        pools.TrimIdle();
        Play(3.5);
        Assert.Equal(3, pools.Object.Children.Count);
        Play(1);
        Assert.Equal(2, pools.Object.Children.Count);
        Play(30);
        Assert.Single(pools.Object.Children);
    }

    [Fact]
    public void Small_pools_reuse_in_their_own_orders()
    {
        var plain = new ObjectPool<List<int>>(2);
        var (first, second) = (plain.Get(), plain.Get());
        // This pool is first in, first out: second was put back first and comes out first. An
        // empty pool makes a new object.
        plain.Put(second);
        plain.Put(first);
        Assert.Same(second, plain.Get());
        Assert.Same(first, plain.Get());
        Assert.NotSame(first, plain.Get());

        var typed = new ObjectPoolT(typeof(GameParam), 1);
        // A pool built for one type answers null when asked for another.
        Assert.Null(typed.Get<string>());
        Assert.NotNull(typed.Get<GameParam>());

        var number = 0;
        var batches = new CGameObjectPool<int>(3, () => ++number);
        // Objects are made three at a time and taken from the end: 1, 2, 3 come out as 3, 2, 1,
        // and the next batch 4, 5, 6 starts with 6.
        Assert.Equal([3, 2, 1, 6], new[] { batches.pop(), batches.pop(), batches.pop(), batches.pop() });
    }

    [Fact]
    public void Sleeping_copies_are_free()
    {
        var pool = new SceneObject("Pool").Add<ComponentPool>();
        var template = new Template("Spark", o => o.Add<PoolobjectNormal>()).Make().Find<PoolobjectNormal>()!;
        Assert.Null(pool.AddPrefab(template, 0));
        Assert.Equal(["Count cannot be <= 0"], TakeErrors());

        var first = pool.GetAvailableObject(template)!;
        // With expansion off and the one copy awake, there is nothing to give. Recycling puts that
        // copy to sleep and makes it available again.
        pool.autoExpand = false;
        Assert.Null(pool.GetAvailableObject(template));
        first.SetPosition(Vector3.One);
        first.RecyclePool();
        Assert.Same(first, pool.GetAvailableObject(template));
        Assert.Equal(Vector3.Zero, first.Object.Position);
    }
}
