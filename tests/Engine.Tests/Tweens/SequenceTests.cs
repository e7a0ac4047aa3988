/*
 * Checks sequences of tweens on one object, by its position and by the order of the notes in
 * calls. Most tests call World.Step(0) first and then take long steps, so the expected places can
 * be worked out exactly.
 */
namespace LanternMarch.Engine.Tests;

public class SequenceTests : TestWorld
{
    readonly SceneObject thing;
    readonly List<string> calls = [];

    public SequenceTests() => thing = new SceneObject("Thing");

    Action Note(string name) => () => calls.Add(name);

    [Fact]
    public void Plays_its_parts_in_a_row_and_side_by_side()
    {
        // The first move takes 0 to 1, the joined one 0.5 to 1 after its delay, the interval lasts
        // until 2 and the move back until 3. CallAt counts from the start of the sequence,
        // wherever it is added.
        thing.Sequence()
            .Append(thing.MoveXTo(1, 1).OnDone(Note("moved")))
            .Join(thing.MoveYTo(1, 0.5f).Delay(0.5f))
            .Interval(1)
            .Append(thing.MoveXTo(0, 1))
            .CallAt(0, Note("start"))
            .CallAt(1.5, Note("middle"))
            .OnDone(Note("done"));
        World.Step(0);
        World.Step(0.75f);
        Assert.Equal((0.75f, 0.5f), (thing.Position.X, thing.Position.Y));
        World.Step(1);
        Assert.Equal((1, 1), (thing.Position.X, thing.Position.Y));
        World.Step(0.75f);
        Assert.Equal(0.5f, thing.Position.X);
        World.Step(1);
        Assert.Equal(0, thing.Position.X);
        Assert.Equal(["start", "moved", "middle", "done"], calls);
    }

    [Fact]
    public void Completed_at_once_it_leaves_out_nothing()
    {
        var sequence = thing.Sequence().Append(thing.MoveXTo(1, 1)).Call(Note("there")).Append(thing.MoveXTo(5, 1).Relative()).Loop(2);
        sequence.Complete();
        // Each loop goes to 1 and then 5 further. The second starts over, so it ends at 6 again.
        Assert.Equal(6, thing.Position.X);
        Assert.Equal(["there", "there"], calls);
        sequence.Rewind();
        Assert.Equal(0, thing.Position.X);
    }

    [Fact]
    public void Turns_back_with_all_its_parts()
    {
        thing.Sequence().Append(thing.MoveXTo(1, 1)).Append(thing.MoveXTo(3, 1)).Loop(2, yoyo: true);
        World.Step(0);
        World.Step(1.5f);
        World.Step(1);
        // One way takes 2 seconds. At 2.5 it is half a second into the way back, which is where it
        // was at 1.5: halfway from 1 to 3.
        Assert.Equal(2, thing.Position.X);
        World.Step(1);
        Assert.Equal(0.5f, thing.Position.X);
        World.Step(1);
        Assert.Equal(0, thing.Position.X);
    }

    [Fact]
    public void A_call_may_kill_it_and_a_lost_part_is_passed_over()
    {
        var other = new SceneObject("Other");
        Tween sequence = null!;
        // The lambda reads the variable when it is called, by which time it is assigned. "late" is
        // due at the same moment and must still be left out.
        sequence = thing.Sequence().Append(other.MoveXTo(1, 1)).Append(thing.MoveXTo(1, 1)).Call(() => sequence.Kill()).Call(Note("late"));
        Play(0.5);
        other.Destroy();
        Play(2);
        Assert.Equal(1, thing.Position.X);
        Assert.Empty(calls);
    }
}
