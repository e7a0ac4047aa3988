/*
 * Tests buying and opening: boxes, payments, timed goods, tickets and the dungeon's rewards. Give
 * prepares the purse, Ask sends the purchase, and Login reads back what was saved. Some answers
 * carry only the goods, so a test applies them to the client's record itself and compares the two.
 * Refusals are expected to leave an error in the log and the record as it was.
 */
using LanternMarch.Network;
using LanternMarch.Network.Packet;
using LanternMarch.UserData;

namespace LanternMarch.Services.Tests;

public class ShopTests : BackendTest
{
    [Fact]
    public void A_bought_box_is_opened_and_what_was_in_it_is_saved()
    {
        Give(r => (r.asset.jewel, r.boxes["offerings"]) = (1000, 3));
        var bought = Ask<BuyBoxRes>(PID.BuyBox, new BuyBoxReq { product = "own_DK" });
        var opened = Ask<OpenItemRes>(PID.OpenItem, new OpenItemReq { box = "offerings", count = 2 });
        Assert.Equal(("offerings", 2), (opened.box, opened.count));

        bought.unpacked!.ToUserData(Record, Now);
        opened.unpacked.ToUserData(Record, Now);
        // The answer holds the goods but not their price, so the 250 jewels are taken off by hand
        // before the records are compared.
        Record.asset.jewel -= 250;
        var expected = Record;
        Login();
        Assert.Equal((1, 1), (Record.boxes["offerings"], Record.shopInfo.GetBoughtCount("own_DK", Now)));
        Assert.Equal(expected.weapons.ToString(), Record.weapons.ToString());
        Assert.Equal(expected.asset.ToString(), Record.asset.ToString());

        // A request without a box name opens all that are left, so the answer names none and no
        // box remains.
        Assert.Null(Ask<OpenItemRes>(PID.OpenItem, new OpenItemReq()).box);
        Login();
        Assert.Empty(Record.boxes);
    }

    [Fact]
    public void Weapons_come_for_all_fighters_whom_the_player_has()
    {
        // Many boxes are opened at once so that weapons of all four fighters can turn up.
        Give(r => r.boxes["000101"] = 60);
        var weapons = Ask<OpenItemRes>(PID.OpenItem, new OpenItemReq()).unpacked.weapons.Keys;
        Assert.Equal(["assassin", "darkKnight", "exorcist", "voodooDoctor"], weapons.Select(id => Tables.Weapon.Get(id)!.hunter).Distinct().Order());
    }

    [Fact]
    public void A_call_that_fails_halfway_changes_nothing()
    {
        // One box is known and the other is not, so the call can do part of its work before it
        // fails.
        Give(r => r.boxes.Copy(new DicInt { ["offerings"] = 1, ["a box that is no more"] = 1 }));
        ServerMan.In.SendReq(PID.OpenItem, new OpenItemReq());
        Play(0.1);
        Assert.Contains("a box that is no more", Assert.Single(TakeErrors()));
        // A new server is made so that Login reads what was stored, not what the failed call may
        // have left in memory.
        ServerMan.In.CreateServer(SvrKind.Local, Client, new("1.0", log_level: 0));
        Login();
        Assert.Equal(2, Record.boxes.Count);
    }

    [Fact]
    public void The_same_payment_counts_once()
    {
        Login();
        var req = new BuyStuffReq { product = "jewels1", pay = new() { transaction = "t1", payId = "p" } };
        Assert.Null(Ask<BuyStuffRes>(PID.BuyStuff, req).again);
        // The transaction is the same, so the answer is marked as a repeat and nothing is added.
        Assert.True(Ask<BuyStuffRes>(PID.BuyStuff, req).again);
        req.pay = null;
        // A purchase without payment gets the same mark, but also an error; the mark alone does
        // not prove an earlier purchase.
        Assert.True(Ask<BuyStuffRes>(PID.BuyStuff, req).again);
        Assert.Contains("without its payment", Assert.Single(TakeErrors()));
        Login();
        Assert.Equal((280, 1100), (Record.asset.jewel, Record.shopInfo.GetTotalPay(PayKind.cash)));
    }

