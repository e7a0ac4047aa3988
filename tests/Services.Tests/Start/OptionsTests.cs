/*
 * Checks the options window: that switches are kept, that a guest can link an account, and that
 * starting over clears the record only after a confirmation. Open brings the game to the march
 * with the window open, and a second start shows what was really saved.
 */
using LanternMarch.Network;
using LanternMarch.UI;
using LanternMarch.UserData;

namespace LanternMarch.Services.Tests;

public sealed class OptionsTests : StartTest
{
    /// <summary>
    /// Looked up anew, since the second start has a window of its own.
    /// </summary>
    static List<Toggle> Switches => UICanvas.main!.Object.FindDown<UI_Option>()!.Object.FindAllDown<Toggle>();

    [Fact]
    public void Switches_stay_as_the_player_left_them()
    {
        using (var game = Open())
        {
            foreach (var one in Switches) game.World.Input.Click(one);
            // The disk has it already, should something kill the game.
            LocalData.In.Open(LocalData.In.account);
            // Read after the account was opened again from the disk. A switch turned off mutes, so
            // the first two are true, while the dialogue setting follows its switch and is false.
            Assert.Equal((true, true, false), (SoundMan.muteBgm, SoundMan.muteSfx, LocalData.data.gameCache.onDialog));
            game.Press("Copy");
            Assert.Equal(Client.In.shortId, Device.Current.Clipboard);
            AppMan.In.FinishGame(GM.Logout.Mode.Quit);
            game.PlayUntil(() => game.World.QuitRequested, "the end");
        }
        using var next = Open();
        Assert.All(Switches, one => Assert.False(one.IsOn));
        next.World.Input.Click(Switches[0]);
        Assert.False(SoundMan.muteBgm);
    }

    [Fact]
    public void An_account_is_linked_when_the_player_agrees_and_nothing_changes_when_it_fails()
    {
        using var game = Start(Trouble.GameCentre);
        game.Press("Go on as a guest");
        game.March();
        UIID.Pop_Option.Open();
        game.Press("Link Google Play");
        game.Press("Yes");
        game.Press("Cancel");
        // After a failed link and Cancel the march must go on, not stay paused behind the window.
        game.PlayUntil(() => !AppMan.In.pausedGamePlay, "the march again");
        // Lifted while the game runs, so the same steps now succeed without a new start.
        game.Services.Trouble = Trouble.None;
        game.Press("Link Google Play");
        game.Press("Yes");
        game.PlayUntil("Sign out");
        Assert.Equal((true, false), (NetAuth.In.HasLinked(AuthKind.GooglePlay), AppMan.In.pausedGamePlay));
    }

    [Fact]
    public void To_start_over_takes_everything_but_only_from_who_means_it()
    {
        using (var game = Open())
        {
            UserDataMan.data.asset.jewel = 500;
            UserDataMan.data.tasset.AddVal(TAssetKind.spd2x.ToStr(), 60);
            // Something is being used up while he starts over; this must not carry his old record
            // into the new one.
            TAssetMan.In.StartConsume(TAssetKind.spd2x);
            game.Play(2);
            game.Press("Start over");
            game.Press("Cancel");
            game.Play(0.5);
            // Cancelling must release both the pause and the lock on touches.
            Assert.Equal((false, false), (AppMan.In.pausedGamePlay, AppMan.In.canvasLocked));
            game.Press("Start over");
            game.Press("OK");
            game.PlayUntil(() => game.World.QuitRequested, "the end");
            Assert.Equal((true, false), (game.World.RestartRequested, PopupMsg.activated));
        }
        using var next = Open();
        // A fresh record: the 500 jewels are gone and the march is back at stage 1.
        Assert.Equal((0, 1), (UserDataMan.data.asset.jewel, UserDataMan.data.stageInfo.stage));
    }

    Run Open()
    {
        var game = Start();
        game.March();
        UIID.Pop_Option.Open();
        game.Play(0.5);
        return game;
    }
}
