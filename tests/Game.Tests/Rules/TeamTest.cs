/*
 * Gives the team tests a fresh record and tables so small that each sum can be worked out in the
 * head. The constructor fills the tables and connects the record last, so that code which looks up
 * the current player finds this one. FillWeapons and FillSkills derive hunter and grade from the
 * ids with the game's own methods, so a row cannot contradict its id. Derived tests change Record
 * and then build or refresh what they examine.
 */
using LanternMarch.Tables;
using LanternMarch.UserData;

namespace LanternMarch.Tests;

/// <summary>
/// A new player's record and small tables to sum it by. Everything grows alike: weapons are worth 10, and 2 more for each
/// level; skills 3 and 0.5, the bringer's 7 and 1; in grade 2 all start 100 higher.
/// </summary>
public abstract class TeamTest : RecordTest
{
    protected TeamTest()
    {
        Fill<Tables.Rules>(new Tables.Rules.DataSet
        {
            data = new()
            {
                cwLvEffect = 10, soulLvIncRatio = 0.1, samLvIncRatio = 1, samBringDelayDecMax = 10, offlineLimitStage = 90,
                dunActiveSkillGageMax = 100, pvpActiveSkillGageMax = 50,
            },
        });
        // The arrays are indexed by grade, with grade 1 first. A weapon of grade 2 at level 3 is
        // worth 110 + 2 * 2 = 114. Every stat has the same values, so a wrong sum points to a
        // wrong source and not to a wrong row.
        Fill<Stat>(new Stat.DataSet
        {
            data = Enum.GetValues<STAT>().ToDictionary(stat => stat, stat => new Stat.Data
            {
                statID = stat,
                weaponStartVals = [10, 110], weaponAddVals = [2, 2],
                skillStartVals = [3, 103], skillAddVals = [0.5f, 0.5f],
                skillBringerStartVals = [7, 107], skillBringerAddVals = [1, 1],
            }),
        });
        // The opt_own options count for every owned weapon, the other opt options only for an
        // equipped one. The last three rows have no options: they can be found but add nothing.
        FillWeapons(
            new() { weaponID = "DK0100", opt_own_01 = STAT.TEAM_ATK, opt_01 = STAT.TEAM_ATK, opt_02 = STAT.ATK },
            new() { weaponID = "DK0101", opt_own_01 = STAT.TEAM_ATK, opt_own_04 = STAT.ATK, opt_04 = STAT.TEAM_HP },
            new() { weaponID = "AS0200", opt_own_02 = STAT.TEAM_HP, opt_03 = STAT.TEAM_DEF },
            new() { weaponID = "AS0100" }, new() { weaponID = "EX0100" }, new() { weaponID = "VD0100" });
        // Skills with STAT.NONE have a row, so looking them up logs nothing, and they leave the
        // sums alone.
        FillSkills(("DK0100", STAT.ATK), ("DK0200", STAT.TEAM_ATK), ("BR0100", STAT.MORE_ESSENCE),
            ("AS0100", STAT.NONE), ("EX0100", STAT.NONE), ("VD0100", STAT.NONE));
        // Without addTerm the values of all levels are added up. With addTerm = 1 the value itself
        // grows by addVal for every full ten levels above the first: 1 + 0.5 * 2 = 2 at level 25.
        Fill<Altar>(new Altar.DataSet
        {
            data =
            {
                ["steep"] = new() { id = "steep", statID = STAT.TEAM_ATK, startVal = 1, addVal = 0.5f },
                ["stairs"] = new() { id = "stairs", statID = STAT.B_MORE_SOUL, startVal = 1, addVal = 0.5f, addTerm = 1 },
            },
        });
        Fill<PassivePack>(new PassivePack.DataSet
        {
            data =
            {
                ["charm"] = new()
                {
                    id = "charm",
                    effects = [new() { statKind = STAT.TEAM_ATK, addVal = 4 }, new(), new() { statKind = STAT.HIDE_LV, addVal = 1 }],
                },
            },
        });
        // Emblem 003 is worth so much that counting it without owning it would stand out in any
        // sum.
        Fill<Emblem>(new Emblem.DataSet
        {
            data =
            {
                ["001"] = new() { id = "001", statID = STAT.TEAM_ATK, statValue = 1.5 },
                ["002"] = new() { id = "002", statID = STAT.FEVER_MAX_BONUS, statValue = 20 },
                ["003"] = new() { id = "003", statID = STAT.TEAM_ATK, statValue = 500 },
            },
        });
        UserDataMan.ConnectData(Record);
    }

    void FillWeapons(params Weapon.Data[] rows)
    {
        // Has to run before the rows go into the table, as the ids alone do not tell the sums
        // which hunter and grade a row belongs to.
        foreach (var row in rows) (row.hunter, row.grade, row.gradeIndex) = Weapons.DecomposeWeaponId(row.weaponID);
        Fill<Weapon>(new Weapon.DataSet { data = rows.ToDictionary(row => row.weaponID) });
    }

    void FillSkills(params (string id, STAT stat)[] skills) => Fill<Skill>(new Skill.DataSet
    {
        data = skills.ToDictionary(skill => skill.id, skill => new Skill.Data
        {
            skillID = skill.id, statID = skill.stat, hunterID = Skills.ExtractHunter(skill.id), grade = Skills.ExtractGrade(skill.id),
        }),
    });
}
