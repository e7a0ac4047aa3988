/*
 * Tests what the game does when values in the realtime database change while it runs: another
 * session id, a closed account or service, and new mail. Set writes one field of the user's status
 * and plays on, so that listeners have run before the asserts.
 */
using LanternMarch.Network;

namespace LanternMarch.Services.Tests;

public class StatusTests : PipelineTest
{
    [Fact]
    public void A_login_elsewhere_ends_the_session_here()
    {
        ServerMan.In.RefreshSessionId(7_654_321);
        Play(0.1);
        Assert.Equal(7_654_321, ServerMan.In.currentSessionId);
        Send(new Network.Packet.SetEmblemReq());
        Play();
        // The session id 7,654,321 gives the first pn 7,600,001: its last five digits are cleared
        // and 1 is added.
        Assert.Equal(7_600_001, Body.GetProperty("pn").GetInt64());
        Assert.Empty(Told);

        Set("sid", 8_000_000);
        Assert.Equal(["end: LoggedInElsewhere"], Told);
    }

    [Fact]
    public void The_service_and_the_account_can_be_closed_and_mail_announces_itself()
    {
        Play();
        List<long> mails = [];
        ServerMan.In.onRecentMailTs += mails.Add;
        Set("mail", 5L);
        Set("status", "asleep");
        Assert.True(ServerMan.In.servicePvp);
        FirebaseRtdb.In.Set("svr/status", new { live = false, pvp = false, notice = 9 });
        Play();
        Assert.Equal(["end: AccountClosed asleep", "end: ServiceClosed"], Told);
        Assert.False(ServerMan.In.servicePvp);
        // 5 is heard twice before 9, so a listener has to bear repeats.
        Assert.Equal([5, 5, 9], mails);
        Assert.Equal(9, ServerMan.In.recentMailTs);
    }

    void Set(string field, object value)
    {
        FirebaseRtdb.In.Set($"user/{Backend.In.SignIn.User!.Id}/status/{field}", value);
        Play();
    }
}
