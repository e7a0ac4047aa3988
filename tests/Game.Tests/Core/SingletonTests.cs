/*
 * Tests the base classes that give a manager its one instance through In: three for scene
 * components and two for plain objects. The small managers at the end of the class each derive
 * from one of them. Most tests compare what In returns before and after a scene load, a
 * destruction or the end of the world. In makes a missing instance, so HasInstance is asked first
 * where a test must see that none is left.
 */
namespace LanternMarch.Game.Tests.Core;

public class SingletonTests : TestWorld
{
    [Fact]
    public void A_missing_manager_is_made_named_and_kept()
    {
        World.Scenes.Register("next", () => { });
        // Reading In makes all three. Keeper and Loose get objects named by their full type name
        // without its first part, Local one with the bare type name.
        var (kept, keptToo, scene) = (Keeper.In, Loose.In, Local.In);
        Assert.Equal(
            ["Game.Tests.Core.SingletonTests+Keeper", "Game.Tests.Core.SingletonTests+Loose", "Local"],
            World.Scenes.Objects.Select(o => o.Name));

        World.Scenes.Load("next");
        Play();
        Assert.Same(kept, Keeper.In);
        Assert.Same(keptToo, Loose.In);
        // Even the kinds that are lost with their scene when placed by hand live on when In has
        // made them.
        Assert.Same(scene, Local.In);
    }

    [Fact]
    public void Placed_managers_are_found_and_only_the_single_kind_outlives_its_scene()
    {
        World.Scenes.Register("next", () => { });
        var keeper = new SceneObject("a").Add<Keeper>();
        var loose = new SceneObject("b").Add<Loose>();
        var local = new SceneObject("c").Add<Local>();
        Assert.Same(keeper, Keeper.In);
        Assert.Same(loose, Loose.In);
        Assert.Same(local, Local.In);

        World.Scenes.Load("next");
        Play();
        Assert.Same(keeper, Keeper.In);
        Assert.False(Loose.HasInstance);
        Assert.False(Local.HasInstance);
        // Local.In makes a new one here, as the placed one went with its scene.
        Assert.NotSame(local, Local.In);
    }

    [Fact]
    public void A_second_manager_destroys_itself_or_lives_but_is_not_the_instance()
    {
        var (first, second) = (new SceneObject("a").Add<Keeper>(), new SceneObject("b").Add<Keeper>());
        Assert.False(second.Object.Alive());
        // The second Keeper takes its whole object with it, and its OnAwake is never called.
        Assert.Equal((1, 0), (first.Awoken, second.Awoken));

        var local = new SceneObject("c").Add<Local>();
        Assert.True(new SceneObject("d").Add<Local>().Alive());
        Assert.Same(local, Local.In);
    }

    [Fact]
    public void A_manager_asked_for_before_its_awake_is_kept_all_the_same()
    {
        World.Scenes.Register("next", () => { });
        // AsksForKeeper is added first, so its Awake reads Keeper.In before the Keeper beside it
        // has awoken. In must find that one instead of making another.
        var early = new Template("early", o =>
        {
            o.Add<AsksForKeeper>();
            o.Add<Keeper>();
        }).Make().Find<Keeper>();
        World.Scenes.Load("next");
        Play();
        Assert.Same(early, Keeper.In);
    }

    [Fact]
    public void While_quitting_nothing_is_made_anew()
    {
        var keeper = Keeper.In;
        // Both start with the value opposite to the expected one, so the checks below fail if
        // Quitting is never called.
        Keeper? seenBefore = null, seenAfter = keeper;
        keeper.Quitting = () =>
        {
            seenBefore = Keeper.In;
            keeper.Object.Destroy();
            seenAfter = Keeper.In;
        };
        World.Dispose();
        World.Use();
        // During the quit In still returns a living instance, but gives null once that is
        // destroyed.
        Assert.Same(keeper, seenBefore);
        Assert.Null(seenAfter);
    }

    [Fact]
    public void Plain_managers_are_made_once()
    {
        var plain = Plain.In;
        Assert.Equal(1, plain.SetUps);
        Assert.Same(plain, Plain.In);
        plain.Destroy();
        Assert.Equal(1, Plain.In.SetUps);
        Assert.NotSame(plain, Plain.In);

        Assert.Same(Closed.EarlyInit(), Closed.In);
        // Open has the public constructor that C# adds by itself, and the base class refuses it.
        // Closed hides its own.
        Assert.StartsWith("Open has at least one accesible ctor", Assert.Throws<InvalidOperationException>(() => Open.In).Message);
    }

    sealed class Keeper : SingletonMono<Keeper>
    {
        public int Awoken;
        public Action? Quitting;

        protected override void OnAwake() => Awoken++;

        protected override void OnQuit()
        {
            // The base goes first, so that Quitting sees what In returns once the quit is known.
            base.OnQuit();
            Quitting?.Invoke();
        }
    }

    sealed class Loose : SingletonMonoN<Loose>;
    sealed class Local : MonoSingleton<Local>;

    sealed class AsksForKeeper : Component
    {
        protected override void Awake() => _ = Keeper.In;
    }

    sealed class Plain : SingletonPure<Plain>
    {
        public int SetUps;
        /// <summary>
        /// Reads In while the instance is still being set up. In must already return this instance,
        /// or the set-up would call itself without end.
        /// </summary>
        protected override void Initialize() => In.SetUps++;
    }

    sealed class Closed : Singleton<Closed>
    {
        Closed() { }
    }

    sealed class Open : Singleton<Open>;
}
