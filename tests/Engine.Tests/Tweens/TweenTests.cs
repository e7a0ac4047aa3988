/*
 * Checks single tweens: their values, loops, control, lifetime and callbacks. Extension methods on
 * thing or on a component start them, and Play or World.Step moves the clock; values set by a
 * finished tween are mostly compared exactly, those on the way with a tolerance. Callbacks leave
 * notes in calls, so a test can tell both that something ended and in which order. The nested
 * Picture paints nothing and only gives the tests a colour to change and a component to destroy or
 * to run routines on.
 */
using System.Numerics;

namespace LanternMarch.Engine.Tests;

public class TweenTests : TestWorld
{
    sealed class Picture : Graphic
    {
        protected internal override void Paint(Painter painter) { }
    }

    readonly SceneObject thing;
    readonly List<string> calls = [];

    public TweenTests() => thing = new SceneObject("Thing");

    Action Note(string name) => () => calls.Add(name);

    [Fact]
    public void Moves_from_where_the_value_stands_when_the_delay_is_over()
    {
        var tween = thing.MoveTo(new Vector3(10, 0, 0), 1).Delay(0.5f).Ease(Ease.InQuad).OnDone(Note("done"));
        Play(0.25);
        thing.Position = new Vector3(2, 0, 0);
        Play(0.75);
        // Half a second into the move InQuad gives 0.25, and the start is the 2 that was set
        // during the delay: 2 + 8 * 0.25 = 4.
        Assert.Equal(4, thing.Position.X, 0.15f);
        Play(0.5);
        Assert.Equal(10, thing.Position.X);
        Assert.True(tween is { IsDone: true, IsRunning: false });
        Assert.Equal(["done"], calls);
    }

    [Fact]
    public void Ends_in_the_frame_in_which_a_wait_of_the_same_length_ends()
    {
        var picture = thing.Add<Picture>();
        picture.StartRoutine(Steps());
        Play(0.3);
        // Both are due in the same frame, and the tween's callback comes before the routine goes
        // on.
        Assert.Equal(["tween", "wait"], calls);
        Play(0.1);
        Assert.Equal("waited for it", calls[^1]);

        IEnumerator<Wait> Steps()
        {
            thing.ScaleTo(2, 0.3f).OnDone(Note("tween"));
            yield return Wait.Seconds(0.3f);
            calls.Add("wait");
            // A routine can wait for a tween itself, not only for a time.
            yield return thing.ScaleTo(1, 0.1f);
            calls.Add("waited for it");
        }
    }

    [Fact]
    public void Changes_every_kind_of_value()
    {
        var picture = thing.Add<Picture>();
        picture.ColourTo(new Colour(0, 0.1f, 1, 0.3f), 0.1f);
        var opacity = thing.Add<Opacity>();
        opacity.FadeTo(0.5f, 0.1f);
        thing.RotateTo(-180, 0.1f);
        thing.MoveLocalYTo(3, 0.1f).Relative();
        thing.MoveXTo(7, 0.1f).From(5);
        // From sets the value at once, before any step.
        Assert.Equal(5, thing.LocalPosition.X);
        // Moved before the first step, so the relative tween starts from 1 and ends at 1 + 3 = 4.
        thing.LocalPosition += new Vector3(0, 1, 0);
        Play(0.1);
        Assert.Equal(new Colour(0, 0.1f, 1, 0.3f), picture.Colour);
        Assert.Equal(0.5f, opacity.Value);
        Assert.Equal((-180, new Vector3(7, 4, 0)), (thing.LocalRotation, thing.LocalPosition));
    }

    [Fact]
    public void Loops_start_over_or_turn_back()
    {
        var (again, back) = (new SceneObject("Again"), new SceneObject("Back"));
        again.MoveXTo(1, 1).Loop(3).OnDone(Note("again"));
        back.MoveXTo(1, 1).Loop(yoyo: true).OnDone(Note("never"));
        World.Step(0);
        World.Step(1.25f);
        // After 1.25 seconds one is a quarter into its second loop, the other a quarter of the way
        // back.
        Assert.Equal((0.25f, 0.75f), (again.Position.X, back.Position.X));
        World.Step(5);
        // At 6.25 the three loops are over, while the endless one has gone there and back three
        // times and is 0.25 into the next.
        Assert.Equal((1, 0.25f), (again.Position.X, back.Position.X));
        // An endless tween has no end to jump to, so it stays where it is and its OnDone isn't
        // called.
        Tweens.Kill(back, complete: true);
        Assert.Equal(0.25f, back.Position.X);
        Assert.Equal(["again"], calls);
    }

    [Fact]
    public void Is_killed_by_target_or_id_with_or_without_its_end()
    {
        thing.MoveXTo(1, 1).OnDone(Note("moved"));
        thing.Add<Picture>().FadeTo(0, 1).Id("fade").OnDone(Note("faded"));
        // Stops the move without its callback. The fade was started on the picture, so it goes on.
        Tweens.Kill(thing);
        Assert.False(Tweens.ArePlaying(thing));
        Assert.True(Tweens.ArePlaying("fade"));
        Tweens.Kill("fade", complete: true);
        Assert.Equal(0, thing.Find<Picture>()!.Colour.A);
        Play(2);
        Assert.Equal(0, thing.Position.X);
        Assert.Equal(["faded"], calls);
    }

