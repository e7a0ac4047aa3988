/*
 * Checks the sums of a whole team against ledgers worked out by hand from the small tables of
 * TeamTest. Each test changes Record first and then builds a TeamStage from TeamData.FromRecord,
 * so the sums show the record as it was at that moment. Check groups the ledger by stat and
 * compares it with the team's DicStat, so a missing bonus, a doubled one and an unexpected stat
 * all fail. The first test also feeds the same record to StatPvpTeam, which has to reach the same
 * sums from fewer sources.
 */
using LanternMarch.UserData;

namespace LanternMarch.Tests;

public class TeamSumTests : TeamTest
{
    [Fact]
    public void A_team_is_worth_the_sum_of_all_that_its_player_owns()
    {
        Record.weapons["DK0100"].lv = 3;
        // Level 3 and one cw make 13 levels, so every option of this weapon is worth 10 + 2 * 12 =
        // 34.
        Record.weapons["DK0100"].cw = 1; // counts as 10 levels
        Record.weapons.AddWeapon("DK0101", 1);
        Record.weapons.AddWeapon("AS0200", 1);
        // Some options count only while the weapon is equipped, so AS0200 has to be put on to give
        // its TEAM_DEF. DK0101 stays off, and the TEAM_HP it would give must not show up in the
        // sums.
        Record.hunters.SetWeaponEquip("assassin", "AS0200");
        Record.skills.AddSkillLv("DK0200", 5);
        Record.skills.AddSkillLv("BR0100", 4);
        Record.altars.AddSacrifice("steep", 1);
        // This altar adds up what each level gives: 1 + 1.5 + 2 + 2.5 = 7 at level 4.
        Record.altars.AltarLvUp("steep", 3); // level 4
        Record.altars.AddSacrifice("stairs", 1);
        Record.altars.AltarLvUp("stairs", 24); // level 25
        Record.hellBuff.AddLv("charm", 2);
        Record.teamInfo.curEmblem = "002"; // worn, which makes no difference

        (string Source, STAT Stat, double Worth)[] ledger =
        [
            ("DK0100, owned",    STAT.TEAM_ATK,        10 + 2 * (3 + 10 - 1)),
            ("DK0100, equipped", STAT.TEAM_ATK,        10 + 2 * (3 + 10 - 1)),
            ("DK0100, equipped", STAT.ATK,             10 + 2 * (3 + 10 - 1)),
            ("DK0101, owned",    STAT.TEAM_ATK,        10),
            ("DK0101, owned",    STAT.ATK,             10),
            ("AS0200, owned",    STAT.TEAM_HP,         110),
            ("AS0200, equipped", STAT.TEAM_DEF,        110),
            ("first skill",      STAT.ATK,             3),
            ("skill of grade 2", STAT.TEAM_ATK,        103 + 0.5 * (5 - 1)),
            ("bringer's skill",  STAT.MORE_ESSENCE,    7 + 1 * (4 - 1)),
            ("steep altar",      STAT.TEAM_ATK,        (2 * 1 + 0.5 * (4 - 1)) * 4 / 2),
            ("altar of stairs",  STAT.B_MORE_SOUL,     1 + 0.5 * 2), // 24 levels above the first are 2 full tens
            ("charm",            STAT.TEAM_ATK,        4 * 2),
            ("charm",            STAT.HIDE_LV,         1 * 2),
            ("emblem",           STAT.TEAM_ATK,        1.5),
            ("emblem",           STAT.FEVER_MAX_BONUS, 20),
        ];

        // Both owned emblems count, not just the worn one. With them TEAM_ATK comes to 34 + 34 +
        // 10 + 105 + 7 + 8 + 1.5 = 199.5.
        var team = new TeamStage(TeamData.FromRecord(Record, ownEmblems: ["001", "002"])).teamStat;
        Check(ledger, team.stats);

        var duel = new StatPvpTeam();
        duel.CalculateTeamStat(Record.weapons.ExportAllWeapons(), Record.weapons.ExportWeapons(Record.hunters.GetEquipList()),
            Record.skills.GetAllSkillDatas(), Record.altars.GetAltarDatas());
        // The duel's sums are given only weapons, skills and altars, so the entries of the charm
        // and the emblems have to be left out here.
        Check(ledger.Where(entry => entry.Source is not ("charm" or "emblem")), duel.stats);
    }

    [Fact]
    public void A_new_players_team_has_the_first_weapons_and_skills()
    {
        var team = new TeamStage(TeamData.FromRecord(Record, ownEmblems: []));
        Check([("DK0100, owned", STAT.TEAM_ATK, 10), ("equipped", STAT.TEAM_ATK, 10), ("equipped", STAT.ATK, 10), ("skill", STAT.ATK, 3)],
            team.teamStat.stats);
        Assert.Equal(["bringer", "darkKnight", "assassin", "exorcist", "voodooDoctor"],
            team.teamData.GetDatas(TeamDataType.actor).Select(actor => actor.id));
        Assert.Empty(TakeLog());

        Record.SetEmptyData();
        Check([], new TeamStage(TeamData.FromRecord(Record, ownEmblems: [])).teamStat.stats);
    }

    [Fact]
    public void Things_missing_in_the_tables_are_logged_and_left_out()
    {
        Record.SetEmptyData();
        Record.weapons.AddWeapon("DK0600", 1);
        Record.hellBuff.AddLv("gone", 1);
        Check([], new TeamStage(TeamData.FromRecord(Record, ownEmblems: ["999"])).teamStat.stats);
        // The last word of each line is the id that was not found. The order is checked too:
        // weapons, then hellBuff, then emblems.
        Assert.Equal(["DK0600", "gone", "999"], TakeLog().Select(line => line.Split(' ')[^1]));
    }

    /// <summary>
    /// Both sides are written as text in the order of the enum and rounded to four decimals, which
    /// hides the noise of floating point. A stat that is present with a sum of 0 would still fail.
    /// </summary>
    static void Check(IEnumerable<(string, STAT Stat, double Worth)> ledger, DicStat sums) => Assert.Equal(
        ledger.GroupBy(entry => entry.Stat, entry => entry.Worth).OrderBy(stat => stat.Key)
            .Select(stat => $"{stat.Key} {stat.Sum():0.####}"),
        Enum.GetValues<STAT>().Where(sums.ContainsKey).Select(stat => $"{stat} {sums[stat].ToDouble():0.####}"));
}
