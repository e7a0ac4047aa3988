/*
 * Follows a bag from RewardBox through ToUserData into the record, and a box through PreviewBox
 * into the lines shown for it. ToUserData returns the hunters who were owned when their turn came,
 * and logs them in one warning; unknown items are skipped and share one error. The log is compared
 * as well, so a changed message breaks these tests.
 */
using LanternMarch.Tables;

namespace LanternMarch.Tests;

public class RewardTests : RecordTest
{
    [Fact]
    public void Everything_in_a_bag_reaches_the_record_but_an_owned_hunter_stays_as_he_is()
    {
        // Makes the owned hunter differ from a new one, with soul level 1 + 8 = 9 and another
        // weapon, so that a reset would show.
        Record.hunters.AddSoulLv("darkKnight", 8);
        Record.hunters.SetWeaponEquip("darkKnight", "DK0101");
        var bag = new RewardBox();
        // Written to the list directly, since AddItem would keep the witch only once. Her first
        // entry makes her owned, and the second is then reported like the darkKnight.
        bag.hunters.AddRange(["darkKnight", "witch", "witch"]);
        bag.AddItem(RewardBox.Kind.sacrifice, "a", 3).AddItem(RewardBox.Kind.weapon, "WC0100", 3);
        bag.AddItem(RewardBox.Kind.asset, "jewel", 3).AddItem(RewardBox.Kind.bigset, "stone", 3);
        bag.AddItem(RewardBox.Kind.ticket, "pvp", 3).AddItem(RewardBox.Kind.box, "b", 3);
        bag.userbuff.AddRange(["count", "count"]);

        Assert.Equal(["darkKnight", "witch"], bag.ToUserData(Record, TimeSvr.NowJs));
        Assert.Equal(["Warning: [UD] A reward brought hunters who are owned already: darkKnight, witch"], TakeLog());

        Assert.Equal((9, "DK0101", 1), Look("darkKnight", "DK0100"));
        // A new hunter brings one copy of the first weapon and wears it; with the three from the
        // bag that makes 4, in whichever order they arrive.
        Assert.Equal((1, "WC0100", 4), Look("witch", "WC0100"));
        Assert.Equal((1, 3), (Record.altars.GetAltarLv("a"), Record.altars.GetSacrificeCount("a")));
        Assert.Equal((3, 3, 3), (Record.asset.jewel, Record.tickets["pvp"].ac, Record.boxes["b"]));
        // Each buff is recorded as a purchase of the product with that name, hence 2.
        Assert.Equal((3, 2), (Record.bigset.stone, Record.shopInfo.GetBoughtCount("count")));

        (int, string?, int) Look(string hunter, string weapon) =>
            (Record.hunters.GetSoulLv(hunter), Record.hunters.GetEquipWeapon(hunter), Record.weapons[weapon].count);
    }

    [Fact]
    public void Unknown_items_are_left_out_with_one_error()
    {
        var before = ToText(Record);
        var bag = new RewardBox();
        // No table or enum knows x, so nothing of this bag may reach the record.
        foreach (var kind in Enum.GetValues<RewardBox.Kind>()) bag.AddItem(kind, "x", 3);
        Assert.Empty(bag.ToUserData(Record, TimeSvr.NowJs));
        Assert.Equal(before, ToText(Record));
        Assert.Equal(
            "Error: [UD] A reward brought what is unknown: hunter x, userbuff x, sacrifice x, weapon x, asset x, bigset x, ticket x, box x",
            Assert.Single(TakeLog()));

        // The unknown items are still in the bag, and the jewels must arrive in spite of them.
        bag.AddItem(RewardBox.Kind.asset, "jewel", 5).ToUserData(Record, TimeSvr.NowJs);
        Assert.Equal(5, Record.asset.jewel);
    }

    [Fact]
    public void A_preview_lists_what_a_box_can_give()
    {
        Fill<Lang>(new Lang.DataSet { data = { [1] = ["Jewel", ""], [2] = ["Chest", ""] } });
        Fill<Assets>(new Assets.DataSet { data = { ["jewel"] = new() { nameLangID = 1 } } });
        // The first box has an entry of each sort that the preview treats differently, among them
        // a negative count and a sacrifice without an id. The inner box only describes itself,
        // with the text that names it in the outer one.
        Fill<ItemBox>(new ItemBox.DataSet
        {
            data =
            {
                ["box"] = new()
                {
                    new ItemBox.Hunter { id = "witch" },
                    new ItemBox.Asset { id = "jewel", range = [100] }, new ItemBox.Asset { id = "jewel", range = [5, 10] },
                    new ItemBox.Box { id = "inner", count = -3, detail = true }, new ItemBox.Sacrifice { range = [1] },
                },
                ["inner"] = new() { new ItemBox.Desc { nameID = 2 } },
            },
        });

        // The factor 2 turns 100 into 200, 5 to 10 into 10 ~ 20, and -3 into 6, while the hunter
        // stays at 1. The description in inner and the sacrifice without an id give no line, which
        // leaves four.
        var lines = new PreviewBox().CollectContentInfos("inner", 1).CollectContentInfos("box", 2).infos;
        Assert.Equal(["1", "200", "10 ~ 20", "6"], lines.Select(line => line.GetCount()));
        Assert.Equal((RewardBox.Kind.hunter, "Jewel", "Chest", true), (lines[0].kind, lines[1].name, lines[3].name, lines[3].hasDetail));
    }
}
