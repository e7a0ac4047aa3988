/*
 * Tests how one request ends: by a result for its applier, or by an end of the whole game. Ask
 * sends a quest reset whose applier writes the answer's ts to heard, Answer or Fail plays the
 * backend, and CheckEnd compares heard and Told with the expected outcome. Both lists only grow
 * during a test, so an outcome that came twice would show up as an extra entry.
 */
using System.Text.Json;
using LanternMarch.Network;
using LanternMarch.Network.Packet;

namespace LanternMarch.Services.Tests;

public class ReplyTests : PipelineTest
{
    readonly List<string> heard = [];

    /// <summary>
    /// Code 0 is the only success: {"ts":7} is heard as 7, while empty and null data still give the
    /// applier a result, with ts 0. Data cut off in the middle ends the game even with code 0. The
    /// other codes end it too, and -99999 has an ending of its own.
    /// </summary>
    [Theory]
    [InlineData(0, """{"ts":7}""", "7")]
    [InlineData(0, "", "0")]
    [InlineData(0, null, "0")]
    [InlineData(0, """{"ts":""", "end: ServerError ERROR: ResetDailyQuest[1] can't be read")]
    [InlineData(-10, "too poor", "end: ServerError ERROR: Received(ResetDailyQuest[1]) Error Code : ERROR_NOT_ENOUGH_ASSET\nmsg:too poor")]
    [InlineData(1000, "", "end: ServerError ERROR: Received(ResetDailyQuest[1]) Error Code : SERVER_NOT_LIVE")]
    [InlineData(77, "", "end: ServerError ERROR: Received(ResetDailyQuest[1]) Error Code : 77")]
    [InlineData(-99999, "", "end: LoggedInElsewhere")]
    public void Every_answer_ends_the_request_once(int code, string? data, string outcome)
    {
        Ask();
        Answer("ResetDailyQuest", code, data);
        CheckEnd(outcome);
    }

    [Fact]
    public void An_answer_without_a_code_is_a_failure()
    {
        Ask();
        Answer("ResetDailyQuest", JsonSerializer.SerializeToElement("?"));
        CheckEnd("end: ServerError No result sent!");
    }

    /// <summary>
    /// The second request is still open when the first one fails. Its applier must stay silent and
    /// its modal waiting must be lifted, though its answer comes afterwards.
    /// </summary>
    [Fact]
    public void After_a_failure_nothing_is_sent_and_nobody_is_called_any_more()
    {
        Ask();
        var other = Send(new SetEmblemReq(), (_, _, _) => heard.Add("emblem")).AddWaiter(null, isModal: true);
        Play(0.1);
        Fail("ResetDailyQuest", new BackendException(BackendError.Unavailable, "The disk is full"));
        CheckEnd("end: NotSaved The disk is full");
        Assert.False(other.waitingModal);

        Answer("SetEmblem");
        Send(new SetNicknameReq());
        // Twelve seconds give anything still queued or repeated the time to show itself in Open.
        Play(12);
        // A scene that ends saves all there is.
        PackWeaponCombo.PushEquip("darkKnight", "");
        PackMan.In.Flush(fasttrack: true);
        Assert.Empty(heard);
        Assert.Empty(Open);
        Assert.Single(Told, told => told.StartsWith("end"));
    }

    [Fact]
    public void Who_has_signed_out_sends_nothing_any_more()
    {
        Backend.In.SignIn.Out();
        PackWeaponCombo.PushEquip("darkKnight", "");
        PackMan.In.Flush(fasttrack: true);
        Assert.Empty(Open);
    }

    [Fact]
    public void Waiters_come_before_listeners_and_one_who_fails_silences_nobody()
    {
        ServerMan.In.AddListener(PID.SetEmblem, (SvrResponseCB)((_, _, _) => heard.Add("listener")));
        Send(new SetEmblemReq(), (_, _, res) => heard.Add($"applier {res!.now == TimeSvr.NowJs - 60_000}"))
            .AddWaiter((_, _, _) => throw new InvalidOperationException("clumsy"), isModal: false)
            .AddWaiter((_, _, _) => heard.Add("waiter"), isModal: false);
        Play();
        // The clock jumps by a minute less two sixtieths of a second, and the applier then finds
        // the answer's now exactly 60,000 ms behind the clock.
        World.Clock.UtcNow = World.Clock.UtcNow.AddMinutes(1).AddSeconds(-2 / 60.0);
        Answer("SetEmblem");
        Assert.Equal(["applier True", "waiter", "listener"], heard);
        Assert.Contains("clumsy", Assert.Single(TakeErrors()));
    }

    [Fact]
    public void The_player_hears_why_he_waits()
    {
        Send(new SetEmblemReq());
        Play(19.9);
        Assert.Empty(Told);
        Play(0.3);
        Assert.Equal(["ResponseDelaying"], Told);
        Answer("SetEmblem");
        Play();
        Assert.Equal(["ResponseDelaying", "NoProblem"], Told);
    }

    void Ask()
    {
        Send(new ResetDailyQuestReq(), (_, _, res) => heard.Add($"{((ResetDailyQuestRes)res!).ts}")).AddWaiter(null, isModal: true);
        Play();
    }

    /// <summary>
    /// Each "wait" needs its "go on", after a failure as well, or the player would stay locked out.
    /// A failure must also be the last thing told, and no applier may have run.
    /// </summary>
    void CheckEnd(string outcome)
    {
        Assert.Equal(Told.Count(told => told == "wait"), Told.Count(told => told == "go on"));
        if (outcome.StartsWith("end"))
        {
            Assert.Empty(heard);
            Assert.StartsWith(outcome, Told[^1]);
        }
        else Assert.Equal([outcome], heard);
    }
}
