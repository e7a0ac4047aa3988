/*
 * Runs scenes, loading steps, pools, singletons, timers and event buses together instead of one by
 * one. The first test loads a scene whose steps fill a pool and report progress, then pops an
 * object from that pool and waits for its timed return. The second keeps two worlds alive and
 * switches the current one, which the static entry points follow. The last measures that sending
 * events and reusing pooled objects allocate nothing.
 */
using LanternMarch.DirizuroCommon;

namespace LanternMarch.Game.Tests.Core;

/// <summary>The framework's parts at work together, as a game uses them.</summary>
public class FrameworkTests : TestWorld
{
    static readonly Template spark = new("Spark", o => o.Add<PoolobjectMeshEffect>(e => (e.PoolKey, e.LifeTime) = ("Spark", 0.5f)));

    sealed class Progress : SingletonMono<Progress>
    {
        public readonly List<float> Shown = [];
    }

    [Fact]
    public void A_loading_sequence_leads_to_a_field_with_pooled_sparks()
    {
        TimeKeeper.Make();
        var bar = Progress.In;
        World.Scenes.Register("Game", StartLoading);
        World.Scenes.Load("Game");
        Play(0.2);
        Assert.Same(bar, Progress.In);
        // The step weights 1, 2 and 1 sum to 4. The first step done gives 1/4, the second at half
        // gives (1 + 0.5 * 2) / 4 = 0.5, and its end gives 3/4.
        Assert.Equal([0, 0.25f, 0.25f, 0.5f, 0.75f, 1], bar.Shown);

        var one = TimeoutPoolManager.In.Pop<PoolobjectMeshEffect>("Spark")!;
        // The spark's LifeTime is 0.5, so it is still out after 0.4 seconds and back in the pool
        // after 0.6.
        Play(0.4);
        Assert.True(one.IsActive);
        Play(0.2);
        Assert.False(one.IsActive);
        Assert.Same(one, TimeoutPoolManager.In.Pop<PoolobjectMeshEffect>("Spark"));
    }

    static void StartLoading()
    {
        var loading = new SceneObject("Loading").GetAdd<SeqProc>();
        loading.Init("Game");
        loading.AddProc("pools", s =>
        {
            TimeoutPoolManager.In.PrePush("Spark", (_, _) => spark.Make(), null, 1);
            s.GoNext();
        }, 1);
        loading.AddCort("field", LoadField, 2);
        loading.AddProc("start", s => s.GoNext(), 1);
        loading.Play(s => Progress.In.Shown.Add(s.progress));
    }

    /// <summary>
    /// Each step, this routine included, hands on by calling GoNext itself. The two frame waits are
    /// why the test has to play on before it checks the progress.
    /// </summary>
    static IEnumerator<Wait> LoadField(ISeqProc seq)
    {
        yield return Wait.NextFrame;
        seq.curProcProgress = 0.5f;
        yield return Wait.NextFrame;
        seq.GoNext();
    }

    [Fact]
    public void Two_games_run_side_by_side_without_seeing_each_other()
    {
        var heard = "";
        using var other = new World(seed: 2);
        foreach (var (world, name) in new[] { (World, "a"), (other, "b") })
        {
            // The static calls below act on the world in use, so this must come first in each
            // round.
            world.Use();
            TimeKeeper.Make();
            Progress.In.Object.Name = name;
            GTimer.speed = name == "a" ? 1 : 3;
            Broadcaster.EnableListener("go", () => heard += name);
            DelayCallbackManager.DelayCallback(0.5f, () => heard += name + Progress.In.Object.Name + GTimer.speed);
        }
        // The loop ended with the second world in use, so just "b" hears this.
        Broadcaster.SendEvent("go");
        World.Step(1);
        // At speed 3 this counts as 0.3 seconds, short of the 0.5 second delay. The callbacks read
        // the statics while their own world steps, so "aa1" and later "bb3" prove that Step
        // switches to its world.
        other.Step(0.1f);
        Assert.Equal("baa1", heard);
        other.Step(1);
        Assert.Equal("baa1bb3", heard);
        World.Use();
        Assert.Equal("a", Progress.In.Object.Name);
    }

    enum Event { Hit }

    [Fact]
    public void Sending_and_popping_allocate_nothing()
    {
        var (bus, hits) = (new Messenger<Event>(), 0);
        bus.AddListener(Event.Hit, (int damage, string by) => hits += damage);
        Broadcaster<float>.EnableListener("hit", va => hits++);
        TimeoutPoolManager.In.PrePush("Plain", (_, _) => new SceneObject("Plain"), null, 2);
        // The factory makes bare objects without a PoolobjectNormal, so nothing else has set the
        // key that Recycle needs.
        TimeoutPoolManager.In.Pop<PoolobjectNormal>("Plain")!.PoolKey = "Plain";
        // A first round runs unmeasured, so that one-time costs are not counted.
        Round();
        Assert.Equal(0, Allocated.By(Round));
        // Each round adds 2 for the damage and 1 for the number; the warm-up and at least one
        // measured round make 6.
        Assert.True(hits >= 6);

        void Round()
        {
            bus.Broadcast(Event.Hit, 2, "Sally");
            Broadcaster<float>.SendEvent("hit", 1.5f);
            var popped = TimeoutPoolManager.In.Pop<PoolobjectNormal>("Plain")!;
            popped.PoolKey = "Plain";
            popped.Recycle();
        }
    }
}
