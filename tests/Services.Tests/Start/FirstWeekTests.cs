using LanternMarch.UIStage;
using LanternMarch.UserData;

namespace LanternMarch.Services.Tests;

/// <summary>What a player finds whenever he comes by in his first days, over several starts of the game.</summary>
public sealed class FirstWeekTests : StartTest
{
    static UserDataCore Record => UserDataMan.data;
    static BigNum Stones => Record.bigset.stone;

    [Fact]
    public void The_lantern_finds_something_again_and_again_and_more_for_an_ad()
    {
        using (var game = March())
        {
            var before = Stones;
            TakePresent(game, "As it is");
            Assert.Equal(before + 15, Stones);
            game.Press("00:09:5");
            Assert.False(UIID.Pop_Present.IsOpened());
        }
        using (var game = March(TimeSpan.FromMinutes(11)))
        {
            var before = Record.asset.skullCoin;
            game.Press("Open");
            game.Press("Watch an ad");
            game.Press("No, thank you");
            game.Play(1);
            Assert.Equal(before, Record.asset.skullCoin);
            TakePresent(game, "Watch an ad", "Take the reward");
            Assert.Equal(before + 9, Record.asset.skullCoin);
            game.PlayUntil("00:29:5");
        }
    }

    static void TakePresent(Run game, params string[] presses)
    {
        game.Press("Open");
        foreach (var press in presses) game.Press(press);
        game.Press("OK");
        game.Play(0.5);
    }

    /// <summary>Starts the game after a while. The player has seen enough stages that all is there.</summary>
    Run March(TimeSpan away = default)
    {
        var game = Start();
        game.World.Clock.UtcNow += away;
        game.March();
        Record.stageInfo.UpdateMaxStage("dosan", 100);
        UnlockMan.In.Init();
        ((Pan_Stage)UIID.Pan_Stage.GetLastOpened()!).UpdateUnlockOnStage();
        return game;
    }
}
