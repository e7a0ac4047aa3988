/*
 * Tests the timing helpers that work only once TimeKeeper.Make has set them up: delayed calls,
 * actions with a cooling time for each key, and the battle clock. Before that call the first two
 * ignore what they are given.
 */
using LanternMarch.DirizuroCommon;

namespace LanternMarch.Game.Tests.Core;

public class TimingTests : TestWorld
{
    readonly List<string> heard = [];

    Action Say(string word) => () => heard.Add(word);

    [Fact]
    public void Delayed_calls_come_once_unless_cancelled()
    {
        Assert.Equal(-1, DelayCallbackManager.DelayCallback(0, Say("nobody there")));
        TimeKeeper.Make();
        var inner = 0;
        var first = DelayCallbackManager.DelayCallback(0.5f, () => inner = DelayCallbackManager.DelayCallback(0.5f, Say("inner")));
        var second = DelayCallbackManager.DelayCallback(0.5f, Say("cancelled"));
        DelayCallbackManager.CancelDelayCallback(second);
        DelayCallbackManager.CancelDelayCallback(second);
        // Numbers start at 1 and cancelling gives none back, so the inner call gets 3.
        Assert.Equal((1, 2), (first, second));
        World.Clock.Scale = 0;
        // With the scale at 0 the delays stand still.
        Play(1);
        Assert.Equal(0, inner);
        World.Clock.Scale = 1;
        Play(1.1);
        DelayCallbackManager.CancelDelayCallback(first);
        Assert.Equal(3, inner);
        Assert.Equal(["inner"], heard);

        DelayCallbackManager.In!._couroutine_index = 2147483646;
        // The counter starts over at 0 before it can overflow. A missing callback is accepted.
        Assert.Equal(0, DelayCallbackManager.DelayCallback(0, null));
    }

    [Fact]
    public void An_action_waits_for_its_key_to_cool()
    {
        Cooler.TryAction(1, "a", Say("nobody there"));
        TimeKeeper.Make();
        // The key cools from before its action runs, so the nested call is dropped even with a
        // time of 0.
        Cooler.TryAction(1, "a", () => Cooler.TryAction(0, "a", Say("dropped")));
        Cooler.TryAction(1, "b", Say("b"));
        Assert.Throws<InvalidOperationException>(() => Cooler.TryAction(1, "c", () => throw new InvalidOperationException()));
        // An action that throws leaves its key cooling all the same.
        Cooler.TryAction(1, "c", Say("too early"));
        Play(1.1);
        Cooler.TryAction(1, "a", Say("a"));
        Cooler.TryAction(1, "c", Say("c"));
        Assert.Equal(["b", "a", "c"], heard);
    }

    [Fact]
    public void The_battle_clock_follows_the_battle_speed()
    {
        TimeKeeper.Make();
        var rule = new SceneObject("Rule").Add<Rule>();
        Play();
        // At speed 0 a term would be a division by zero, so a huge number stands for never.
        Assert.Equal((0, 9999999), (GTimer.deltaTime, GTimer.GetTerm(3)));

        rule.Speed = 2;
        Broadcaster.SendEvent("speed_change");
        Assert.Equal(World.Clock.Delta * 2, GTimer.deltaTime);
        // 3 seconds at double speed take 1.5.
        Assert.Equal(1.5f, GTimer.GetTerm(3));
    }

    sealed class Rule : Component, IBattleSpeed
    {
        public float Speed;
        public float GetRealGameSpeed() => Speed;
        public bool IsRunning(UserData.TAssetKind kind) => false;
    }
}
