/*
 * Tests that TaskEx.WhenAll joins tasks of different types into one tuple, using tasks that the
 * test completes by hand.
 */
namespace LanternMarch.Game.Tests.Core;

public class TaskExTests
{
    [Fact]
    public async Task Results_come_in_the_order_of_the_arguments_or_not_at_all()
    {
        var (slow, fast) = (new TaskCompletionSource<int>(), new TaskCompletionSource<string>());
        var both = TaskEx.WhenAll(slow.Task, fast.Task);
        fast.SetResult("b");
        Assert.False(both.IsCompleted);
        slow.SetResult(1);
        Assert.Equal((1, "b"), await both);

        var last = new TaskCompletionSource<int>();
        // One task is done, one has failed and one is open. The failure is passed on only when the
        // last has finished.
        var failing = TaskEx.WhenAll(slow.Task, Task.FromException<int>(new TimeoutException()), last.Task);
        Assert.False(failing.IsCompleted);
        last.SetResult(3);
        await Assert.ThrowsAsync<TimeoutException>(() => failing);
    }
}
