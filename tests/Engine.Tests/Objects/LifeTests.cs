/*
 * Pins down the order in which components are called, from Awake to OnDestroy, also when a
 * callback moves, hides or destroys objects in the middle of a walk through the tree. Probe writes
 * its calls to a shared log and then runs an optional hook, through which a test interferes at
 * that very moment. Make creates an object with a probe, Play runs frames, and Expect compares the
 * log and empties it for the next step. Later tests cover scene changes, memory and errors thrown
 * by components and listeners.
 */
namespace LanternMarch.Engine.Tests;

/// <summary>What every object may rely on: when it is called, and when it is gone.</summary>
public class LifeTests : TestWorld
{
    static readonly WorldLocal<List<string>> calls = new(() => []);

    List<string> Calls => calls.Value;

    /// <summary>
    /// Writes the note before it runs the hook, so whatever the hook causes stands after the call
    /// that caused it. The name in the log is the object's, so two probes on one object can't be
    /// told apart.
    /// </summary>
    sealed class Probe : Component
    {
        public Action? OnAwake, OnShow, OnUpdate, OnLeave, OnHide;

        void Note(string call) => calls.Value.Add($"{Object.Name} {call}");

        protected internal override void Awake() { Note("awake"); OnAwake?.Invoke(); }
        protected internal override void OnEnable() { Note("enable"); OnShow?.Invoke(); }
        protected internal override void Start() => Note("start");
        protected internal override void Update() { Note("update"); OnUpdate?.Invoke(); }
        protected internal override void LateUpdate() => Note("late");
        protected internal override void OnDisable() { Note("disable"); OnLeave?.Invoke(); }
        protected internal override void OnDestroy() => Note("destroy");
        protected internal override void OnBackground(bool isHidden) { Note("background"); OnHide?.Invoke(); }
    }

    /// <summary>
    /// Under an inactive parent, or with active false, the new probe isn't called at all until the
    /// object comes into use.
    /// </summary>
    static Probe Make(string name, SceneObject? parent = null, bool active = true) => new SceneObject(name, parent, active).Add<Probe>();

    /// <summary>
    /// Compares the whole log in order and empties it, so the next call sees only what came after.
    /// Without arguments it asserts that nothing was called.
    /// </summary>
    void Expect(params string[] expected)
    {
        Assert.Equal(expected, Calls);
        Calls.Clear();
    }

    [Fact]
    public void An_object_awakes_and_enables_inside_the_call_and_starts_before_its_first_frame()
    {
        Make("A");
        Expect("A awake", "A enable");
        Play();
        Expect("A start", "A update", "A late");

        var asleep = Make("B", active: false).Object;
        Make("C", asleep);
        Play();
        // A is still in use and goes on being called in each frame; its entries would hide whether
        // B and C stayed silent.
        Calls.RemoveAll(c => c[0] == 'A');
        Expect();
        asleep.SetActive(true);
        // The whole tree awakes, parents first, before any part of it is enabled. OnEnable can
        // therefore rely on children being awake.
        Expect("B awake", "C awake", "B enable", "C enable");
    }

    [Fact]
    public void OnDisable_comes_at_once_and_OnDestroy_at_the_end_of_the_frame()
    {
        var (parent, child) = (Make("A"), Make("B"));
        child.Object.SetParent(parent.Object);
        Play();
        Calls.Clear();
        // Enabled concerns this component alone, so the child stays in use until it is switched
        // off itself.
        parent.Enabled = false;
        child.Object.SetActive(false);
        Expect("A disable", "B disable");
        parent.Enabled = true;
        child.Object.SetActive(true);
        Calls.Clear();

        // While OnDisable runs because of a Destroy, the component and its object already count as
        // gone.
        child.OnLeave = () => Assert.False(child.Alive() || child.Object.Alive());
        // The parent destroys itself in the middle of its update. Both objects are disabled there
        // and then, take no LateUpdate and get OnDestroy only as the frame ends.
        parent.OnUpdate = parent.Object.Destroy;
        Play();
        Expect("A update", "A disable", "B disable", "A destroy", "B destroy");
        Assert.Null(World.Scenes.Find<Probe>());
        // Activating a destroyed object has no effect, not even an entry in the log.
        parent.Object.SetActive(true);
        Play();
        Expect();
    }

    [Fact]
    public void A_frame_goes_from_contacts_to_the_end_in_order()
    {
        foreach (var phase in Enum.GetValues<Phase>())
            if (phase != Phase.Count) World.Each(phase, () => Calls.Add(phase.ToString()));
        // The routine runs to its first yield here, and the entries for awake and enable are
        // cleared with the rest before the frame begins.
        Make("A").StartRoutine(Steps());
        Calls.Clear();
        Play();
        // Within a phase the components and routines come first and the listeners added with Each
        // after them: "A update" before "Updates", "wait" before "Waits", "end" before
        // "EndOfFrame".
        Expect("Contacts", "A start", "A update", "Updates", "Tweens", "Timelines", "Skeletons", "wait", "Waits", "A late", "LateUpdates",
            "Layout", "end", "EndOfFrame");

        IEnumerator<Wait> Steps()
        {
            yield return Wait.NextFrame;
            Calls.Add("wait");
            yield return Wait.EndOfFrame;
            Calls.Add("end");
        }
    }

