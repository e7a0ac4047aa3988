/*
 * Checks the order in which requests leave. Each test sends several at once, plays frames, and
 * compares Open, the calls not yet answered, after each answer. Requests that share a section keep
 * their order, others may pass them, and at most one leaves in a frame.
 */
using LanternMarch.Network.Packet;

namespace LanternMarch.Services.Tests;

public class OrderTests : PipelineTest
{
    [Fact]
    public void No_request_overtakes_one_that_it_shares_a_section_with()
    {
        Send(new HunterComboReq());
        Play();
        Send(new ClaimOffReq()); // shares the purse with it
        Send(new ThemeStartReq()); // and this one the stage with that
        Send(new SetEmblemReq());
        Play(0.1);
        // SetEmblem shares nothing with the others and passes them. ThemeStart has to wait for
        // ClaimOff, not only for HunterCombo.
        Assert.Equal(["HunterCombo", "SetEmblem"], Open);

        Answer("HunterCombo");
        Play();
        Assert.Equal(["SetEmblem", "ClaimOff"], Open);
        Answer("ClaimOff");
        Play();
        Assert.Equal(["SetEmblem", "ThemeStart"], Open);
    }

    [Fact]
    public void What_may_change_everything_goes_alone()
    {
        Send(new SetEmblemReq());
        Send(new BuyBoxReq());
        Send(new ResetDailyQuestReq());
        Play(0.1);
        // BuyBox waits until all before it are answered, and what was sent after it waits for
        // BuyBox.
        Assert.Equal(["SetEmblem"], Open);
        Answer("SetEmblem");
        Play(0.1);
        Assert.Equal(["BuyBox"], Open);
        Answer("BuyBox");
        Play();
        Assert.Equal(["ResetDailyQuest"], Open);
    }

    [Fact]
    public void A_request_tells_its_own_time_and_one_leaves_in_each_frame()
    {
        var first = Send(new SetEmblemReq { emblem = "001" });
        Send(new ResetDailyQuestReq());
        // The clock moves between sending and leaving. The body must still have the time at which
        // the request was made.
        World.Clock.UtcNow = World.Clock.UtcNow.AddHours(1);
        Play();
        Assert.Equal(["SetEmblem"], Open);
        // With three dollar signs only triple braces insert a value, so the JSON's own braces can
        // stand as they are.
        Assert.Equal($$$"""{"pid":"SetEmblem","pn":1,"data":"{\u0022emblem\u0022:\u0022001\u0022}","ext":{"ver":"1.0","dbg":1,"ts":{{{first.ts}}}}}""", $"{Body}");
        Play();
        Assert.Equal(["SetEmblem", "ResetDailyQuest"], Open);
    }
}