    [Fact]
    public void Pauses_goes_on_rewinds_and_plays_again_after_its_end()
    {
        var tween = thing.MoveXTo(1, 1).Pause();
        Play(1);
        Assert.Equal(0, thing.Position.X);
        tween.Resume();
        Play(2);
        Assert.Equal(1, thing.Position.X);
        // Rewind goes back to the start and stays there; only Restart plays again.
        tween.Rewind();
        Play(1);
        Assert.Equal(0, thing.Position.X);
        tween.Restart();
        Play(0.5);
        Assert.Equal(0.5f, thing.Position.X, 0.01f);
        ((Tween<float>)tween).Aim(3);
        Play(0.5);
        // A new aim starts a whole run from where the value stands: from 0.5 to 3 in a second, so
        // halfway it is at 1.75.
        Assert.Equal(1.75f, thing.Position.X, 0.02f);
    }

    [Fact]
    public void Follows_the_real_clock_when_asked()
    {
        // With the scale at 0 the world's clock stands still, and only the RealTime tween moves.
        World.Clock.Scale = 0;
        thing.MoveXTo(1, 1);
        thing.MoveYTo(1, 1).RealTime();
        Play(1);
        Assert.Equal(new Vector3(0, 1, 0), thing.Position);
    }

    [Fact]
    public void Ends_with_its_object_or_its_component()
    {
        var child = new SceneObject("Child", thing);
        var picture = child.Add<Picture>();
        var fade = picture.FadeTo(0, 1).OnDone(Note("faded"));
        var move = child.MoveXTo(1, 1).OnDone(Note("moved"));
        picture.Destroy();
        // The fade goes with its component, while the move belongs to the object and runs on.
        Assert.Equal((false, true), (fade.IsRunning, move.IsRunning));
        // An ended tween can't be resumed, and one started on a destroyed component never runs.
        Assert.False(fade.Resume().IsRunning || picture.FadeTo(0, 1).IsRunning);
        // Hiding the parent ends the child's tween too.
        thing.SetActive(false);
        Assert.False(move.IsRunning);
        // A hidden object's tweens run too, until it goes.
        var hidden = child.MoveXTo(1, 1);
        thing.Destroy();
        Assert.False(hidden.IsRunning);
        Play(1);
        Assert.Empty(calls);
    }

    [Fact]
    public void A_failing_callback_harms_nothing_else()
    {
        thing.MoveXTo(1, 0.1f).OnDone(() => throw new InvalidOperationException("broken"));
        thing.Add<Picture>().Animate(static _ => 0f, static (_, _) => throw new InvalidOperationException("unset"), 1, 1);
        thing.MoveYTo(1, 0.1f);
        Play(0.2);
        Assert.Equal(new Vector3(1, 1, 0), thing.Position);
        // Just two errors, in this order: the setter fails while the tween runs and isn't tried
        // again each frame, and the callback fails at the end.
        Assert.Collection(TakeErrors(), e => Assert.Contains("unset", e), e => Assert.Contains("broken", e));
    }

    [Fact]
    public void A_callback_may_restart_complete_or_kill_its_own_tween()
    {
        var left = 2;
        Tween again = null!, eager = null!;
        // Restarts at the first two ends and notes the third: three runs of 0.1 seconds fit into
        // the 0.5 played.
        again = thing.MoveXTo(1, 0.1f).OnDone(() => { if (left-- > 0) again.Restart(); else calls.Add("again"); });
        // Completing from within its own step ends the nine-second tween at once, and OnDone still
        // comes only once.
        eager = thing.MoveYTo(1, 9).OnStep(() => eager.Complete()).OnDone(Note("eager"));
        Play(0.5);
        Assert.Equal(["eager", "again"], calls);
        Assert.Equal(1, thing.Position.Y);
    }

    [Fact]
    public void Punch_and_shake_come_to_rest_where_they_began()
    {
        thing.PunchScale(new Vector3(0.3f, 0.3f, 0), 0.2f, vibrato: 5, elasticity: 0.4f);
        thing.Shake(new Vector3(0.5f), 0.5f);
        float widest = 0, furthest = 0;
        for (var i = 0; i < 30; i++)
        {
            Play();
            widest = Math.Max(widest, thing.LocalScale.X);
            furthest = Math.Max(furthest, thing.LocalPosition.Length());
        }
        Assert.InRange(widest, 1.1f, 1.3f);
        Assert.InRange(furthest, 0.2f, 0.5f);
        // Compared exactly: no remainder of the swinging may be left.
        Assert.Equal((Vector3.One, Vector3.Zero), (thing.LocalScale, thing.LocalPosition));
    }

    [Fact]
    public void Types_letters_and_takes_tags_whole()
    {
        var label = thing.Add<Label>(l => l.Text = "before");
        var seen = new List<string>();
        // Seven letters in 0.7 seconds. A tag appears together with the letter after it, the
        // emoji's two chars come as one, and "<b " is no tag, so it is typed letter by letter.
        label.TypeText("a<b <color=red>달😀</color>!", 0.7f)
            .OnStep(() => { if (seen.LastOrDefault() != label.Text) seen.Add(label.Text); });
        Assert.Equal("", label.Text);
        Play(0.7);
        Assert.Equal(
            ["", "a", "a<", "a<b", "a<b ", "a<b <color=red>달", "a<b <color=red>달😀", "a<b <color=red>달😀</color>!"], seen);
    }
}
