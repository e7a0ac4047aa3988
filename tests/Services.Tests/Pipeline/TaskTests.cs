/*
 * Tests how TaskMan brings finished tasks and actions from other threads into the game's frames.
 * Nothing is heard before Play runs a frame, and failures reach the second callback as a FailRes.
 */
using LanternMarch.Network;

namespace LanternMarch.Services.Tests;

public class TaskTests : TestWorld
{
    [Fact]
    public void Results_come_one_in_a_frame_whatever_thread_they_are_from()
    {
        List<string> heard = [];
        var game = TaskMan.In;
        foreach (var i in new[] { 1, 2 }) Task.FromResult(i).WaitForResult(value => heard.Add($"{value}"), null);
        // The frame is read when the action runs, not when it is pushed, so "action on 1" proves
        // that it shared frame 1 with the first result, while the second result had to wait.
        var thread = new Thread(() => game.PushAction(() => heard.Add($"action on {World.Current.Clock.Frame}")));
        thread.Start();
        thread.Join();
        Play();
        Assert.Equal(["1", "action on 1"], heard);
        Play();
        Assert.Equal(["1", "action on 1", "2"], heard);
    }

    [Fact]
    public void A_failure_says_what_went_wrong()
    {
        List<TaskMan.FailRes> failures = [];
        Task.FromException(new BackendException(BackendError.Missing, "gone")).WaitForResult(() => { }, failures.Add);
        Task.FromException<int>(new InvalidOperationException("odd")).WaitForResult(_ => { }, failures.Add);
        Task.FromCanceled<int>(new(canceled: true)).WaitForResult(_ => { }, failures.Add);
        Play(0.1);
        // A BackendException keeps its own code, other exceptions give -1, and a canceled task
        // gives 0.
        Assert.Equal([(5, "gone"), (-1, "odd"), (0, "CANCELED")], failures.Select(failure => (failure.errCode, failure.errMsg)));
        Assert.Equal("canceled on 'System.Int32' - code: 0, msg: CANCELED", failures[2].dbgMsg);
    }
}
