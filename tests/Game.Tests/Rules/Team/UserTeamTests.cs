using LanternMarch.Tables;
using LanternMarch.UserData;

namespace LanternMarch.Tests;

public class UserTeamTests : TeamTest
{
    readonly Logic_UserTeam logic;
    readonly StandIn knight, assassin;

    public UserTeamTests()
    {
        logic = Logic_UserTeam.In;
        logic.Init();
        logic.userTeam.inBattles["bringer"] = new StandIn(Record, "bringer");
        logic.userTeam.inBattles["darkKnight"] = knight = new(Record, "darkKnight");
        // The assassin is on the stage but does not fight, so he shows which calls pass over such
        // a hunter and which reach him.
        logic.userTeam.inBattles["assassin"] = assassin = new(Record, "assassin") { Fights = false };
    }

    /// <summary>
    /// A stat that nothing adds to reads as 0, as TEAM_HP does in the first test.
    /// </summary>
    double this[STAT stat] => logic.userTeam.teamStat[stat];

    [Fact]
    public void An_equipped_weapon_counts_at_once_for_the_team_and_for_its_hunter()
    {
        // DK0100 gives TEAM_ATK twice, 10 for being owned and 10 for being equipped.
        Assert.Equal((20, 0, 10 + 3), (this[STAT.TEAM_ATK], this[STAT.TEAM_HP], knight.Attack));

        Record.weapons.AddWeapon("DK0101", 1);
        Record.hunters.SetWeaponEquip("darkKnight", "DK0101");
        // The new weapon has to be announced before it is equipped, because a WeaponHandler
        // refuses to equip a weapon that it does not hold.
        logic.ChangedWeaponData("DK0101");
        logic.ChangedEquip("darkKnight", "DK0101");

        // Both weapons are owned. The second gives its hunter 10 for being owned, and his skill 3.
        Assert.Equal((20, 10, 10 + 3), (this[STAT.TEAM_ATK], this[STAT.TEAM_HP], knight.Attack));
        Assert.Equal(("darkKnight DK0101", null), (knight.Shown, assassin.Shown));
        Assert.Empty(TakeLog());
    }

    [Fact]
    public void An_equipped_weapon_that_rises_counts_twice()
    {
        Record.weapons.AddWeapon("DK0100", 1);
        Record.weapons.WeaponUpgrade("DK0100");
        logic.ChangedWeaponData("DK0100");
        // Level 2 is worth 12. The team gets it for owned and for equipped, the hunter once,
        // beside the 3 of his skill.
        Assert.Equal((12 + 12, 12 + 3), (this[STAT.TEAM_ATK], knight.Attack));
    }

    [Fact]
    public void A_preset_changes_the_weapons_of_all_hunters_at_once()
    {
        // New weapons reach the team's sums, but not yet the hunters on the stage.
        Record.weapons.AddWeapon("DK0101", 1);
        Record.weapons.AddWeapon("AS0200", 1);
        logic.RefreshTeamDataSet(TeamDataType.weapon);

        Record.hunters.SetEquipPreset(["DK0101", "AS0200", "EX0100"]);
        logic.ChangedEquipAll();

        // TEAM_HP is 10 from the equipped DK0101 and 110 from owning AS0200, whose equipped option
        // gives the TEAM_DEF.
        Assert.Equal((20, 10 + 110, 110), (this[STAT.TEAM_ATK], this[STAT.TEAM_HP], this[STAT.TEAM_DEF]));
        // The assassin gets his new weapon although he does not fight.
        Assert.Equal((13, "darkKnight DK0101", "assassin AS0200"), (knight.Attack, knight.Shown, assassin.Shown));
        Assert.Equal("DK0101", knight.weaponHandler.equipWeapon);
        Assert.Empty(TakeLog());
    }

    [Fact]
    public void Levels_skills_emblems_and_purchases_are_taken_over()
    {
        Record.hunters.AddSoulLv("darkKnight", 4);
        logic.ChangedActorData("darkKnight");
        Assert.Equal(5, knight.baseHandler.actorData.lv);

        Record.skills.AddSkillLv("DK0100", 2);
        logic.ChangedSkillData("DK0100");
        logic.CalculateStat();
        // The skill at level 3 is worth 3 + 0.5 * 2 = 4, for the hunter as well as for the team.
        Assert.Equal((3, 10 + 4, 14), (knight.skillHandler.GetSkillLv("DK0100"), knight.Attack, this[STAT.ATK]));

        logic.ChangedEmblem(["001"]);
        Assert.Equal(20 + 1.5, this[STAT.TEAM_ATK]);
        Record.hellBuff.AddLv("charm", 1);
        logic.ChangedHellBuff();
        Assert.Equal(20 + 1.5 + 4, this[STAT.TEAM_ATK]);
    }

