/*
 * Logs in twice to check that the first login makes a whole record and the second finds the same
 * player again.
 */
using LanternMarch.Network.Packet;

namespace LanternMarch.Services.Tests;

public class LoginTests : BackendTest
{
    [Fact]
    public void A_new_player_gets_a_record_that_stays_his()
    {
        var first = Login();
        Assert.True(first.newPlayer);
        Assert.Equal(19, first.db.Count);
        Assert.NotEmpty(Record.hPresets);

        var second = Login();
        Assert.Null(second.newPlayer);
        Assert.Equal(first.shortId, second.shortId);
    }
}
