/*
 * Tries the schedulers that call a function after a delay, on real time, on game time, or at a
 * pace set by the caller. Each call adds its text to the heard list, so the order of that list
 * shows what ran and when. Nothing runs by itself: a test has to play frames or, for a lent node,
 * call Process.
 */
using System.Numerics;
using LanternMarch.DirizuroCommon;

namespace LanternMarch.Workshop.Tests;

public sealed class SchedulerTests : TestWorld
{
    readonly List<string> heard = [];

    void Hear(DelayParam param) => heard.Add(param.string1!);

    static DelayParam Saying(string text) => new() { string1 = text };

    [Fact]
    public void Slots_count_on_their_own_clocks()
    {
        var real = new SceneObject("Clocks").Add<DelayFunCallNoScale>();
        var game = real.Object.Add<DelayFunCallScale>();
        var piled = real.Object.Add<DelayFunCallScaleResetable>();
        game.CallBack(Hear, 0.1f, Saying("never"));
        // Without isAllowOverap this call takes the place of the one before it, so "never" isn't
        // heard.
        game.CallBack(Hear, 0.2f, Saying("game"));
        piled.CallBack(Hear, 0.2f, Saying("one"), isAllowOverap: true);
        piled.CallBack(Hear, 0.2f, Saying("two"), isAllowOverap: true);
        real.CallBack(Hear, 0.1f, Saying("real"), isAllowOverap: true);
        // At scale 0 only the clock that ignores the scale goes on.
        Engine.Time.Scale = 0;
        Play(0.3);
        Assert.Equal(["real"], heard);
        Engine.Time.Scale = 1;
        Play(0.3);
        // The two piled calls fall due together, and the one added last runs first.
        Assert.Equal(["real", "game", "two", "one"], heard);
        // Clearing calls Hear once more: the last text was "one", and now it is "real" again.
        real.Clear(Hear);
        Assert.Equal("real", heard[^1]);

        // Of 51 calls waiting at once one is refused with an error, so fifty fit.
        for (var i = 0; i < 51; i++) real.CallBack(Hear, 1, Saying(""), isAllowOverap: true);
        Assert.Equal(["DelayFunCallNoScale is Full"], TakeErrors());
        real.Object.Destroy();
        Play();
        Assert.Null(DelayFunCallNoScale.Inst);
    }

    [Fact]
    public void A_lent_call_runs_at_its_owners_pace()
    {
        var node = new SceneObject("Clocks").Add<DelayFunCallTimeChange>().CallBack(2, Saying("done"), Hear)!;
        // Six steps of 0.5 make 3, past the delay of 2, yet the call runs only once.
        for (var i = 0; i < 6; i++) node.Process(0.5f);
        Assert.Equal(["done"], heard);
        Assert.True(node is { is_lock: true, is_operation: false });
    }

    [Fact]
    public void Delayed_delegates_run_when_they_are_due()
    {
        DelayedDelegate late = () => heard.Add("late");
        DelayedDelegateVector2 place = at => heard.Add($"{at}");
        DelayedDelegates.Skip(() => heard.Add("next frame"), 1);
        DelayedDelegates.Add(place, new Vector2(1, 2), 0.1f);
        DelayedDelegates.Add(late, 100);
        DelayedDelegates.Add(late, 100);
        Assert.Empty(heard);
        Play(0.2);
        Assert.Equal(["next frame", "<1, 2, 0>"], heard);
        // Runs both waiting entries of this delegate now, long before their 100 seconds are over,
        // and removes them.
        DelayedDelegates.RunAll(late);
        Assert.Equal(["late", "late"], heard[2..]);
        Assert.False(DelayedDelegates.HasDelegates);
        // Even a delay of 0 waits for a frame, so RemoveAll still comes in time and the count
        // stays at 4.
        DelayedDelegates.Add(late, 0);
        DelayedDelegates.RemoveAll(late);
        Play(0.1);
        Assert.Equal(4, heard.Count);
    }
}