    [Fact]
    public void The_team_is_built_once_for_each_login()
    {
        var first = logic.userTeam;
        logic.Init();
        // A second Init with the same record keeps the team, and with it the hunters in battle.
        // Only a newly connected record leads to a new team.
        Assert.Same(first, logic.userTeam);

        UserDataMan.ConnectData(MakeRecord());
        logic.Init();
        Assert.NotSame(first, logic.userTeam);
    }

    [Fact]
    public void Only_a_hunter_who_fights_is_drawn()
    {
        // The two are the bringer and the knight. The bringer counts as alive here but is never
        // drawn for battle, so without the knight the draw gives null.
        Assert.Equal(2, logic.GetAliveActorsInStage().Count);
        Assert.All(Enumerable.Range(0, 20), _ => Assert.Same(knight, logic.GetRandomActorInBattle()));
        logic.userTeam.inBattles.Remove("darkKnight");
        Assert.Null(logic.GetRandomActorInBattle());
    }

    [Fact]
    public void The_bringers_souls_and_the_price_of_levels_follow_the_teams_bonuses()
    {
        Fill<BringerSoul>(new BringerSoul.DataSet { data = { [1] = new() { level = 1, output = 200, delay = 20 } } });
        Fill<SoulLvUpCost>(new SoulLvUpCost.DataSet { data = { [7] = new() { level = 7, Cost = 1000 } } });
        Fill<BringerLvUpCost>(new BringerLvUpCost.DataSet { data = { [7] = new() { level = 7, Cost = 500 } } });
        // 200 souls every 20 seconds are 10 per second.
        Assert.Equal((200, 20, 10), (logic.GetBringerOutputAmount(), logic.GetBringDelay(), (double)logic.GetOuputAmountPerSecond()));
        // Only the bringer has a price table of his own. The id witch, which is not in this team,
        // is priced as a hunter.
        Assert.Equal((1000, 500), (logic.GetHunterSoulLvUpCost("witch", 7), logic.GetHunterSoulLvUpCost("bringer", 7)));

        var team = logic.userTeam.teamStat;
        team[STAT.B_MORE_SOUL] = 50;
        team[STAT.H_LV_COST_DOWN] = 25;
        team[STAT.B_LV_COST_DOWN] = 100;
        // Only whole seconds count, so 2.9 takes off 2.
        team[STAT.B_GET_TIME_DOWN] = 2.9;
        Record.playInfo.totalSamCount = 4;
        Assert.Equal((300, 20 - 2 - 4), (logic.GetBringerOutputAmount(), logic.GetBringDelay()));
        // A bonus divides the price instead of being subtracted from it: 1000 / 1.25 = 800 and 500
        // / 2 = 250. So even 100 percent does not make levels free.
        Assert.Equal((800, 250), (logic.GetHunterSoulLvUpCost("witch", 7), logic.GetHunterSoulLvUpCost("bringer", 7)));

        Record.playInfo.totalSamCount = 99; // 10 count
        Assert.Equal(20 - 2 - 10, logic.GetBringDelay());
        // Far beyond the range of an int. The delay must still stop at 1 and not wrap around.
        team[STAT.B_GET_TIME_DOWN] = 1e12;
        Assert.Equal(1, logic.GetBringDelay());
    }

    [Fact]
    public void Teams_have_a_name_an_emblem_and_a_gauge_with_a_limit()
    {
        Fill<Lang>(new Lang.DataSet { data = { [TeamInfo.Nameless] = ["Nameless", ""] } });
        var team = new TeamPvp();
        Assert.Equal(("Nameless", "000"), (team.teamName, team.emblem));
        team.SetTeamInfo("007", 3, "Wolves");
        Assert.Equal(("Wolves", "007", 3), (team.teamName, team.emblem, team.teamRank));

        // Each kind of team takes its limit from its own value in the Rules table. Adding stops at
        // the limit, while using takes off the full amount, even below zero.
        foreach (var (gauge, limit) in new (IActiveSkill, float)[] { (team, 50), (new TeamDun(logic.userTeam.teamData), 100) })
        {
            gauge.AddGage(limit + 10);
            Assert.Equal(limit, gauge.GetGage());
            gauge.UseGage(limit + 5);
            Assert.Equal(-5, gauge.GetGage());
        }
    }
}
