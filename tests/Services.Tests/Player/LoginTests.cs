/*
 * Checks that a first login leaves everything ready, the first hunter included.
 */
namespace LanternMarch.Services.Tests;

public class ClientLoginTests : ClientTest
{
    [Fact]
    public void A_new_player_begins()
    {
        Assert.True(Client.AllReady);
        Assert.True(Record.hunters.HasHunter("darkKnight"));
    }
}
