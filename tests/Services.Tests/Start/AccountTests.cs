/*
 * Tests who the player is from one start of the game to the next: guest, linked account, lost
 * settings and signing out. Each test starts one game, ends it, and starts another that should
 * find the right user id. The games are held in using blocks or a local function, so that the
 * earlier one is disposed before the next begins. Trouble with the game centre is switched on to
 * become a guest and off again to link an account.
 */
using LanternMarch.Network;

namespace LanternMarch.Services.Tests;

public sealed class AccountTests : StartTest
{
    [Fact]
    public void A_device_that_knows_nobody_asks_at_each_start_and_finds_the_same_guest()
    {
        // Plays two whole games, each disposed before the next starts, and asks the question in
        // both. The same user id must come out each time.
        Assert.Equal(PlayAsGuest(), PlayAsGuest());

        string PlayAsGuest()
        {
            using var game = Start(Trouble.GameCentre);
            game.PlayUntil("Who carries the lantern?");
            game.Press("Go on as a guest");
            game.March();
            return NetAuth.In.currentAuth!.userId;
        }
    }

    [Fact]
    public void Who_closes_the_game_instead_of_an_answer_is_not_asked_again()
    {
        using var game = Start(Trouble.GameCentre);
        game.PlayUntil("Who carries the lantern?");
        // Quits while the question is still open. The game has to reach its end without an answer
        // being waited for.
        AppMan.In.FinishGame(GM.Logout.Mode.Quit);
        game.PlayUntil(() => game.World.QuitRequested, "the end");
    }

    [Fact]
    public void Who_loses_his_settings_keeps_his_game()
    {
        string player;
        using (var game = Start())
        {
            game.March();
            player = NetAuth.In.currentAuth!.userId;
        }
        // Only the settings file is removed between the two games; the same player must be found
        // without it.
        File.Delete(PathOf("settings.json"));
        using var next = Start();
        next.March();
        Assert.Equal(player, NetAuth.In.currentAuth!.userId);
    }

    [Fact]
    public void A_guest_gives_his_account_to_the_march_he_leads()
    {
        string guest;
        using (var game = Start(Trouble.GameCentre))
        {
            game.Press("Go on as a guest");
            game.March();
            guest = NetAuth.In.currentAuth!.userId;
            // The game centre works again from here on, so the guest can link an account in the
            // game that is already running.
            game.Services.Trouble = Trouble.None;
            UIID.Pop_Account.Open(true);
            game.Press("Google Play account");
            game.PlayUntil(() => !UIID.Pop_Account.IsOpened(), "the link");
            Assert.Equal((guest, true), (NetAuth.In.currentAuth.userId, NetAuth.In.HasLinked(AuthKind.GooglePlay)));
        }
        // Starts without trouble this time: signing in with the linked account must lead to the
        // guest's id.
        using var next = Start();
        next.March();
        Assert.Equal(guest, NetAuth.In.currentAuth!.userId);
    }

    [Fact]
    public void An_account_with_a_march_of_its_own_is_offered_in_its_place()
    {
        string owner;
        using (var first = Start())
        {
            // Marching once makes the account the owner of a game, which is what brings about the
            // conflict when the guest tries to link it.
            first.March();
            owner = NetAuth.In.currentAuth!.userId;
        }
        using (var guest = Start(Trouble.GameCentre))
        {
            guest.Press("Go on as a guest");
            guest.March();
            guest.Services.Trouble = Trouble.None;
            UIID.Pop_Account.Open(true);
            guest.Press("Google Play account");
            // The first OK accepts the other procession, the second the new start. The game then
            // ends by itself, and the next one must belong to the owner and not to the guest.
            guest.PlayUntil("This account already leads a procession.");
            guest.Press("OK");
            guest.PlayUntil("The game begins again to join it.");
            guest.Press("OK");
            guest.PlayUntil(() => guest.World.QuitRequested, "the end");
        }
        using var next = Start();
        next.March();
        Assert.Equal(owner, NetAuth.In.currentAuth!.userId);
    }

    [Fact]
    public void Who_signs_out_saves_first_and_is_asked_at_the_next_start()
    {
        using (var game = Start())
        {
            game.March();
            // The name is changed right before signing out, so it survives only if signing out
            // saves first.
            Client.In.TeamNameChange("Moonlit");
            NetAuth.In.Logout(AuthKind.GooglePlay);
            game.Press("OK");
            game.PlayUntil(() => game.World.QuitRequested, "the end");
        }
        using var next = Start();
        // The question comes although nothing is wrong with the game centre, since the player
        // signed out himself.
        next.PlayUntil("Who carries the lantern?");
        next.Press("Google Play account");
        next.March();
        Assert.Equal("Moonlit", UserData.UserDataMan.data.teamInfo.title);
    }
}