    [Fact]
    public void Objects_that_change_the_scene_while_it_is_walked_are_each_called_once()
    {
        var (first, second, third) = (Make("A"), Make("B"), Make("C"));
        first.OnUpdate = () =>
        {
            if (!second.Alive()) return;
            second.Object.Destroy();
            Make("D");
        };
        Play();
        Play();
        // B is destroyed before its turn and misses even the first frame. D is made during that
        // frame and has its first update in the next, while C is neither skipped nor called twice.
        Assert.Equal(["A update", "C update", "A update", "C update", "D update"], Calls.Where(c => c.EndsWith("update")));
    }

    [Fact]
    public void One_that_leaves_the_tree_in_a_callback_takes_no_call_from_the_others()
    {
        var (parent, pool) = (new SceneObject("Parent", active: false), new SceneObject("Pool", active: false));
        var (first, second, third) = (Make("A", parent), Make("B", parent), Make("C", parent));
        second.Object.Add<Probe>();
        // The pool is inactive, so A is awake but out of use and gets no OnEnable.
        first.OnAwake = () => first.Object.SetParent(pool);
        // This destroys one component, not the object. The second probe on B still awakes and is
        // the one behind "B enable".
        second.OnAwake = second.Destroy;
        parent.SetActive(true);
        Expect("A awake", "B awake", "B awake", "C awake", "B enable", "C enable");

        // Find returns the probe that is left. It moves its object away while the parent is being
        // walked, and C still has to be reached, with no second call for B.
        second.Object.Find<Probe>()!.OnLeave = () => second.Object.SetParent(pool);
        parent.SetActive(false);
        Assert.False(third.Object.IsActive);
        Expect("B disable", "C disable");
    }

    [Fact]
    public void What_moves_to_another_parent_while_the_tree_awakes_comes_into_use_all_the_same()
    {
        var (parent, other) = (new SceneObject("Parent", active: false), new SceneObject("Other"));
        var (first, second) = (Make("A", parent), Make("B", parent));
        // The second probe on A hasn't awoken yet when the first one moves the object, so it has
        // to be picked up after the move.
        first.Object.Add<Probe>();
        var third = Make("C", second.Object);
        first.OnAwake = () => first.Object.SetParent(other);
        second.OnAwake = () => third.Object.SetParent(other);
        parent.SetActive(true);
        // A and C go to a parent that is in use, so they are enabled too, after B, which stayed
        // where it was. Nobody is called twice or left out.
        Expect("A awake", "A awake", "B awake", "C awake", "B enable", "A enable", "A enable", "C enable");
    }

    [Fact]
    public void What_another_object_moves_away_while_the_tree_awakes_comes_into_use_all_the_same()
    {
        var (parent, other, guest) = (new SceneObject("Parent", active: false), new SceneObject("Other"), Make("Guest", active: false));
        var first = Make("A", parent);
        Make("B", first.Object);
        first.OnAwake = () => guest.Object.SetActive(true);
        // This runs inside A's Awake, because that is where the guest is activated. A is moved to
        // an active parent before its child B has awoken.
        guest.OnShow = () => first.Object.SetParent(other);
        parent.SetActive(true);
        // The move enables A and wakes B at once, and the walk through the old parent, once it
        // goes on, must not repeat any of it.
        Expect("A awake", "Guest awake", "Guest enable", "A enable", "B awake", "B enable");
    }

    /// <summary>
    /// The least thing a component can own: bound to the component that started it and to its
    /// object, and released when it ends.
    /// </summary>
    sealed class Ear : Owned
    {
        internal Ear(Component who)
        {
            StartedBy = who;
            BelongTo(who.Object);
        }

        /// <summary>
        /// Makes it end as soon as the component goes out of use instead of living until the object
        /// is destroyed.
        /// </summary>
        protected internal override bool EndsOutOfUse => true;
        protected internal override void End() => Release();
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_component_that_comes_back_in_OnDisable_keeps_what_it_starts_then(bool alone)
    {
        var (guest, ears) = (Make("A"), new List<Ear>());
        guest.OnShow = () => ears.Add(new Ear(guest));
        // Switches the guest on again while it is being switched off. That calls OnShow, which
        // adds an Ear in the middle of the outer OnDisable; ending the things of the earlier use
        // must spare this new one.
        guest.OnLeave = () => Switch(true);
        Switch(false);
        // Without this the next switch off would bring the guest back once more.
        guest.OnLeave = null;
        Assert.Equal((true, true), (guest.IsActive, ears[^1].Owner != null));
        Switch(false);
        // Once the guest really stays out of use, what it started has to be released, including
        // the Ear from the callback.
        Assert.All(ears, ear => Assert.Null(ear.Owner));

        void Switch(bool on)
        {
            if (alone) guest.Enabled = on;
            else guest.Object.SetActive(on);
        }
    }

