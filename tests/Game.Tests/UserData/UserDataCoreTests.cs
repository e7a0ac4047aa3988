/*
 * Checks the player's whole record: the values it begins with, its way through Export and Import,
 * copies of it and its connection to the game. Send passes a record on and returns what arrives,
 * and ToText gives the sections as JSON text. Equal text also means an equal order of entries,
 * which IsEqual leaves aside.
 */
using System.Globalization;
using System.Text.Json;
using System.Text.RegularExpressions;
using LanternMarch.UserData;

namespace LanternMarch.Tests;

public class UserDataCoreTests : RecordTest
{
    [Fact]
    public void A_new_player_begins_with_five_hunters_and_their_kit()
    {
        const string nothing = """{"v":0,"u":0}""";
        // With three dollar signs single braces stay plain JSON, and three in a row fill in a
        // value. The raw string takes its line ends from the source, which must be plain line
        // feeds for the split below.
        var expected = $$$"""
            teamInfo {}
            hunters {"lvs":{"bringer":1,"darkKnight":1,"assassin":1,"exorcist":1,"voodooDoctor":1},"sams":{},"eqs":{"darkKnight":"DK0100","assassin":"AS0100","exorcist":"EX0100","voodooDoctor":"VD0100"}}
            skills {"bringer":{},"darkKnight":{"DK0100":1},"assassin":{"AS0100":1},"exorcist":{"EX0100":1},"voodooDoctor":{"VD0100":1}}
            quests {}
            playInfo {"samTime":1772625600000,"totalSamCount":0,"totalEssence":{{{nothing}}},"pvpWinStack":0,"pvpRankPoint":1000}
            stageInfo {"stage":1,"rank":1,"maxStage":0,"theme":"dosan","maxStages":{},"soul":{{{nothing}}}}
            tickets {}
            asset {"jewel":0,"samReserve":0,"sam5x":0,"skullCoin":0}
            bigset {"essence":{{{nothing}}},"stone":{{{nothing}}},"stoneCw":{{{nothing}}},"teamCoin":{{{nothing}}},"hellCoin":{{{nothing}}}}
            altars {}
            hellBuff {}
            dungeon {"maxLv":0,"rewards":[]}
            shopInfo {"tsDay":0,"tsWeek":0,"rec":{}}
            tasset {"spd2x":0,"spd3x":0}
            gifts {}
            weapons {"DK0100":{"count":1},"AS0100":{"count":1},"EX0100":{"count":1},"VD0100":{"count":1}}
            boxes {}
            wPresets {}
            hPresets {"dosan":["bringer","darkKnight"],"pvp":["darkKnight","assassin","exorcist","voodooDoctor"],"dun":["darkKnight","assassin","exorcist","voodooDoctor"]}
            """;
        // Sections are compared one to a line and in order, so a new, moved or renamed one has to
        // be entered in this list.
        Assert.Equal(expected.Split('\n'), Record.Export().Select(section => $"{section.Key} {section.Value}"));
        Assert.Equal(ToText(Record), ToText(Send(Record)));
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void Any_operations_leave_a_record_that_goes_to_another_owner_and_lives_on_there(int seed)
    {
        var (kept, sent) = (MakeRecord(), MakeRecord());
        for (var step = 0; step < 400; step++)
        {
            // The draws of the seeds don't overlap (1000 to 1399, 2000 to 2399), and 400 steps of
            // an hour span more than 16 days, enough to cross the turns of days and weeks.
            var (draw, now) = (seed * 1000 + step, TimeSvr.NowJs + step * TimeTools.ONE_HOUR_MIL);
            var name = RandomOperations.Apply(kept, draw, now);
            RandomOperations.Apply(sent, draw, now);

            var before = ToText(sent);
            sent = Send(sent);
            Assert.True(before == ToText(sent), $"{name} in step {step} is changed by the way:\n{before}\n{ToText(sent)}");
            // kept never travels, so anything lost on the way shows as soon as an operation acts
            // differently on the two.
            Assert.True(IsEqual(kept, sent), $"{name} in step {step} does not do the same to both:\n{ToText(kept)}\n{ToText(sent)}");
        }
    }

    [Fact]
    public void Every_number_of_a_section_goes_along()
    {
        // None is what a new player begins with.
        var raised = Regex.Replace(ToText(Record), @"(?<=:)\d+", number => $"{long.Parse(number.Value, CultureInfo.InvariantCulture) + 1}");
        var received = MakeRecord();
        received.Import(JsonSerializer.Deserialize<Dictionary<string, JsonElement>>(raised)!);
        // The pattern raises digits that follow a colon, so "DK0100":1 becomes "DK0100":2 and the
        // key stays as it is. A number that Import or Export left out would not come back raised.
        Assert.Equal(raised, ToText(received));
    }

    // A container may fill the place of a removed entry, so the order of entries can differ.
    static bool IsEqual(UserDataCore a, UserDataCore b) =>
        JsonElement.DeepEquals(JsonSerializer.SerializeToElement(a.Export()), JsonSerializer.SerializeToElement(b.Export()));

    [Fact]
    public void A_reply_replaces_the_sections_it_holds_or_none()
    {
        Import("""{"asset":{"jewel":5},"shopInfo":{}}""");
        // A section is replaced as a whole, so asset loses its other keys, while weapons, which
        // the reply doesn't name, keeps its four entries.
        Assert.Equal(["jewel"], Record.asset.Keys);
        Assert.Equal((5, 4), (Record.asset.jewel, Record.weapons.Count));

        Assert.Contains("expedition", Assert.Throws<JsonException>(() => Import("""{"boxes":{"a":1},"expedition":{},"asset":{}}""")).Message);
        Assert.Contains("hunters", Assert.Throws<JsonException>(() => Import("""{"hunters":null}""")).Message);
        Assert.Throws<JsonException>(() => Import("""{"hunters":{"lvs":{"witch":"x"}}}"""));
        // In the first failed reply boxes stood before the unknown section and is still empty, so
        // a reply must be checked to its end before any section is replaced.
        Assert.Equal((0, 5, 5), (Record.boxes.Count, Record.asset.jewel, Record.hunters.OwnHunters.Count));

        void Import(string db) => Record.Import(JsonSerializer.Deserialize<Dictionary<string, JsonElement>>(db)!);
    }

    [Fact]
    public void A_copy_lives_apart_from_its_record()
    {
        Record.tickets[TicketKind.pvp].AddTicket(3, TimeSvr.NowJs);
        var copy = new UserDataCore();
        copy.Copy(Record);
        Assert.Equal(ToText(Record), ToText(copy));

        copy.tickets[TicketKind.pvp].UseTicket(TimeSvr.NowJs);
        copy.skills.AddSkillLv("DK0100", 1);
        Assert.Equal((3, 1), (Record.tickets[TicketKind.pvp].ac, Record.skills.GetSkillLv("DK0100")));

        // Null sets a section back to what a new player has, here from level 2 to 1, whereas a
        // JSON null in a reply is refused.
        copy["skills"].Import(null);
        Assert.Equal(1, copy.skills.GetSkillLv("DK0100"));
    }

    [Fact]
    public void The_game_finds_the_record_that_was_connected()
    {
        // This needs a start at which no record is connected yet.
        Assert.Throws<InvalidOperationException>(() => UserDataMan.data);
        UserDataMan.ConnectData(Record);
        Assert.True(UserDataMan.CheckWeaponEquip("DK0100"));
        Record.hunters.SetWeaponEquip("darkKnight", "DK0101");
        Assert.False(UserDataMan.CheckWeaponEquip("DK0100"));
        // A new player doesn't own DK0101, and it doesn't pass as equipped, although it has taken
        // the place of DK0100.
        Assert.False(UserDataMan.CheckWeaponEquip("DK0101"));
    }
}
