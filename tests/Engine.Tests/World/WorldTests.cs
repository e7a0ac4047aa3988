/*
 * Checks how a world deals with failures and with a second world beside it: values that can't be
 * made, log listeners that throw, and Do, which makes a world current for one call.
 */
namespace LanternMarch.Engine.Tests;

public class WorldTests : TestWorld
{
    static readonly WorldLocal<string> missing = new(() => throw new FileNotFoundException("no such list"));

    [Fact]
    public void A_value_that_cannot_be_made_says_so_each_time()
    {
        // The second round matters: the failure must come again as the same kind of exception, not
        // as an empty value.
        for (var i = 0; i < 2; i++) Assert.Throws<FileNotFoundException>(() => missing.Value);
    }

    [Fact]
    public void A_failing_listener_to_the_log_harms_no_other()
    {
        World.Journal.Written += _ => throw new IOException("disk full");
        var component = new SceneObject("A").Add<SoundSource>();
        component.StartRoutine(Fail());
        World.Step(1);
        // The routine's error still arrives, with its object's name, and the listener's own
        // failure isn't among the errors.
        Assert.Contains("oh (in 'A')", Assert.Single(TakeErrors()));

        static IEnumerator<Wait> Fail()
        {
            yield return Wait.NextFrame;
            throw new InvalidOperationException("oh");
        }
    }

    [Fact]
    public void Another_world_is_stepped_into_for_one_call()
    {
        using var other = new World(seed: 2);
        // Makes the test's own world current, so that Do below really has to switch.
        World.Use();
        var logged = new List<string>();
        other.Journal.WrittenAnywhere += r => logged.Add(r.Text);
        Assert.Equal((other, 2), other.Do(() => (World.Current, World.Do(() => 2))));
        Assert.Throws<IOException>(() => other.Do(() =>
        {
            // Do has to step back even when its call throws, or the next warning would land in the
            // other world too.
            WarnFromElsewhere("of the other");
            throw new IOException();
        }));
        WarnFromElsewhere("of the first");
        Assert.Equal(["of the other"], logged);
        other.Dispose();
        Assert.Same(World, World.Current);

        static void WarnFromElsewhere(string text)
        {
            // Written from a new thread: the current world holds for all threads, not just the one
            // that called Do.
            var thread = new Thread(() => Journal.Warn(text));
            thread.Start();
            thread.Join();
        }
    }
}
