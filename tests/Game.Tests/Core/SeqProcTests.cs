/*
 * Tests how SeqProc runs named, weighted steps frame by frame. Each test adds its steps, starts
 * them through Begin or seq.Play, lets the world run with Play and compares the lines gathered in
 * heard. A line from Begin holds the current step's name and the progress of the whole sequence,
 * so one list checks both order and timing. xUnit makes a new instance for each test, so no test
 * sees another's steps or lines.
 */
namespace LanternMarch.Game.Tests.Core;

public class SeqProcTests : TestWorld
{
    readonly List<string> heard = [];
    readonly SeqProc seq;

    public SeqProcTests()
    {
        seq = new SceneObject("Loading").Add<SeqProc>();
        seq.Init("Svr", "Auth");
    }

    void Begin(Action? onEnd = null) => seq.Play(s => heard.Add($"{s.curProcName} {s.progress:0.##}"), onEnd);

    /// <summary>
    /// The weights 1, 2 and 1 add up to 4, so b starts at 1/4 and c at 3/4. The last report has an
    /// empty name and progress 1, and comes before the end callback.
    /// </summary>
    [Fact]
    public void A_sequence_of_three_steps_takes_four_frames()
    {
        seq.AddProc("a", s => s.GoNext(), 1);
        seq.AddCort("b", Routine, 2);
        seq.AddProc("c", s => s.GoNext(), 1);
        Begin(() => heard.Add("end"));
        // Starting runs no step by itself: the first one waits for a frame.
        Assert.Empty(heard);
        Play(0.2);
        Assert.Equal(["a 0", "b 0.25", "c 0.75", " 1", "end"], heard);
        Assert.True(seq is { isDone: true, isRunning: false });
        Assert.Equal("[Seq][Svr][Auth]", seq.LogPrefix());

        IEnumerator<Wait> Routine(ISeqProc s)
        {
            s.GoNext();
            yield break;
        }
    }

    [Fact]
    public void Steps_report_repeat_jump_and_stop()
    {
        var tries = 0;
        seq.AddProc("try", s =>
        {
            if (++tries == 1) s.GoAgain();
            else s.Go("work");
        }, 1);
        seq.AddProc("skipped", null, 2);
        seq.AddCort("work", Work, 2);
        Begin(() => heard.Add("end"));
        Play(0.2);
        // The weights add up to 5 and the skipped step still counts, so work starts at 3/5, and
        // half of its own 2/5 brings it to 0.8. Stop leads to the end callback without a report of
        // progress 1.
        Assert.Equal(["try 0", "try 0", "work 0.6", "work 0.6", "work 0.8", "work 0.8", "end"], heard);

        static IEnumerator<Wait> Work(ISeqProc s)
        {
            yield return Wait.NextFrame;
            s.curProcProgress = 0.5f;
            yield return Wait.NextFrame;
            s.Stop();
        }
    }

    [Fact]
    public void A_parameter_lasts_until_its_step_has_started()
    {
        ISeqProc steps = seq;
        // A step without an action stays current until GoNext is called from outside.
        seq.AddProc("ask", null, 1);
        seq.AddProc("answer", s => heard.Add("got " + s.GetParam()), 1);
        seq.Play();
        Play();
        steps.GoNext(true);
        Play();
        Assert.Equal(["got True"], heard);
        Assert.Null(steps.GetParam());
        // An unknown name leaves the current step as it is.
        steps.Go("nowhere");
        Play(0.1);
        Assert.Equal("answer", seq.curProcName);
    }

    [Fact]
    public void A_parameter_given_before_the_first_wait_reaches_its_step()
    {
        seq.AddCort("ask", Ask, 1);
        seq.AddProc("answer", s => heard.Add("got " + s.GetParam()), 1);
        seq.Play();
        Play(0.1);
        Assert.Equal(["asked ", "asked again", "got 7"], heard);

        IEnumerator<Wait> Ask(ISeqProc s)
        {
            // The first run finds no parameter and repeats the step with one, the second passes 7
            // on. Both calls come while the step is still starting, so clearing the used parameter
            // must not wipe the new one.
            heard.Add("asked " + s.GetParam());
            if (s.GetParam() == null) s.GoAgain("again");
            else s.GoNext(7);
            yield break;
        }
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_step_that_fails_is_tried_again_until_the_sequence_gives_up(bool later)
    {
        var tries = 0;
        if (later) seq.AddCort("load", FailLater, 1, retries: 2);
        else seq.AddProc("load", s => Fail(), 1, retries: 2);
        seq.AddProc("end", s => s.GoNext(), 1);
        seq.Play(onEnd: () => heard.Add("end"), onGiveUp: s => heard.Add("gave up " + s.curProcName));
        Play(0.2);
        // One try and two retries make three. Giving up stops the sequence without marking it
        // done, so the end callback stays silent.
        Assert.Equal((3, false, false), (tries, seq.isRunning, seq.isDone));
        Assert.Equal(["gave up load"], heard);
        Assert.Equal("[Seq][Svr][Auth] The step \"load\" has failed 3 times: the sequence gives up.", TakeErrors()[^1]);

        // After giving up, a dialog may let the player try the step again.
        seq.GoAgain();
        seq.isRunning = true;
        Play(0.2);
        Assert.Equal(["gave up load", "end"], heard);
        // Try 4 fails and try 5 goes on. One failure does not make the sequence give up again, so
        // the count of failures has begun anew.
        Assert.Single(TakeErrors());

        void Fail()
        {
            if (++tries == 5) seq.GoNext();
            else throw new InvalidOperationException("no answer");
        }

        IEnumerator<Wait> FailLater(ISeqProc s)
        {
            yield return Wait.NextFrame;
            Fail();
        }
    }

    [Fact]
    public void The_end_callback_may_play_the_next_sequence()
    {
        // Without steps a sequence only reports progress 1 and ends. The callback sets up the same
        // seq again, so nothing done after the callback may undo that.
        Begin(() =>
        {
            seq.Init("second");
            Begin(() => heard.Add("second end"));
        });
        Play(0.1);
        Assert.Equal([" 1", " 1", "second end"], heard);
    }
}
