/*
 * Tests item boxes from recipe to reward. FillBoxes turns lists of entries into an ItemBox table,
 * and RewardBox.NewUnpack opens a box a given number of times for the owned hunters and returns a
 * bag of what came out. Other tests ask the table about a box without opening it, or feed misspelt
 * JSON straight to Init. Random results are checked by wide ranges, or with rows that leave one
 * candidate.
 */
using System.Text;
using LanternMarch.Tables;

namespace LanternMarch.Tests;

public class ItemBoxTests : TableTest
{
    static readonly string[] owned = ["darkKnight", "witch"];

    public ItemBoxTests()
    {
        // Four hunters have weapons but two are owned, so a weapon for the wrong hunter can show
        // up. With a single altar row, a random sacrifice can only be fire.
        Fill<Weapon>(WeaponTests.Ladders("darkKnight", "witch", "ronin", "gumiho"));
        Fill<Altar>(new Altar.DataSet { data = { ["fire"] = new() } });
    }

    void FillBoxes(params (string id, ItemBox.Entry[] entries)[] boxes)
    {
        var rows = new ItemBox.DataSet();
        foreach (var (id, entries) in boxes)
        {
            rows.data.Add(id, []);
            foreach (var entry in entries) rows.data[id].Add(entry);
        }
        Fill<ItemBox>(rows);
    }

    [Fact]
    public void A_box_gives_all_that_its_lists_name_each_time()
    {
        FillBoxes(
            ("all",
            [
                new ItemBox.BoxInfo { kind = "00" }, new ItemBox.Desc(),
                new ItemBox.Box { id = "one", count = 2 }, new ItemBox.Box { id = "one", count = -2 }, new ItemBox.Box { id = "one" },
                new ItemBox.Hunter { id = "ronin" }, new ItemBox.Weapon { id = "RN0100", range = [5] },
                new ItemBox.Sacrifice { range = [1, 2, 9] }, new ItemBox.Bigset { id = "stone", range = [3, 3] },
                new ItemBox.Ticket { id = "pvp", range = [1] },
            ]),
            ("one", [new ItemBox.Asset { id = "jewel", range = [2, 4] }]));

        var bag = RewardBox.NewUnpack("all", 3, owned);
        // The counts 2 and -2 are handled apart: over three openings one gives six closed boxes,
        // the other opens six, each with 2 to 4 jewels, hence 12 to 24. The entry without a count
        // adds to neither.
        Assert.InRange(bag.assets["jewel"], 12, 24);
        Assert.Equal((6, 15, 3, 3), (bag.boxes["one"], bag.weapons["RN0100"], bag.sacrifices["fire"], bag.tickets["pvp"]));
        Assert.Equal(9, bag.bigsets.stone);
        Assert.Equal(["ronin", "ronin", "ronin"], bag.hunters);
        Assert.False(RewardBox.NewUnpack("all", 0, owned).HasContent());
        // An unknown box id throws, while a count of zero just gives an empty bag.
        Assert.Throws<KeyNotFoundException>(() => RewardBox.NewUnpack("none", 1, owned));
    }

    /// <summary>
    /// A single named hunter gets the weapon even when not owned. Of several, the owned ones count,
    /// and if none is owned the draw falls back to all owned hunters.
    /// </summary>
    [Theory]
    [InlineData("", "DK WC")]
    [InlineData("ronin", "RN")]
    [InlineData("ronin witch", "WC")]
    [InlineData("ronin gumiho", "DK WC")]
    public void Weapons_come_for_the_hunters_a_box_names_if_they_are_owned(string named, string codes)
    {
        // Without RemoveEmptyEntries, splitting a text with no names would give one blank name
        // instead of none.
        string[] hunters = named.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        FillBoxes(("box", [new ItemBox.WeaponGrade { grade = 2, range = [50], hunters = hunters }]));

        var bag = RewardBox.NewUnpack("box", 1, owned);
        Assert.Equal(50, bag.GetWeaponCount(grade: 2));
        Assert.Equal(codes, string.Join(' ', bag.weapons.Keys.Select(id => id[..2]).Distinct().Order()));
    }

    [Fact]
    public void A_weapon_for_nobody_is_skipped_and_logged_once()
    {
        FillBoxes(("box",
        [
            new ItemBox.WeaponGrade { grade = 2, range = [50], hunters = ["ronin", "witch"] },
            new ItemBox.Asset { id = "jewel", range = [1] },
        ]));

        // With nobody owned and two hunters named, no one is left to draw for. The fifty weapons
        // cause one log line, and the asset entry after them is still given.
        var bag = RewardBox.NewUnpack("box", 1, []);
        Assert.Equal((0, 1), (bag.weapons.Count, bag.assets["jewel"]));
        Assert.Single(TakeLog());
    }

