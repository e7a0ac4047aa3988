/*
 * Follows the way through the scenes from the start to the march, and leaves it at awkward
 * moments: by a new login, or by quitting during a scene change, a duel request or a rebirth.
 * Where several runs follow one another in a test, they share its folder, so a later one finds the
 * player and settings that an earlier one saved. The tests then look for what must not remain,
 * such as a pause, a message or a field.
 */
using LanternMarch.Network;
using LanternMarch.UserData;

namespace LanternMarch.Services.Tests;

public sealed class WalkTests : StartTest
{
    [Fact]
    public void The_way_leads_from_the_logo_to_the_march_and_asks_nobody_for_an_account()
    {
        string player;
        using (var first = Start())
        {
            var scenes = new List<SceneKind>();
            // Start has already asked for the logo scene, but it is loaded only when frames are
            // played, so this handler still hears of it.
            SceneMan.onSceneLoaded += (_, scene) => scenes.Add(scene);
            first.March();
            Assert.Equal([SceneKind.Logo, SceneKind.Intro, SceneKind.Login, SceneKind.Game], scenes);
            player = NetAuth.In.currentAuth!.userId;
            SoundMan.In.MuteBgm(true);
            Client.In.TeamNameChange("Moonlit");
            // Gives the new name and the sound setting a second of frames to be saved before the
            // run is closed.
            first.Play(1);
        }
        using var second = Start();
        second.March();
        Assert.Equal((player, "Moonlit", true), (NetAuth.In.currentAuth!.userId, UserDataMan.data.teamInfo.title, SoundMan.muteBgm));
    }

    [Fact]
    public void Who_logs_in_anew_marches_on_and_nothing_hangs()
    {
        using var game = Start();
        game.March();
        // The message is still up when the login begins, so the last line can tell whether it
        // outlived the change of scene.
        UI.ShortMsg.Show("Back soon");
        game.Play(0.5);
        AppMan.In.FinishGame(GM.Logout.Mode.Relogin);
        game.PlayUntil(() => SceneMan.In.curScene == SceneKind.Login, "the login");
        game.March();
        game.Play(5);
        Assert.False(AppMan.In.pausedGamePlay || game.Shows("Back soon"));
    }

    /// <summary>In the very frame in which the next scene would have begun to load.</summary>
    [Theory]
    [InlineData(SceneKind.Intro)]
    [InlineData(SceneKind.Login)]
    [InlineData(SceneKind.Game)]
    public void Who_leaves_just_as_the_next_scene_comes_sees_no_more_of_it(SceneKind next)
    {
        // Makes the player beforehand. Otherwise the second run would be a first start and the
        // third not, and the frames counted in one might not fit the other.
        using (var first = Start()) first.PlayUntil("March");
        var frames = 0;
        // Counts the frames up to the wanted scene. If it comes with the 40th, the third run plays
        // 39 and quits, so the order to leave falls directly before the change.
        using (var second = Start())
            for (; SceneMan.In.curScene != next; frames++) second.Play();
        using var game = Start();
        for (; frames > 1; frames--) game.Play();
        AppMan.In.FinishGame(GM.Logout.Mode.Quit);
        game.Play(2);
        Assert.True(game.World.QuitRequested);
    }

    [Fact]
    public void Who_leaves_on_the_way_to_a_duel_leaves_in_peace()
    {
        using var game = Start();
        game.March();
        Logic_Network.In.RequestPvpEnter();
        // No frame lies between the request and the order to quit, so the duel is still on its way
        // when the game ends.
        AppMan.In.FinishGame(GM.Logout.Mode.Quit);
        game.PlayUntil(() => game.World.QuitRequested, "the end");
    }

    [Fact]
    public void Who_leaves_in_the_middle_of_a_rebirth_leaves_no_field_behind()
    {
        using var game = Start();
        game.March();
        // The display shows that the rebirth is under way; quitting then has to clear the field as
        // well, or IField.In would still point to it.
        IField.In!.Samsara(SAMSARA_KIND.x1, isReserved: false);
        game.PlayUntil(() => UIID.Pop_SamsaraDisplay.IsOpened(), "the display");
        AppMan.In.FinishGame(GM.Logout.Mode.Quit);
        game.PlayUntil(() => game.World.QuitRequested, "the end");
        Assert.Null(IField.In);
    }
}
