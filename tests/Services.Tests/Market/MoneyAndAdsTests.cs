/*
 * Buys a bundle with a test purchase and a boon with an ad in one game, then starts a second game
 * and checks that the record has kept both.
 */
using LanternMarch.UI;
using LanternMarch.UserData;

namespace LanternMarch.Services.Tests;

public sealed class MoneyAndAdsTests : StartTest
{
    [Fact]
    public void A_bundle_costs_a_test_purchase_and_a_boon_an_ad()
    {
        // The first game must be disposed before the second starts, so that the counts at the end
        // come from what was saved.
        using (var game = Start())
        {
            game.March();
            UIID.Pop_Shop.Open(new UIData.Shop.OpenData(UIData.Shop.ShopKind.special));
            game.Play(1);
            game.Press("First steps"); // tells more, and sells it too
            game.Play(0.5);
            game.Press("₩ 1,100");
            game.Press("Yes");
            game.PlayUntil("Skip");
            game.Press("Skip");
            game.Press("Close");
            game.PlayUntil("Sold out");

            game.Press("Boons");
            game.Press("Watch an ad"); // for stray souls
            // Back is pressed right after the ad was asked for, and must not raise a message.
            World.Current.Input.PressBack();
            Assert.False(PopupMsg.activated);
            game.PlayUntil("In 04:");
        }
        using var next = Start();
        next.March();
        var record = UserDataMan.data;
        Assert.Equal((400, 3, 1), (record.asset.jewel, record.boxes.Get("000102"), record.shopInfo.GetBoughtCount("etc_soulAd")));
    }
}