    [Fact]
    public void Chances_decide_by_grade()
    {
        // rate holds percentages by grade, starting from grade 1. In 200 openings grade 3 should
        // give about 100 weapons, with a standard deviation near 7, so 60 to 140 leaves wide room.
        FillBoxes(("box", [new ItemBox.WeaponRand { rate = [100, 0, 50], pickMin = [1, 1, 1], pickMax = [1, 1, 1] }]));

        var bag = RewardBox.NewUnpack("box", 200, owned);
        Assert.Equal((200, 0), (bag.GetWeaponCount(1), bag.GetWeaponCount(2)));
        Assert.InRange(bag.GetWeaponCount(3), 60, 140);
    }

    [Fact]
    public void Picks_follow_their_weights_and_go_where_they_belong()
    {
        FillBoxes(
            ("mixed",
            [
                new ItemBox.RandPick
                {
                    ids = ["w3", "jewel", "hellCoin", "dun", "sam5x"], counts = [2, 3, 4, 5, 6], rates = [1, 1, 1, 1, 0], pickCount = 200,
                },
            ]),
            ("wrong", [new ItemBox.RandPick { ids = ["essence"], counts = [1], rates = [1], pickCount = 1 }]));

        var bag = RewardBox.NewUnpack("mixed", 1, owned);
        var coins = (int)bag.bigsets.hellCoin.ToDouble();
        // Each id has its own count, so dividing the amount by it gives back the number of picks.
        // Four equal weights make about 50 picks each, and weight 0 is not picked.
        int[] draws = [bag.GetWeaponCount(3) / 2, bag.assets["jewel"] / 3, coins / 4, bag.tickets["dun"] / 5];
        Assert.Equal(200, draws.Sum());
        Assert.All(draws, drawn => Assert.InRange(drawn, 20, 90));
        Assert.False(bag.assets.ContainsKey("sam5x"));

        Assert.False(RewardBox.NewUnpack("wrong", 1, owned).HasContent());
        Assert.Equal(["Error: Wrong Key essence"], TakeLog());
    }

    [Fact]
    public void Questions_about_a_box_include_the_boxes_in_it()
    {
        FillBoxes(
            ("outer", [new ItemBox.Box { id = "inner", count = 1 }]),
            ("inner", [new ItemBox.Ticket { id = "elite", range = [1] }, new ItemBox.RandPick { ids = ["dun"] }]));

        var outer = ItemBox.Get("outer");
        // Fixed tickets count, even in an inner box, but the dun that RandPick might give does
        // not.
        Assert.Equal((true, false), (outer.HasTicket(TicketKind.elite), outer.HasTicket(TicketKind.dun)));
        Assert.Equal((true, false), (outer.HasKeyWord(ItemBox.Keyword.ticket), outer.HasKeyWord(ItemBox.Keyword.asset)));

        var sections = new HashSet<string>();
        ItemBox.GetRefUserDatas(sections, "outer", fromBoxes: false);
        // Sorted because a HashSet promises no order. Hunters and weapons are listed although
        // neither box has an entry of that type.
        Assert.Equal("asset bigset boxes hunters tickets weapons", string.Join(' ', sections.Order()));
    }

    [Fact]
    public void Boxes_find_their_look_and_their_place()
    {
        FillBoxes(
            ("000103", [new ItemBox.BoxInfo { kind = "00", type = "01", grade = "03", order = 9 }, new ItemBox.Desc { sprite = "chest" }]),
            ("000203",
            [
                new ItemBox.BoxInfo { kind = "00", type = "02", grade = "03", order = 1 },
                new ItemBox.Desc(), new ItemBox.Desc { sprite = "tag" },
            ]));

        // The first Desc of 000203 has no sprite, so the name comes from 000103, which shares its
        // kind and grade but not its type. The tag is read from the second Desc, and a box without
        // one gives null.
        Assert.Equal("chest_Open", ItemBox.GetFieldBoxSpriteName("000203", "_Open"));
        Assert.Equal("tag", ItemBox.GetBoxHunterPositionTagSpriteName("000203"));
        Assert.Null(ItemBox.GetBoxHunterPositionTagSpriteName("000103"));
        List<string> boxes = ["000103", "000203"];
        ItemBox.SortBoxListWithPrority(boxes);
        Assert.Equal(["000203", "000103"], boxes);
    }

    /// <summary>
    /// Letter case matters in entry names, and unknown fields are refused. The message must carry
    /// the wrong name so that the faulty recipe can be found.
    /// </summary>
    [Theory]
    [InlineData("""{"version":"1","data":{"a":{"Box":[]}}}""", "\"Box\"")]
    [InlineData("""{"version":"1","data":{"a":{"NONE":[]}}}""", "\"NONE\"")]
    [InlineData("""{"version":"1","data":{"a":{"box":[{"idd":"x"}]}}}""", "idd")]
    public void A_misspelt_recipe_is_refused_by_name(string json, string named)
    {
        var thrown = Assert.ThrowsAny<Exception>(() => new ItemBox().Init(TableMan.In.GetInfo("ItemBox"), Encoding.UTF8.GetBytes(json)));
        Assert.Contains(named, thrown.Message);
    }
}
