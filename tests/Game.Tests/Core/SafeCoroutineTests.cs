/*
 * Checks a handle that runs at most one coroutine at a time on a host component. Steps notes each
 * frame it lives through and End notes the callback, so the list heard shows which run got how far
 * and whether it finished. The tests replace, stop, fail and interrupt runs at awkward moments and
 * then ask isRunning.
 */
namespace LanternMarch.Game.Tests.Core;

public class SafeCoroutineTests : TestWorld
{
    sealed class Host : Component;

    readonly List<string> heard = [];
    readonly Host host;
    readonly SafeCoroutine handle;

    public SafeCoroutineTests()
    {
        host = new SceneObject("Host").Add<Host>();
        handle = new SafeCoroutine(host);
    }

    /// <summary>
    /// With frames at 0 the routine ends without waiting at all.
    /// </summary>
    IEnumerator<Wait> Steps(string name, int frames = 1)
    {
        for (var i = 1; i <= frames; i++)
        {
            yield return Wait.NextFrame;
            heard.Add(name + i);
        }
    }

    Action End(string name) => () => heard.Add("end " + name);

    [Fact]
    public void One_run_at_a_time_and_only_a_finished_one_calls_back()
    {
        handle.Start(Steps("a"), End("a"));
        // Starting "b" ends "a" before its first frame is over, so neither its step nor its end
        // callback is heard.
        handle.Start(Steps("b"), End("b"));
        Assert.True(handle.isRunning);
        Play(0.1);
        Assert.Equal(["b1", "end b"], heard);
        Assert.False(handle.isRunning);

        handle.Start(Steps("c"), End("c"));
        // A stopped run does not call back, and neither does a null routine, for which Start
        // returns null.
        handle.Stop();
        Assert.False(handle.isRunning);
        Assert.Null(handle.Start(null, End("d")));
        Play(0.1);
        Assert.Equal(2, heard.Count);
    }

    [Fact]
    public void The_end_callback_may_start_the_next_run()
    {
        // The callback starts "b" while the handle is still finishing "a". Clearing the handle
        // after the callback would lose "b", and isRunning would be false below.
        handle.Start(Steps("a", frames: 0), () => handle.Start(Steps("b", frames: 3), End("b")));
        Assert.Empty(heard);
        Play(0.03);
        Assert.True(handle.isRunning);
        Play(0.1);
        Assert.Equal(["b1", "b2", "b3", "end b"], heard);
        Assert.False(handle.isRunning);
    }

    [Fact]
    public void Steps_may_replace_their_own_run_before_their_first_wait()
    {
        IEnumerator<Wait> Replace()
        {
            // Start is called from inside the first step of the run it replaces. The handle must
            // end up holding "b", and the outer run must not go on to "still here" or "end a".
            handle.Start(Steps("b"), End("b"));
            yield return Wait.NextFrame;
            heard.Add("still here");
        }
        handle.Start(Replace(), End("a"));
        Assert.True(handle.isRunning);
        Play(0.1);
        Assert.Equal(["b1", "end b"], heard);
    }

    [Fact]
    public void A_failed_run_frees_the_handle()
    {
        IEnumerator<Wait> Fail()
        {
            yield return Wait.NextFrame;
            throw new InvalidOperationException("broken");
        }
        // The exception is logged once and frees the handle, but a failed run does not count as
        // finished, so "end a" is not heard.
        handle.Start(Fail(), End("a"));
        Play(0.1);
        Assert.Single(TakeErrors());
        Assert.False(handle.isRunning);
        Assert.Empty(heard);
    }

    [Fact]
    public void A_run_interrupted_with_its_object_goes_on_where_it_stood()
    {
        var own = MonoCoroutine.Create(host.Object, reuseExisted: true);
        Assert.Same(own, MonoCoroutine.Create(host.Object, reuseExisted: true));
        // This run is set to go on by itself when the object is active again, while the handle's
        // run needs the call to Resume.
        own.StartMonoCoroutine(Steps("own", 2), recoverOnEnable: true);
        handle.Start(Steps("a", 2), End("a"));
        Play();
        host.Object.SetActive(false);
        Play(0.1);
        Assert.Equal(["own1", "a1"], heard);
        // An interrupted run still counts as running, since it can be resumed.
        Assert.True(handle.isRunning);

        host.Object.SetActive(true);
        handle.Resume();
        Play(0.1);
        Assert.Equal(["own1", "a1", "own2", "a2", "end a"], heard);
        Assert.False(handle.isRunning || own.isRunning);
    }

    [Fact]
    public void A_wait_apart_from_the_run_outlives_it()
    {
        // This wait is not the handle's run: isRunning stays false, and Stop does not reach it.
        handle.WaitForSeconds(1, End("wait"));
        handle.Stop();
        Assert.False(handle.isRunning);
        Play(1.1);
        Assert.Equal(["end wait"], heard);
    }
}
