/*
 * Answers a login with code 3 and checks that the refusal is told with its code and leaves the
 * client not activated.
 */
namespace LanternMarch.Services.Tests;

public class RefusalTests : PipelineTest
{
    [Fact]
    public void A_refused_player_is_told_and_may_try_again()
    {
        Client.In.Login();
        Play(0.1);
        Assert.Equal("""{"market":"Local"}""", Body.GetProperty("data").GetString());
        Answer("Login", data: """{"code":3}""");
        Assert.Equal("end: LoginRefused 3", Told[^1]);
        Assert.Equal((false, 3), (Client.In.isActivated, Client.In.loginResCode));
    }
}
