using LanternMarch.Tables;

namespace LanternMarch.Tests;

public class RewardTests : RecordTest
{
    [Fact]
    public void Everything_in_a_bag_reaches_the_record_but_an_owned_hunter_stays_as_he_is()
    {
        Record.hunters.AddSoulLv("darkKnight", 8);
        Record.hunters.SetWeaponEquip("darkKnight", "DK0101");
        var bag = new RewardBox();
        bag.hunters.AddRange(["darkKnight", "witch", "witch"]);
        foreach (var (kind, id) in new[]
        {
            (RewardBox.Kind.sacrifice, "altar"), (RewardBox.Kind.weapon, "WC0100"), (RewardBox.Kind.asset, "jewel"), (RewardBox.Kind.bigset, "stone"),
            (RewardBox.Kind.ticket, "pvp"), (RewardBox.Kind.box, "box"), (RewardBox.Kind.userbuff, "count"), (RewardBox.Kind.userbuff, "count"),
        }) bag.AddItem(kind, id, 3);

        Assert.Equal(["darkKnight", "witch"], bag.ToUserData(Record, TimeSvr.NowJs));
        Assert.Equal(["Warning: [UD] A reward brought hunters who are owned already: darkKnight, witch"], TakeLog());

        Assert.Equal((9, "DK0101", 1), (Record.hunters.GetSoulLv("darkKnight"), Record.hunters.GetEquipWeapon("darkKnight"), Record.weapons["DK0100"].count));
        Assert.Equal((1, "WC0100", 4), (Record.hunters.GetSoulLv("witch"), Record.hunters.GetEquipWeapon("witch"), Record.weapons["WC0100"].count));
        Assert.Equal((1, 3), (Record.altars.GetAltarLv("altar"), Record.altars.GetSacrificeCount("altar")));
        Assert.Equal((3, 3, 3), (Record.asset.jewel, Record.tickets["pvp"].ac, Record.boxes["box"]));
        Assert.Equal((3, 2), (Record.bigset.stone, Record.shopInfo.GetBoughtCount("count")));
    }

    [Fact]
    public void A_preview_lists_what_a_box_can_give()
    {
        Fill<Lang>(new Lang.DataSet { data = { [1] = ["Jewel", ""], [2] = ["Chest", ""] } });
        Fill<Assets>(new Assets.DataSet { data = { ["jewel"] = new() { nameLangID = 1 } } });
        Fill<ItemBox>(new ItemBox.DataSet
        {
            data =
            {
                ["box"] = new()
                {
                    new ItemBox.Hunter { id = "witch" }, new ItemBox.Asset { id = "jewel", range = [100] }, new ItemBox.Asset { id = "jewel", range = [5, 10] },
                    new ItemBox.Box { id = "inner", count = -3, detail = true }, new ItemBox.Sacrifice { range = [1] },
                },
                ["inner"] = new() { new ItemBox.Desc { nameID = 2 } },
            },
        });

        var lines = new PreviewBox().CollectContentInfos("inner", 1).CollectContentInfos("box", 2).infos;
        Assert.Equal(["1", "200", "10 ~ 20", "6"], lines.Select(line => line.GetCount()));
        Assert.Equal((RewardBox.Kind.hunter, "Jewel", "Chest", true), (lines[0].kind, lines[1].name, lines[3].name, lines[3].hasDetail));
    }
}
