/*
 * Checks a timeline of two states by what it writes to pose and calls. The constructor builds
 * both: "Nod" loops within a second and sets pose from 0 to 1, "Open" takes two seconds and sets
 * it from 10 to 11, so pose alone tells which state is playing and how far it is. Each test then
 * plays, jumps or steps the world and reads both fields.
 */
namespace LanternMarch.Engine.Tests;

public class TimelineTests : TestWorld
{
    readonly List<string> calls = [];
    readonly Timeline timeline;
    float pose;

    public TimelineTests()
    {
        timeline = new SceneObject("Arrow").Add<Timeline>(t =>
        {
            t.Add("Nod", 1, share => pose = share, loops: true);
            // Marks are shares of the state, not seconds, and are added out of order on purpose of
            // the checks: they must still be called by their place.
            t.Add("Open", 2, share => pose = 10 + share).At(1, Note("open")).At(0, Note("opening")).At(0.5f, Note("half"));
        });
    }

    Action Note(string name) => () => calls.Add(name);

    [Fact]
    public void Plays_its_first_state_whenever_its_object_appears_and_holds_its_pose_while_disabled()
    {
        Play(1.25);
        Assert.Equal(0.25f, pose, 0.02f);
        // Time runs on through the loops, while the pose starts over: 1.25 against 0.25.
        Assert.Equal(1.25, timeline.Current!.Time, 0.02);
        timeline.Enabled = false;
        Play(1);
        timeline.Enabled = true;
        Assert.Equal(0.25f, pose, 0.02f);
        timeline.Play("Open");
        timeline.Object.SetActive(false);
        timeline.Object.SetActive(true);
        Assert.True(timeline.IsIn("Nod") && pose == 0);
    }

    [Fact]
    public void Is_frozen_played_at_a_speed_and_jumped_to_its_end()
    {
        timeline.Play("Open", 0, speed: 0);
        Play(1);
        Assert.Equal(10, pose);
        timeline.Speed = 2;
        Play(0.6);
        // 0.6 seconds at speed 2 are 1.2 of 2, a share of 0.6. The mark at 1 is still ahead.
        Assert.Equal(10.6f, pose, 0.02f);
        Assert.False(timeline.HasFinished);
        Assert.Equal(["opening", "half"], calls);
        timeline.Play("Open", 1);
        Assert.Equal(11, pose);
        Assert.True(timeline.HasFinished);
        Play(1);
        // Jumping to the end makes no call, not even the one at 1.
        Assert.Equal(["opening", "half"], calls);
    }

    [Fact]
    public void A_long_frame_leaves_out_no_call_unless_one_of_them_plays_something_else()
    {
        timeline.States[0].At(0.5f, Note("nod"));
        timeline.Play("Nod");
        World.Step(0);
        // Passes 0.5, 1.5 and 2.5, hence three calls.
        World.Step(2.75f);
        Assert.Equal(["nod", "nod", "nod"], calls);

        calls.Clear();
        timeline.States[1].At(0.7f, () => timeline.Play("Nod"));
        timeline.Play("Open");
        World.Step(0);
        World.Step(3);
        // The mark at 0.7 plays "Nod", which drops "open" at 1; the rest of the frame isn't spent
        // on "Nod", so pose stays 0.
        Assert.Equal(["opening", "half"], calls);
        Assert.True(timeline.IsIn("Nod") && pose == 0);
    }

    [Fact]
    public void A_change_has_a_next_state_until_it_is_through()
    {
        timeline.Play("Open", 1);
        timeline.ChangeTo("Nod", 0.5f);
        // "Open" stands at its end, yet doesn't count as finished while the change is under way.
        Assert.Equal(("Open", "Nod", false), (timeline.Current!.Name, timeline.Next!.Name, timeline.HasFinished));
        Play(0.6);
        Assert.Equal(("Nod", null), (timeline.Current.Name, timeline.Next));
    }
}
