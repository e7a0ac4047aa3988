/*
 * Checks that what a player pays for, in money or by watching an ad, reaches him once and only
 * him. Purchases go from RequestBuyStuff to a test window whose answer stands for the store's, and
 * the tests then compare the jewels held. Some end the game in the middle of a purchase, or tell
 * it of the same one twice, to see that the next login makes up for the first and ignores the
 * second. The last two cover the analytics log and ads.
 */
using System.Text.Json;
using LanternMarch.Network;
using LanternMarch.UI;
using LanternMarch.UIStage;
using LanternMarch.UserData;
using LanternMarch.ZorbePlus.Vakt;

namespace LanternMarch.Services.Tests;

public sealed class MarketTests : StartTest
{
    const string Jewels = "jewels1";

    /// <summary>
    /// Read from the current record each time, so it stays right over several starts and players.
    /// </summary>
    static int Held => UserDataMan.data.asset.jewel;

    [Fact]
    public void What_is_paid_in_cash_is_given_at_once()
    {
        using var game = Start();
        game.March();
        var (before, pack) = (Held, Tables.Shop.Get(Jewels)!.quantity);
        Logic_Network.In.RequestBuyStuff(Jewels);
        game.PlayUntil("A test purchase");
        // Going back breaks the purchase off. The game says so, and nothing may have been given.
        game.World.Input.PressBack();
        game.Press("OK");
        Assert.Equal(before, Held);
        Logic_Network.In.RequestBuyStuff(Jewels);
        game.PlayUntil("A test purchase");
        game.Press("Yes");
        game.PlayUntil("Bought");
        Assert.Equal(before + pack, Held);
    }

    [Fact]
    public void A_purchase_that_was_broken_off_is_given_at_the_next_login_and_only_once()
    {
        int before;
        using (var game = Start())
        {
            game.March();
            before = Held;
            Logic_Network.In.RequestBuyStuff(Jewels);
            game.PlayUntil("A test purchase");
            // The game ends before it hears that the store was paid.
            game.Press("Yes");
        }
        // The first round gives what was paid for, the second must add nothing: both expect the
        // same sum.
        for (var start = 0; start < 2; start++)
        {
            using var next = Start();
            next.March();
            Assert.Equal(before + Tables.Shop.Get(Jewels)!.quantity, Held);
        }
    }

    [Fact]
    public void What_a_guest_paid_for_waits_for_him_and_goes_to_nobody_else()
    {
        // With this trouble the sign-in fails, and the game offers to go on as a guest.
        using (var guest = Start(Trouble.GameCentre))
        {
            guest.Press("Go on as a guest");
            guest.March();
            Logic_Network.In.RequestBuyStuff(Jewels);
            guest.PlayUntil("A test purchase");
            guest.Press("Yes");
        }
        // Someone who signs in on the same device must not receive the guest's jewels.
        using (var other = Start())
        {
            other.March();
            Assert.Equal(0, Held);
        }
        using var again = Start(Trouble.GameCentre);
        again.Press("Go on as a guest");
        again.March();
        Assert.Equal(Tables.Shop.Get(Jewels)!.quantity, Held);
    }

    [Fact]
    public void What_the_store_tells_twice_is_given_once_and_the_next_purchase_is_waited_for()
    {
        using var game = Start();
        game.PlayUntil(() => Client.AllReady, "his record");
        Buy();
        // Turns the test window down, so that only the events told by hand below can pay.
        game.Press("No");
        for (var i = 0; i < 2; i++)
        {
            // The same transaction, t1, both times. Only its first telling may give the pack.
            ZQPlugController.Instance.OnEvent(
                $$$"""main|onPurchase|{"value":{"store_product_id":"{{{Jewels}}}","transaction_id":"t1","pay_id":"t1"}}""");
            game.Play(0.5);
        }
        Assert.Equal(Tables.Shop.Get(Jewels)!.quantity, Held);
        Buy();
        // The store's word on t1 must not be taken for an answer to this new purchase, which is
        // still open.
        Assert.True(QuonIAP.In.isPurchasing);

        void Buy()
        {
            Logic_Network.In.RequestBuyStuff(Jewels);
            game.PlayUntil("A test purchase");
        }
    }

    [Fact]
    public void The_first_steps_of_a_player_are_logged_for_analytics_once()
    {
        for (var start = 0; start < 2; start++)
        {
            using var game = Start();
            game.March();
        }
        var told = File.ReadLines(PathOf("events.log")).Select(line => JsonElement.Parse(line)).ToLookup(
            line => line.GetProperty("service").GetString(), line => line.GetProperty("eventName").GetString());
        // Two starts were played, yet each service has the three steps once and in this order.
        foreach (var service in (string[])["appsflyer", "firebase"]) Assert.Equal(["af_app_open", "af_login", "af_login_clear"], told[service]);
    }

    [Fact]
    public void An_ad_pays_once_and_only_who_sees_its_end()
    {
        using var game = Start();
        game.March();
        var rewards = 0;
        AdsMan.In.Show(Ads.Kind.present, () => rewards++, "test");
        game.PlayUntil("No, thank you");
        var behind = UICanvas.main!.Object.FindDown<Portrait_Hunter>()!;
        // A click on what the ad covers throws, which proves that the ad takes the touches. The
        // same click at the end of the test must go through.
        Assert.Throws<InvalidOperationException>(() => game.World.Input.Click(behind));
        // The fight stands still behind the ad.
        Assert.Equal(0, GTimer.speed);
        game.Press("No, thank you");
        game.Play(0.5);
        Assert.Equal((0, 1), (rewards, GTimer.speed));

        // The button may be touched again before the ad is there.
        for (var touches = 0; touches < 2; touches++) AdsMan.In.Show(Ads.Kind.present, () => rewards++, "test");
        game.PlayUntil("Your reward comes in 1");
        game.Play(1.5);
        Assert.False(game.Shows("Your reward"));
        // Reading the time of the ad also clears it. The tuple is worked out from left to right,
        // so the first call finds a value and the second null.
        Assert.Equal((1, true, true), (rewards, AdsMan.In.GetShowTs() != null, AdsMan.In.GetShowTs() == null));
        Assert.True(AdsMan.In.IsReady(Ads.Kind.present));
        game.World.Input.Click(behind);
    }
}
