/*
 * Checks that a component's subscriptions follow its life: it hears events while enabled, active
 * and not destroyed. Listeners write into one list shared with the test, and Send clears that
 * list, sends both events and returns a copy to compare.
 */
using LanternMarch.DirizuroCommon;

namespace LanternMarch.Game.Tests.Core;

public class HearingTests : TestWorld
{
    sealed class Listener : Component
    {
        public List<string> Heard { get; set; } = [];
        public Action OnGo { get; set; } = () => { };

        protected override void OnEnable()
        {
            // There is no matching unsubscribe. Hear has to end with the disabling, or the second
            // enabling would make each event heard twice.
            this.Hear("go", Go);
            this.Hear<int>("number", number => Heard.Add($"{Object.Name} {number}"));
        }

        void Go()
        {
            Heard.Add(Object.Name);
            OnGo();
        }
    }

    readonly List<string> heard = [];

    Listener Make(string name, Action? onGo = null) => new SceneObject(name).Add<Listener>(l =>
    {
        l.Heard = heard;
        if (onGo != null) l.OnGo = onGo;
    });

    string[] Send()
    {
        heard.Clear();
        Broadcaster.SendEvent("go");
        Broadcaster<int>.SendEvent("number", 7);
        // A copy, since the next Send clears the shared list.
        return [.. heard];
    }

    [Fact]
    public void A_component_hears_once_as_long_as_it_is_in_use()
    {
        var listener = Make("Sally");
        Assert.Equal(["Sally", "Sally 7"], Send());

        listener.Object.SetActive(false);
        Assert.Empty(Send());
        listener.Object.SetActive(true);
        listener.Enabled = false;
        Assert.Empty(Send());
        listener.Enabled = true;
        Assert.Equal(["Sally", "Sally 7"], Send());

        listener.Destroy();
        Assert.Empty(Send());
    }

    [Fact]
    public void A_failing_listener_harms_no_other_and_a_disabled_one_is_skipped()
    {
        Listener? gone = null;
        Make("first", () => throw new InvalidOperationException("broken"));
        // "third" is destroyed while "go" is still being sent, before its turn, so it must hear
        // neither this event nor the next.
        Make("second", () => gone!.Object.Destroy());
        gone = Make("third");
        Make("fourth");
        // "first" throws after it has added its name, yet the later listeners are still called and
        // it still hears the number.
        Assert.Equal(["first", "second", "fourth", "first 7", "second 7", "fourth 7"], Send());
        Assert.Contains("broken (in 'first')", Assert.Single(TakeErrors()));
    }
}