    [Fact]
    public void Each_kind_of_goods_reaches_its_place()
    {
        Give(r => r.asset.jewel = 1000);
        // Taken before the purchases, because the expected soul below is this output times 7.
        var output = SoulRules.GetBringerOutput(Team, Record);
        foreach (var product in new[] { "etc_spd2x", "etc_spd3x", "etc_autoLv", "etc_soul", "etc_charm", "hideLv", "hideLv" })
            Ask<BuyStuffRes>(PID.BuyStuff, new BuyStuffReq { product = product, param = new() { bn = output } });
        Login();
        Assert.Equal((1800, 3600), (Record.tasset.spd2x, Record.tasset.spd3x));
        Assert.Equal((output * 7, 1, 2), (Record.stageInfo.soul, Record.asset.samReserve, Record.hellBuff.GetLv("hideLv")));
        // The prices add up to 205, which leaves 795 jewels.
        Assert.Equal(1000 - 60 - 50 - 10 - 40 - 20 - 25, Record.asset.jewel);

        Ask<BuyStuffRes>(PID.BuyStuff, new BuyStuffReq { product = "etc_autoLv" });
        Assert.Contains("not for sale", Assert.Single(TakeErrors()));
        // 1800 - 800 = 1000, while a negative amount is ignored, so nobody can gain time by
        // spending less than nothing.
        Ask<ConsumeTAssetRes>(PID.ConsumeTAsset, new ConsumeTAssetReq { tasset = new() { ["spd2x"] = 800, ["spd3x"] = -5 } });
        Login();
        Assert.Equal((1000, 3600), (Record.tasset.spd2x, Record.tasset.spd3x));
    }

    [Fact]
    public void Tickets_grow_dearer_up_to_the_days_limit()
    {
        Give(r => r.asset.jewel = 1000);
        Assert.Equal(2, Ask<BuyTicketRes>(PID.BuyTicket, new BuyTicketReq { kind = "dun", count = 2 }).count);
        Login();
        // The second ticket is dearer than the first, 75 after 50, and the two join the three that
        // were there.
        Assert.Equal((1000 - 50 - 75, 5), (Record.asset.jewel, Record.tickets[TicketKind.dun].CalcTotalCount(Now)));
        // Two were bought before, so three of the nine asked for fill the day's limit of five.
        Assert.Equal(3, Ask<BuyTicketRes>(PID.BuyTicket, new BuyTicketReq { kind = "dun", count = 9 }).count);
        Assert.Single(TakeErrors());
    }

    [Fact]
    public void A_level_of_the_dungeon_gives_what_waited_in_it()
    {
        Login();
        // The drawn rewards are kept in the record and handed out when a level is won, so this
        // must come before DunResult.
        var drawn = Ask<DunRewardRes>(PID.DunReward, new DunRewardReq()).rewards;
        Assert.Equal(Dungeon.MAX_REWARD_CNT, drawn.Count);
        // Summed before the win, because the next Login brings the new weapons into Record.
        var before = Record.weapons.Values.Sum(weapon => weapon.count);
        var res = Ask<DunResultRes>(PID.DunResult, new DunResultReq { lv = 1 });
        Login();
        Assert.Equal(before + drawn.Sum(reward => reward.count), Record.weapons.Values.Sum(weapon => weapon.count));
        // The waiting rewards are emptied once paid, so a second win cannot give them again.
        Assert.Equal((1, 0, res.stoneCnt, 1), (Record.dungeon.maxLv, Record.dungeon.rewards.Count, Record.bigset.stone, Record.boxes[res.itemBox!]));
        Assert.Equal((2, 4), (Record.tickets[TicketKind.dun].CalcTotalCount(Now), Record.tickets[TicketKind.dundrop].CalcTotalCount(Now)));

        Ask<DunResultRes>(PID.DunResult, new DunResultReq { lv = 40 });
        // After level 1 the next one is 2; a jump to 40 is refused.
        Assert.Contains("the dungeon's level is 40, but it is 2", Assert.Single(TakeErrors()));
    }
}
