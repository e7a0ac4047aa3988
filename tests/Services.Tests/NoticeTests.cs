/*
 * Checks what the player reads when the game has to end or an answer is late. The notices are
 * called directly through ServerMan, and their effect is read from the labels of PopupMsg and
 * Disconnected.
 */
using LanternMarch.Network;
using LanternMarch.UI;

namespace LanternMarch.Services.Tests;

public class NoticeTests : TestWorld
{
    [Theory]
    [InlineData(NetEnding.ServerError, "no room left")]
    [InlineData(NetEnding.NotSaved, "Is the disk full?")]
    [InlineData(NetEnding.SaveLost, "moved or deleted")]
    [InlineData(NetEnding.LoginRefused, "Signing in did not work")]
    [InlineData(NetEnding.LoggedInElsewhere, "another device")]
    [InlineData(NetEnding.ServiceClosed, "The gate")]
    [InlineData(NetEnding.AccountClosed, "'asleep'")]
    public void When_the_game_cant_go_on_the_player_reads_why_and_leaves(NetEnding why, string text)
    {
        Start();
        // ServerError and AccountClosed show the details they are given, the latter in quotes. The
        // other endings are known by words of their own.
        ServerMan.In.Notices!.End(why, why == NetEnding.AccountClosed ? "asleep" : "no room left");
        Play();
        Assert.True(AppMan.In.pausedGamePlay);
        Assert.Contains(PopupMsg.In.Object.FindAllDown<Label>(), label => label.Text.Contains(text));
        Assert.False(World.QuitRequested);
        // The game is paused at once but quits only when the button is pressed, so the player has
        // time to read.
        PopupMsg.In.OnClickButton(0);
        Assert.True(World.QuitRequested);
    }

    [Fact]
    public void A_late_answer_is_explained_until_it_comes()
    {
        Start();
        ServerMan.In.Notices!.TellLate(Network.Monitor.NetStatus.ResponseDelaying);
        // A second reason replaces the text while the notice is up; NoProblem takes it down.
        ServerMan.In.Notices.TellLate(Network.Monitor.NetStatus.NetworkDisconnected);
        Assert.Contains(Disconnected.In.Object.FindAllDown<Label>(), label => label.Text.StartsWith("No connection"));
        ServerMan.In.Notices.TellLate(Network.Monitor.NetStatus.NoProblem);
        Assert.False(Disconnected.activated);
    }

    static void Start()
    {
        GameStart.Run();
        new SceneObject("Camera").Add<Camera>();
        UICanvas.Make();
    }
}
