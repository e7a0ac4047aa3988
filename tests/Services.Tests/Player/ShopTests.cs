/*
 * Buys, delivers and opens goods through the client and checks that the record counts each of them
 * once. Purchases for jewels go through Logic_Network, while payments in cash go through
 * Client.Deliver with a Payment whose transaction identifies it. Play lets the requests be
 * answered before jewels, purchase counts, chests, quests or mail are compared. Repeating a
 * delivery with the same transaction is the central case.
 */
using LanternMarch.Network;
using LanternMarch.Network.Packet;
using LanternMarch.Tables;

namespace LanternMarch.Services.Tests;

public class PlayerShopTests : ClientTest
{
    [Fact]
    public void What_he_cant_buy_costs_nothing()
    {
        Assert.Null(Client.In.BuyBox("own_DK", null)); // no jewels
        Receive(new RewardBox().AddItem(RewardBox.Kind.asset, nameof(AssetKind.jewel), 1000));
        // Three of the four orders succeed at 250 jewels each, so 1000 falls to 250. The fourth
        // could still be paid for, so it is the limit that refuses it, not the purse.
        for (var i = 0; i < 4; i++)
        {
            Logic_Network.In.RequestBuyBox("own_DK");
            Play(0.1);
        }
        // TakeErrors also empties the list, which is why the next refusal can again be expected as
        // a single error.
        Assert.Contains("구매제한", Assert.Single(TakeErrors())); // three a week
        Assert.Equal(250, Record.asset.jewel);
        Logic_Network.In.RequestBuyBox("jewels1");
        Assert.Contains("ItemBox", Assert.Single(TakeErrors()));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)] // the game ended before it heard that he has his goods
    public void A_payment_in_cash_counts_once_and_brings_a_thank_you(bool isHeard)
    {
        // Both deliveries carry this one transaction. It is how the second is known to be the same
        // payment and not another purchase.
        var payment = new Payment { transaction = "t1" };
        if (isHeard) Client.In.Deliver("jewels1", payment);
        else
        {
            // Sent past Deliver, so the goods are booked but the client's own delivery never
            // finishes. The new login then starts from the saved record.
            ServerMan.In.SendReq(PID.BuyStuff, new BuyStuffReq { product = "jewels1", pay = payment });
            Play(0.1);
            Client.In.Logout();
            Client.In.Login();
            PlayUntil(() => Client.AllReady);
        }
        Play(0.1);
        Client.In.Deliver("jewels1", payment);
        Play(0.1);
        // A second booking would double both the jewels and the 1100 paid in cash.
        Assert.Equal((Shop.Get("jewels1")!.quantity, 1100), (Record.asset.jewel, Record.shopInfo.GetTotalPay(PayKind.cash)));
        Play(2);
        MailMan.In.SyncMail();
        Play(0.1);
        Assert.Contains(MailMan.In.GetMails().Values, letter => letter.GetBody()!.GetTitle().Contains("1,000"));
    }

    [Fact]
    public void What_was_paid_is_told_the_store_again_also_where_no_more_is_for_sale()
    {
        // With a limit of one, the repeated delivery meets an exhausted limit as well as a known
        // transaction.
        var bundle = Shop.Db.data.Values.First(row => row.NeedIAP() && row.buyLimit == 1);
        var payment = new Payment { transaction = "t1" };
        for (var i = 0; i < 2; i++)
        {
            // The second round must also return a result rather than null, or the payment would
            // count as undelivered. The bought count still stays at 1.
            Assert.NotNull(Client.In.Deliver(bundle.id, payment));
            Play(0.1);
        }
        Assert.Equal(1, Record.shopInfo.GetBoughtCount(bundle.id));
    }

    [Fact]
    public void A_chest_lights_its_dot_wherever_it_comes_from()
    {
        var isLit = false;
        NotiMan.AddListen(nameof(NotiConKind.inventory), noti => isLit = noti.isOn);
        Client.In.Deliver(Shop.GetDatas(ShopKind.special)[0].id, new() { transaction = "t1" });
        Play(0.1);
        Assert.True(isLit);
        // Without an id or a number this opens all chests that are left, so the dot has nothing
        // more to show.
        Logic_Network.In.RequestOpenItem(null, null, null);
        Play(0.1);
        Assert.False(isLit);
    }

    [Fact]
    public void Every_opened_chest_counts_and_so_do_the_weapons_in_it()
    {
        Receive(new RewardBox().AddItem(RewardBox.Kind.box, "000101", 5));
        // Opens three of five: two stay in the record and the quest counts three. Opening the rest
        // brings the quest to five.
        Logic_Network.In.RequestOpenItem("000101", 3, null);
        Play(0.1);
        Assert.Equal((2, 3), (Record.boxes.Get("000101"), Record.quests.GetProgress("achieve_chests")));
        Logic_Network.In.RequestOpenItem(null, null, null);
        Play(0.1);
        Assert.Equal((0, 5), (Record.boxes.Count, Record.quests.GetProgress("achieve_chests")));
        // Four of the weapons he owns do not count towards the quest, so they are subtracted from
        // the sum.
        Assert.Equal(Record.weapons.Values.Sum(weapon => weapon.count) - 4, Record.quests.GetProgress("achieve_weapons"));
    }
}
