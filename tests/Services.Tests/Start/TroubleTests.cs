/*
 * Starts the game with one service failing, slow or closed, or with its saved file moved, and
 * checks what the player is told and whether he can go on. Troubles are set in two ways: through
 * the Trouble value given to Start, which a test may change while the game runs, and through
 * service.json, which Configure writes into the folder that the run uses. Texts on the screen are
 * the only sign most tests wait for, so a changed wording makes them time out.
 */
using LanternMarch.Network;

namespace LanternMarch.Services.Tests;

/// <summary>Whatever fails on the way says so, and leads on once it works again.</summary>
public sealed class TroubleTests : StartTest
{
    [Fact]
    public void Who_moves_his_saved_game_while_he_plays_is_told_to_put_it_back()
    {
        using var game = Start();
        game.March();
        // The game has the file open here. Where the system refuses to move an open file, the case
        // can't arise and the test ends as passed.
        try { File.Move(PathOf("saved.db"), PathOf("moved.db")); }
        catch (IOException) { return; } // This system keeps it where it is.
        game.PlayUntil("moved or deleted");
        game.TakeErrors();
    }

    [Theory]
    [InlineData(Trouble.Network, "No connection.", "Try again")]
    [InlineData(Trouble.Clock, "Your clock is more than a day off.", "Try again")]
    [InlineData(Trouble.Config, "The road map did not arrive.", "Try again")]
    [InlineData(Trouble.Dependencies, "The service does not answer.", "Try again")]
    [InlineData(Trouble.Member, "No answer from the lantern register.", "Try again")]
    [InlineData(Trouble.Prices, "The merchant does not answer.", "Yes")]
    public void A_service_that_fails_is_asked_again(Trouble trouble, string says, string button)
    {
        using var game = Start(trouble);
        game.PlayUntil(says);
        game.Press(button);
        // The trouble still holds at the first press, so the same message has to come back. Only
        // then is the service mended, and the second press has to lead to the march.
        game.PlayUntil(says);
        game.Services.Trouble = Trouble.None;
        game.Press(button);
        game.March();
        game.TakeErrors();
    }

    [Fact]
    public void A_service_that_takes_its_time_is_heard()
    {
        using var game = Start();
        // Start has set up the scene but played no frame yet, so the slower check is in place
        // before the game can ask for it.
        Backend.Connect(Backend.In with { CheckDependencies = () =>
        {
            var answer = new TaskCompletionSource<string>();
            // The answer hangs on the game's own clock: it comes only after three seconds of
            // played frames. A game that blocked its thread on the task would wait for ever.
            AppMan.In.DelayedCall(() => answer.SetResult(Backend.Available), delaySec: 3);
            return answer.Task;
        } });
        game.March();
    }

    [Fact]
    public void Without_the_merchant_the_march_goes_on()
    {
        using var game = Start(Trouble.Prices);
        game.PlayUntil("The merchant does not answer.");
        game.Press("No");
        game.March();
        const string Refusal = "The purchase did not go through.";
        // While the trouble holds, a purchase is refused with a message, and the march stays
        // usable.
        Logic_Network.In.RequestBuyBox(Tables.Shop.GetDatas(ShopKind.special)[0].id);
        game.PlayUntil(Refusal);
        game.Press("OK");
        game.Services.Trouble = Trouble.None;
        // The first purchase after the merchant is back is still refused; the same request made
        // again goes through. The two calls are therefore no repetition by mistake.
        Logic_Network.In.RequestBuyStuff("jewels1");
        game.PlayUntil(Refusal);
        game.Press("OK");
        Logic_Network.In.RequestBuyStuff("jewels1");
        game.PlayUntil("A test purchase");
    }

    [Fact]
    public void Who_refuses_the_terms_can_t_play()
    {
        using var game = Start(Trouble.Terms);
        game.PlayUntil(() => game.World.QuitRequested, "the end");
    }

    /// <summary>
    /// The first configuration closes the service, the second opens it with a notice. The file is
    /// replaced before OK is pressed, so that the new attempt finds it; the notice then needs its
    /// own OK before the march can begin.
    /// </summary>
    [Fact]
    public void A_closed_service_opens_again_and_a_notice_comes_before_play()
    {
        Configure("""{ "live": [{ "ver": "0.1", "live": false }] }""");
        using var game = Start();
        game.PlayUntil("The gate is being mended.");
        game.Play(61);
        Configure("""{ "live": [{ "ver": "0.1", "notice": "The moon is full tonight." }] }""");
        game.Press("OK");
        game.PlayUntil("The moon is full tonight.");
        game.Press("OK");
        game.March();
    }

    [Fact]
    public void A_version_that_is_served_no_more_is_sent_to_the_store()
    {
        // The only entry is for 9.0, which this build has not reached, so the game offers an
        // update in place of the march.
        Configure("""{ "live": [{ "ver": "9.0" }] }""");
        using var game = Start();
        game.Press("Update");
        game.PlayUntil("There is a newer version.");
    }

    /// <summary>
    /// The JSON can be read, but its list holds a null. The player sees the same message as when no
    /// configuration arrives at all.
    /// </summary>
    [Fact]
    public void A_configuration_with_gaps_counts_as_none()
    {
        Configure("""{ "live": [null] }""");
        using var game = Start();
        game.PlayUntil("The road map did not arrive.");
    }

    /// <summary>
    /// Replaces the whole file. A test calls it before Start for what the game shall find first,
    /// and again during the run for a later change.
    /// </summary>
    void Configure(string json) => File.WriteAllText(PathOf("service.json"), json);
}
