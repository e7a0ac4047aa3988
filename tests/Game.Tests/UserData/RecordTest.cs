/*
 * Prepares a test in a fixed order: first the clock, then the tables, and last the record, which
 * is built from them. A derived test finds all of it ready and can fill a table anew for its own
 * case. A record needs InitDatas first and then either SetStartData, as in MakeRecord, or Import,
 * as in Send. ToText lets tests compare two records by the text of their exports.
 */
using System.Globalization;
using System.Text.Json;
using LanternMarch.Tables;
using LanternMarch.UserData;

namespace LanternMarch.Tests;

/// <summary>A new player's record, and a little of every table that it is played by.</summary>
public abstract class RecordTest : TableTest
{
    protected RecordTest()
    {
        At("2026-03-04 12:00"); // a Wednesday
        // The lists for presents go by step: at step 1 the wait is 3600 seconds and the factor 3.
        // The hourly starts are hours of the player's local day.
        Fill<Rules>(new Rules.DataSet
        {
            data = new()
            {
                giftDailyLoginStep = 7,
                giftHourlyLoginStart = [12, 18],
                giftPresentTime = [60, 3600],
                giftPresentAdMul = [2, 3],
            },
        });
        // The type's name serves as the product's id, so RandomOperations can draw products from
        // the enum.
        Fill<Shop>(new Shop.DataSet
        {
            data = Enum.GetValues<ShopRecType>().ToDictionary(
                type => $"{type}", type => new Shop.Data { id = $"{type}", resetType = type, resetVal = 3600 }),
        });
        Fill<Tables.Tickets>(new Tables.Tickets.DataSet
        {
            data =
            {
                ["pvp"] = new() { kind = "pvp", incCycle = 30, incMax = 5 },
                ["dun"] = new() { kind = "dun", incAmount = 3, resetTime = 15, buyCountLimit = 5, buyPriceA = 10, buyPriceInc = 5, buyPriceMax = 99 },
            },
        });
        Fill<Weapon>(new Weapon.DataSet { data = MakeWeapons().ToDictionary(row => row.weaponID) });
        Fill<Altar>(new Altar.DataSet { data = { ["a"] = new(), ["b"] = new() } });
        Fill<ItemBox>(new ItemBox.DataSet { data = { ["a"] = [], ["b"] = [] } });
        // Row lv begins with lv, so leaving level 1 costs one copy of the weapon and leaving level
        // 2 costs two. SectionTests counts on that.
        Fill<WeaponUpgrade>(new WeaponUpgrade.DataSet
        {
            data = Enumerable.Range(1, 30).ToDictionary(lv => lv, lv => new[] { lv, lv, 0, 0, 0, 0 }),
        });
        Fill<EssenceCost>(new EssenceCost.DataSet { data = [new(), new(), new()] });
        // Two rates each for grade and count, so rewards have grade 1 or 2, as the weapons below
        // do, and come once or twice.
        Fill<Dun>(new Dun.DataSet { data = [new() { lv = 1, gradeRates = [3, 1], countRates = [2, 1] }] });
        Record = MakeRecord();
    }

    protected UserDataCore Record { get; }

    protected static UserDataCore MakeRecord()
    {
        var record = new UserDataCore();
        record.InitDatas();
        record.SetStartData();
        return record;
    }

    /// <summary>A copy that went through JSON, like a record that the game gets from the backend.</summary>
    protected static UserDataCore Send(UserDataCore record)
    {
        // Goes through real text, so whatever the export leaves out is missing from the copy.
        var text = JsonSerializer.Serialize(record.Export());
        var received = new UserDataCore();
        received.InitDatas();
        received.Import(JsonSerializer.Deserialize<Dictionary<string, JsonElement>>(text)!);
        return received;
    }

    protected static string ToText(UserDataCore record) => JsonSerializer.Serialize(record.Export());

    /// <summary>Sets the world's calendar to a time in UTC.</summary>
    protected long At(string time)
    {
        // The parsed time has no zone; SpecifyKind marks it as UTC without shifting it.
        World.Clock.UtcNow = DateTime.SpecifyKind(DateTime.Parse(time, CultureInfo.InvariantCulture), DateTimeKind.Utc);
        return TimeSvr.NowJs;
    }

    /// <summary>
    /// Four weapons for each of the 12 fighters, 48 in all.
    /// </summary>
    static IEnumerable<Weapon.Data> MakeWeapons() =>
        from hunter in Hunters.CollectAllHunters(combatOnly: true)
        from grade in new[] { 1, 2 }
        from place in new[] { 0, 1 }
        let id = Weapons.ComposeWeaponId(hunter, grade, place)
        select new Weapon.Data { weaponID = id, hunter = hunter, grade = grade, gradeIndex = place };
}
