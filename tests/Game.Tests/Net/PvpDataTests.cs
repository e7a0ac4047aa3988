/*
 * Tests the data a player shows to others in a duel, which GenPvpData builds from the record. The
 * test sets up a team in the pvp presets, takes a first look, changes one hunter and compares a
 * second look with the first.
 */
using LanternMarch.PVP;
using LanternMarch.Tables;
using LanternMarch.UserData;

namespace LanternMarch.Tests;

public class PvpDataTests : TestWorld
{
    [Fact]
    public void A_team_has_the_stats_of_its_equipped_weapons_in_a_duel()
    {
        GameStart.Run();
        var record = new UserDataCore();
        record.SetStartData();
        record.hPresets.SetPreset(HPresets.Kind.pvp, ["darkKnight", "assassin"]);
        record.wPresets.SetPreset(WPresets.Kind.pvp, "", ["DK0603"]);
        record.skills.AddSkillLv("DK0101", 3);
        var before = Look(record);
        // The preset names a weapon only for the knight, and the assassin still comes out with
        // AS0100.
        Assert.Equal(("darkKnight", "DK0603", "AS0100"), (before.hunters[0].id, before.hunters[0].equip, before.hunters[1].equip));
        Assert.All(before.hunters[0].skills.Keys, id => Assert.Equal(SKILL_TYPE.Active, Skill.Get(id)!.type));

        record.hunters.SetSamsaraLv("darkKnight", 2);
        // Two levels multiply the attack by (1 + ratio) twice, and only for the hunter who has
        // them.
        var growth = Math.Pow(1 + Rules.Db.data.samLvIncRatio, 2);
        Assert.Equal(before.hunters[0].stat.atk * growth, Look(record).hunters[0].stat.atk);
        Assert.Equal(before.hunters[1].stat.atk, Look(record).hunters[1].stat.atk);
    }

    static PvpData Look(UserDataCore record)
    {
        var data = new PvpData();
        data.GenPvpData(record);
        return data;
    }
}
