/*
 * Checks the text that the logging entry points write: level, prefix and formatted message. The
 * test class is itself a speaker through LogPrefix, and results are read from the log and error
 * list of the test world.
 */
using Channel = LanternMarch.Log;

namespace LanternMarch.Game.Tests.Core;

public class LoggingTests : TestWorld, ILoggable
{
    public string LogPrefix() => Dbg.Prefix("App");

    [Fact]
    public void A_record_tells_who_speaks()
    {
        // Without arguments the text is not formatted, so its braces stay.
        Channel.to.W("plain {0}");
        Channel.Svr.L("sent {0} of {1}", 1.5, 2);
        this.I("hp {0}", 5);
        this.I(() => "made");
        this.W(null);
        // The braces in the object's name must not be taken for a placeholder; just the message is
        // formatted.
        new SceneObject("{Gate}").logW("shut {0} times", 3);
        Dbg.W("bare");
        Assert.Equal(
            """
            Warning: plain {0}
            Info: [Svr] sent 1.5 of 2
            Info: [App] hp 5
            Info: [App] made
            Warning: [App] 
            Warning: [{Gate}] shut 3 times
            Warning: bare

            """, Log, ignoreLineEndingDifferences: true);
    }

    [Fact]
    public void Muted_channels_still_tell_errors()
    {
        // Table drops the first two records, but its error passes and reaches both the error list
        // and the log.
        Channel.Table.L("abc");
        Channel.Table.W("abc");
        Channel.Table.E("abc");
        Assert.Equal(["[Table] abc"], TakeErrors());
        Assert.Equal("Error: [Table] abc\n", Log.ReplaceLineEndings("\n"));
    }

    [Fact]
    public void Prefixes_nest()
    {
        Assert.Equal("[Messenger][Chat]", Dbg.Prefix("Messenger", "Chat"));
        // The number and the null add no prefix, and a speaker named twice is written twice.
        Assert.Equal("[App][GoogleAds][App]", LogEx.AddPrefix(this, "GoogleAds", 7, null, this));
    }

    [Fact]
    public void The_call_stack_starts_at_the_caller()
    {
        Assert.Contains(nameof(The_call_stack_starts_at_the_caller), Dbg.GetCallStackInfo(0, 2));
        Assert.DoesNotContain(nameof(The_call_stack_starts_at_the_caller), Dbg.GetCallStackInfo(1, 0));
    }
}