    [Fact]
    public void A_component_that_destroys_its_parent_in_OnDisable_gets_one_OnDestroy()
    {
        foreach (var alone in (bool[])[false, true])
        {
            var popup = Make("Popup");
            var row = Make("Row", popup.Object);
            Calls.Clear();
            // Destroying the popup reaches the row a second time while its own destruction is
            // under way. It must still get a single OnDisable and a single OnDestroy, whether the
            // component or its object was destroyed first.
            row.OnLeave = popup.Object.Destroy;
            if (alone) row.Destroy();
            else row.Object.Destroy();
            Play();
            Expect("Row disable", "Popup disable", "Popup destroy", "Row destroy");
        }
    }

    [Fact]
    public void What_is_destroyed_stays_gone_whatever_is_asked_of_it()
    {
        var parent = Make("A");
        var child = Make("B", parent.Object);
        // B is destroyed while the news goes through the tree, so it gets OnDisable but no longer
        // hears about the background.
        parent.OnHide = child.Object.Destroy;
        Calls.Clear();
        World.TellBackground(true);
        Expect("A background", "B disable");

        Make("C", parent.Object);
        parent.Object.Destroy();
        // Calls on an object already destroyed must neither throw nor bring it or its children
        // back into the scene.
        parent.Object.DestroyChildren();
        parent.Object.SiblingIndex = 0;
        Assert.Empty(World.Scenes.Objects);
    }

    [Fact]
    public void A_scene_is_wholly_gone_before_the_next_awakes()
    {
        World.Scenes.Register("First", () =>
        {
            // It makes another object while it is destroyed.
            Make("A").OnLeave = () => Make("Late");
            World.Scenes.Keep(Make("Kept").Object);
        });
        World.Scenes.Register("Second", () => Make("B"));
        World.Scenes.Load("First");
        Play();
        Calls.Clear();
        World.Scenes.Load("Second");
        // One frame without any time passing is enough to change the scene.
        World.Step(0);
        // Contains minds the case: "late" removes the LateUpdate entries and leaves those of the
        // object called Late.
        Calls.RemoveAll(c => c.Contains("start") || c.Contains("update") || c.Contains("late"));
        // Late is made while the first scene is being taken down and still belongs to it, so it
        // too is destroyed before B awakes. Only the object handed to Keep outlasts the change.
        Expect("A disable", "Late awake", "Late enable", "A destroy", "Late disable", "Late destroy", "B awake", "B enable");
        Assert.Equal(["Kept", "B"], World.Scenes.Objects.Select(o => o.Name));
    }

    [Fact]
    public void An_object_that_outlives_scenes_is_not_kept_in_memory_once_it_is_destroyed()
    {
        var memory = MakeAndDestroy();
        // Destroyed objects are dealt with as the frame ends, so one has to pass before the
        // collection.
        Play();
        GC.Collect();
        Assert.False(memory.IsAlive);

        // A method of its own, so that no local variable of the test still refers to the object
        // when the collector runs.
        WeakReference MakeAndDestroy()
        {
            var kept = new SceneObject("Kept");
            World.Scenes.Keep(kept);
            kept.Destroy();
            return new WeakReference(kept);
        }
    }

    [Fact]
    public void A_failing_component_is_named_in_the_log_and_harms_nobody_else()
    {
        Make("Guilty").OnUpdate = () => throw new InvalidOperationException("oh");
        Make("Innocent");
        Play();
        Assert.Contains("Innocent update", Calls);
        // The log has the message and the object's name, and one frame gives exactly one error.
        Assert.Contains("oh (in 'Guilty')", Assert.Single(TakeErrors()));
    }

    [Fact]
    public void A_failing_listener_keeps_no_other_from_hearing()
    {
        World.Scenes.Register("Next", () => { });
        // The failing listener is added first, so the other one is reached only if its exception
        // is caught on the way.
        World.Scenes.Loaded += () => throw new InvalidOperationException("no");
        World.Scenes.Loaded += () => Calls.Add("loaded");
        World.Scenes.Load("Next");
        Play();
        Expect("loaded");
        Assert.Single(TakeErrors());
    }

    [Fact]
    public void Whoever_waits_for_a_scene_goes_on_when_another_takes_its_place()
    {
        foreach (var name in (string[])["First", "Second"]) World.Scenes.Register(name, () => { });
        var host = Make("A");
        // The routine belongs to its host, which has to outlast the scene change for the routine
        // to go on.
        World.Scenes.Keep(host.Object);
        var waiting = host.StartRoutine(Go());
        // The routine has already asked for the first scene when this replaces it. The wait for a
        // scene that never comes has to end all the same, or the routine would hang.
        World.Scenes.Load("Second");
        Play(0.1);
        Assert.Equal((true, "Second"), (waiting.IsFinished, World.Scenes.Active));

        IEnumerator<Wait> Go()
        {
            yield return World.Scenes.Load("First");
        }
    }
}
