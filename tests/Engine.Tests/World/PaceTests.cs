/*
 * Checks that a Pace set on an object governs everything below it that takes time. Each Runner
 * starts a routine, a tween, a timeline, a skeleton and an effect in Awake; Way tells how far it
 * has come and Runs whether it is still going. The tests put runners inside and outside of field,
 * change the pace's speed and compare the two.
 */
namespace LanternMarch.Engine.Tests;

public class PaceTests : TestWorld
{
    readonly Pace pace = new();
    readonly SceneObject field;

    public PaceTests() => field = new SceneObject("Field") { Pace = pace };

    /// <summary>Has one of everything that takes time, and tells how far each has come in a second of its own.</summary>
    sealed class Runner : Component
    {
        Routine wait = null!;
        float tween, timeline;
        SkeletonState figure = null!;
        StripEffect effect = null!;

        protected internal override void Awake()
        {
            wait = StartRoutine(Steps());
            Object.Animate(_ => tween, (_, v) => tween = v, 1, 1);
            Object.Add<Timeline>().Add("Run", 1, share => timeline = share);
            figure = Object.Add<SkeletonAnimation>(f => f.Skeleton = Puppets.Swinging()).State!;
            figure.Set("swing");
            effect = Object.Add<StripEffect>(e => e.Seconds = 1);
        }

        static IEnumerator<Wait> Steps()
        {
            yield return Wait.Seconds(1);
        }

        /// <summary>
        /// All three count to 1 in a second, so the mean is off as soon as one of them keeps
        /// another time.
        /// </summary>
        internal float Way => (tween + timeline + figure.Time) / 3;
        /// <summary>
        /// The routine and the effect both last a second and must end together; a mix throws
        /// instead of passing for either.
        /// </summary>
        internal bool Runs => (wait.IsRunning, effect.IsPlaying) switch
        {
            (true, true) => true,
            (false, false) => false,
            var mixed => throw new InvalidOperationException($"Some go on without the others: {mixed}"),
        };
    }

    Runner Start(SceneObject? parent) => new SceneObject("Runner", parent).Add<Runner>();

    [Fact]
    public void All_that_takes_time_follows_the_pace_of_its_part_of_the_tree()
    {
        pace.Speed = 3;
        var (paced, plain) = (Start(field), Start(null));
        Play(0.2);
        Assert.Equal((0.6, 0.2), (Math.Round(paced.Way, 3), Math.Round(plain.Way, 3)));
        pace.Speed = 0;
        Play(2);
        // At speed 0 the paced one stays at 0.6 without ending, while the plain one is through
        // after 2.2 seconds.
        Assert.Equal((0.6, true, false), (Math.Round(paced.Way, 3), paced.Runs, plain.Runs));
        pace.Speed = 0.5f;
        Play(0.7);
        // 0.6 + 0.7 * 0.5 = 0.95, just short of the end; the next 0.2 seconds bring it to 1.05.
        Assert.True(paced.Runs);
        Play(0.2);
        Assert.False(paced.Runs);
    }

    [Fact]
    public void A_thing_inside_may_keep_its_own_time()
    {
        pace.Speed = 0;
        // The nearest pace above a thing counts, so the zone's own one hides the field's, which
        // stands still.
        var zone = new SceneObject("Zone", field) { Pace = new Pace() };
        var (own, paced) = (Start(zone), Start(field));
        var real = field.MoveXTo(1, 1).RealTime();
        Play(1.1);
        Assert.Equal((false, true, true), (own.Runs, paced.Runs, real.IsDone));

        // What leaves a part of the tree leaves its pace.
        paced.Object.SetParent(null);
        Play(1.1);
        Assert.False(paced.Runs);
    }
}
