/*
 * Puts one kind of damage at a time into one place of a full record's export and imports that
 * section over an intact record. The import may throw a JsonException, but only if the record
 * still exports the same text; otherwise GoOn runs the game's questions and changes on it, and
 * whatever they throw is a fault. MakeFullRecord puts values into the sections so that there is
 * something to damage, Paths names the places in a section's JSON, and Damage makes the altered
 * copies. Faults are gathered instead of ending the test, so one run shows how many there are.
 */
using System.Text.Json;
using System.Text.Json.Nodes;
using LanternMarch.Gift;
using LanternMarch.Tables;
using LanternMarch.UserData;

namespace LanternMarch.Tests;

public class DamagedRecordTests : TestWorld
{
    /// <summary>
    /// A marker and not JSON, so Damage has to compare with it before it parses anything.
    /// </summary>
    const string Renamed = "renamed";

    /// <summary>
    /// Wrong kinds and numbers out of range: 9000000000000000000 fits a long but no int, and 9e99
    /// fits only a floating-point number. Each place in the JSON is tried with all 13 entries.
    /// </summary>
    static readonly string[] damages =
    [
        "null", "\"x\"", "-1", "99", "-2147483648", "9000000000000000000", "-9000000000000000000", "9e99",
        "{}", "[]", "[null]", "{\"x\":null}", Renamed,
    ];

    /// <summary>Damages each value of a full record in every way that JSON can say, one at a time.</summary>
    [Fact]
    public void Damage_is_refused_and_changes_nothing_or_the_game_goes_on_with_it()
    {
        GameStart.Run();
        var whole = MakeFullRecord().Export();
        var faults = new List<string>();
        foreach (var (section, json) in whole)
            foreach (var (place, damaged) in Damage(json))
            {
                // A new record for each case, so that what one damage left behind can't hide or
                // cause a fault in the next.
                var record = Read(whole);
                // The filter of the first catch is part of the rule: a JsonException after a
                // partial change fails it, falls through to the second catch and is listed as a
                // fault.
                try
                {
                    record.Import(new Dictionary<string, JsonElement> { [section] = damaged });
                    GoOn(record);
                }
                catch (JsonException) when (ToText(record) == JsonSerializer.Serialize(whole)) { }
                catch (Exception e) { faults.Add($"{section} {place}: {e}"); }
            }
        TakeErrors();
        Assert.True(faults.Count == 0, $"{faults.Count} faults, the first ones:\n{string.Join('\n', faults.Take(5))}");
    }

    static UserDataCore MakeFullRecord()
    {
        var record = new UserDataCore();
        record.InitDatas();
        record.SetStartData();
        var now = TimeSvr.NowJs;
        (record.teamInfo.title, record.teamInfo.emblem) = ("등불", "001");
        record.hunters.AddSamsaraLv("darkKnight", 1);
        record.quests.SetData(Quest.GetGuideQuest(1)!.id, 1, 1);
        record.stageInfo.CheckMaxStageOver("dosan", 120);
        record.tickets[TicketKind.dun].BuyTicket(1, now);
        record.altars.AddSacrifice(Altar.GetRandomSacrifice()!, 3);
        record.hellBuff.AddLv(HellBuff.HideLv, 1);
        record.dungeon.RollingRewards(record.hunters.MakeOwnHunterList(combatOnly: true));
        // One product for each resetType is enough to have every way of resetting among the stored
        // purchases.
        foreach (var product in Shop.Db.data.Values.DistinctBy(row => row.resetType)) record.shopInfo.RecordBought(product.id, now);
        record.shopInfo.RecordTotalPay(PayKind.cash, 5);
        ClaimGifts(record.gifts, now);
        record.weapons.WeaponUpgrade("DK0100", 1, 1);
        record.weapons.WeaponTranscend("DK0100");
        record.boxes.AddVal(ItemBox.Db.data.Keys.First(), 1);
        record.wPresets.SetPreset(WPresets.Kind.dun, "밤", record.hunters.GetEquipList());
        return record;
    }

