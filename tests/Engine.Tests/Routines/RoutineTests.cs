namespace LanternMarch.Engine.Tests;

public class RoutineTests : TestWorld
{
    sealed class Host : Component;

    readonly List<string> calls = [];
    readonly Host host;

    public RoutineTests() => host = new SceneObject("Host").Add<Host>();

    IEnumerator<Wait> Say(params object[] steps)
    {
        foreach (var step in steps)
            if (step is Wait wait) yield return wait;
            else calls.Add((string)step);
    }

    [Fact]
    public void Runs_its_first_stretch_at_once_and_every_wait_takes_a_frame()
    {
        var routine = host.StartRoutine(Say("now", Wait.NextFrame, "next", Wait.Seconds(0), Wait.Seconds(0.01f), "later"));
        Assert.Equal(["now"], calls);
        World.Step(10);
        Assert.Equal(["now", "next"], calls);
        World.Step(10);
        Assert.Equal(["now", "next"], calls);
        World.Step(10);
        Assert.Equal(["now", "next", "later"], calls);
        Assert.True(routine is { IsFinished: true, IsRunning: false });
    }

    [Fact]
    public void Waits_for_either_clock_for_conditions_and_for_others()
    {
        World.Clock.Scale = 0.5f;
        var open = false;
        var slow = host.StartRoutine(Say(Wait.Seconds(1), "slow"));
        host.StartRoutine(Say(Wait.RealSeconds(1), "real"));
        host.StartRoutine(Say(Wait.For(slow), "after slow", Wait.For(Say("inner", Wait.NextFrame)), Wait.For(() => open), "open"));
        Play(1.1);
        Assert.Equal(["real"], calls);
        Play(1);
        Assert.Equal(["real", "slow", "after slow", "inner"], calls);
        open = true;
        Play();
        Assert.Equal("open", calls[^1]);
    }

    [Fact]
    public void Goes_on_while_only_its_component_is_disabled_and_ends_with_its_object()
    {
        var routine = host.StartRoutine(Say(Wait.NextFrame, "one", Wait.NextFrame, "two"));
        host.Enabled = false;
        Play();
        host.Object.SetActive(false);
        host.Object.SetActive(true);
        Play();
        Assert.Equal(["one"], calls);
        Assert.False(routine.IsRunning || routine.IsFinished);
        host.Object.SetActive(false);
        host.StartRoutine(Say("never"));
        Assert.Contains("inactive", Assert.Single(TakeErrors()));
    }

    [Fact]
    public void A_stopped_one_goes_on_where_it_stood()
    {
        var routine = host.StartRoutine(Say(Wait.NextFrame, "one", Wait.NextFrame, "two"));
        Play();
        routine.Stop();
        Play();
        routine.GoOn();
        Assert.Equal(["one", "two"], calls);
    }

    [Fact]
    public void One_that_was_taken_up_again_may_end_what_it_had_waited_for()
    {
        var waitedFor = host.StartRoutine(Say(Wait.Seconds(9)));
        var routine = host.StartRoutine(Steps());
        Play();
        routine.Stop();
        routine.GoOn();
        Play();
        Assert.Equal(["end"], calls);

        IEnumerator<Wait> Steps()
        {
            yield return Wait.For(waitedFor);
            waitedFor.Stop();
            yield return Wait.NextFrame;
            calls.Add("end");
        }
    }

    [Fact]
    public void May_stop_restart_and_go_on_from_inside_its_own_steps()
    {
        Routine routine = null!;
        var rounds = 0;
        IEnumerator<Wait> Steps()
        {
            yield return Wait.NextFrame;
            calls.Add("round " + ++rounds);
            routine.Stop();
            if (rounds == 1) routine = host.StartRoutine(Steps());
            else routine.GoOn();
            yield return Wait.NextFrame;
            calls.Add("end of round " + rounds);
        }
        routine = host.StartRoutine(Steps());
        Play(0.2);
        Assert.Equal(["round 1", "round 2", "end of round 2"], calls);
        Assert.True(routine.IsFinished);
    }

    [Fact]
    public void A_failing_one_ends_alone()
    {
        var failing = host.StartRoutine(Fail());
        host.StartRoutine(Say(Wait.For(failing), "others go on"));
        Play(0.1);
        Assert.Equal(["others go on"], calls);
        Assert.Contains("(in 'Host')", Assert.Single(TakeErrors()));
        Assert.True(failing is { HasFailed: true, IsFinished: false });

        failing = host.StartRoutine(Fail());
        failing.Stop();
        failing.GoOn();
        failing.GoOn();
        Assert.Contains("broken", Assert.Single(TakeErrors()));

        static IEnumerator<Wait> Fail()
        {
            yield return Wait.NextFrame;
            throw new InvalidOperationException("broken");
        }
    }
}