    /// <summary>What screens and rules ask of a record, and do to it.</summary>
    static void GoOn(UserDataCore record)
    {
        // Results are thrown away here and below, as only an exception counts.
        var now = TimeSvr.NowJs;
        _ = (Emblem.GetIcon(record.teamInfo.curEmblem), Emblem.GetLargeIcon(record.teamInfo.curEmblem));
        _ = new TeamStage(TeamData.FromRecord(record, [])).teamStat;
        record.tickets[TicketKind.dun].BuyTicket(1, now);
        ClaimGifts(record.gifts, now);
        record.quests.GetCurGuideQuestData();
        foreach (var quest in record.quests.Keys) record.quests.GetCompleteStep(quest);
        foreach (var product in Shop.Db.data.Keys)
        {
            record.shopInfo.RecordBought(product, now);
            record.shopInfo.GetRemainedTime(product, now);
        }
        record.stageInfo.GetSamsaraPossibleStage();
        record.stageInfo.MoveStage(record.stageInfo.GetMaxStageAllTheme() + 1);
        foreach (var hunter in record.hunters.MakeOwnHunterList(combatOnly: true))
        {
            record.hunters.AddSamsaraLv(hunter, 1);
            record.skills.GetActorSkillDatas(hunter);
            record.weapons.ExportWeaponsOf(hunter);
            foreach (var preset in record.wPresets.Values) preset.FindWeaponOf(hunter);
        }
        record.hunters.IsMatchWeaponPresetWithEquips(record.hunters.GetEquipList());
        foreach (var reward in record.dungeon.rewards) record.weapons.AddWeapon(reward.weapon, reward.count);
        record.playInfo.GetTimeSinceLastSamsara();
        // What the damaged record has become must also survive an export and an import into a new
        // record.
        Read(record.Export());
    }

    static void ClaimGifts(Gifts gifts, long now)
    {
        DailyLogin.Claim(gifts, now);
        HourlyLogin.Claim(gifts, now);
        Present.Claim(gifts, now);
        FirstEvent.Claim(gifts, now, "firstSam");
        FirstEvent.GetCurrent(gifts, "firstSam");
    }

    static IEnumerable<(string place, JsonElement damaged)> Damage(JsonElement whole) =>
        from path in Paths(JsonSerializer.SerializeToNode(whole), "")
        from damage in damages
        select ($"{path} = {damage}", Damage(whole, path, damage));

    /// <summary>
    /// The last step of the path is replaced in its parent. For "/a/0" the steps are "", "a" and
    /// "0": the walk goes from root to the whole and on to a, and item 0 is changed. For the path
    /// "" the parent is root itself. A key with a slash in it would be taken for two steps.
    /// </summary>
    static JsonElement Damage(JsonElement whole, string path, string damage)
    {
        // Under a key of its own, the whole can be damaged like its parts.
        var root = new JsonObject { [""] = JsonSerializer.SerializeToNode(whole) };
        var steps = path.Split('/');
        var parent = steps[..^1].Aggregate((JsonNode)root, (at, step) => at is JsonArray ? at[int.Parse(step)]! : at[step]!);
        // Items of an array have no key to rename, so they become null instead. In an object the
        // value is cloned before it goes under x, because a JsonNode can't have two parents.
        if (parent is JsonArray items)
            items[int.Parse(steps[^1])] = damage == Renamed ? null : JsonNode.Parse(damage);
        else if (damage == Renamed)
            (parent["x"], _) = (parent[steps[^1]]!.DeepClone(), parent.AsObject().Remove(steps[^1]));
        else
            parent[steps[^1]] = JsonNode.Parse(damage);
        // If the whole itself was renamed, root has nothing left under the empty key, and the
        // section becomes JSON null.
        return JsonSerializer.SerializeToElement(root[""]);
    }

    /// <summary>
    /// Containers are listed before their contents and count as places too: {"a":[5]} gives "",
    /// "/a" and "/a/0".
    /// </summary>
    static IEnumerable<string> Paths(JsonNode? node, string path) => node switch
    {
        JsonObject o => o.SelectMany(entry => Paths(entry.Value, $"{path}/{entry.Key}")).Prepend(path),
        JsonArray a => a.SelectMany((item, i) => Paths(item, $"{path}/{i}")).Prepend(path),
        _ => [path],
    };

    static UserDataCore Read(Dictionary<string, JsonElement> sections)
    {
        var record = new UserDataCore();
        record.InitDatas();
        record.Import(sections);
        return record;
    }

    static string ToText(UserDataCore record) => JsonSerializer.Serialize(record.Export());
}
