/*
 * Tests the figures that the stat panels show, against sums written out by hand. The constructor
 * fills small tables and builds the team from the record. Each test then names a panel's stats
 * with List, creates the panel and reads it through Calculate. That works the panel out anew each
 * time, so changes made to Record or team.teamStat in between show up in the next figure.
 */
using LanternMarch.NStat;
using LanternMarch.Tables;

namespace LanternMarch.Tests;

public class StatPanelTests : TeamTest
{
    readonly TeamStage team;

    public StatPanelTests()
    {
        Fill<Actor>(new Actor.DataSet
        {
            data = { ["darkKnight"] = new() { actorID = "darkKnight", atk = 10, def = 20, hp = 30, atk_rng = 5 } },
        });
        Fill<Themes>(new Themes.DataSet { data = { ["dosan"] = new() { id = "dosan", essenceRatio = 1 } } });
        team = new(TeamData.FromRecord(Record, ownEmblems: []));
    }

    [Fact]
    public void A_hunters_strength_grows_with_bonuses_and_levels()
    {
        List(UISTAT.PortraitStat, STAT.ATK, STAT.MAXHP);
        List(UISTAT.NextSamStat, STAT.ATK);
        var now = new Stat_UI_Portrait(Record, team);
        var next = new Stat_UI_NextSamsara(Record, team);

        // The weapon and the skill give 10 and 3, and the team 17 and 2 levels.
        team.teamStat[STAT.TEAM_ATK] = 17;
        // Only whole levels count, so 2.9 gives two, each worth a factor of 1.1: 10 * 1.3 * 1.21
        // is about 15.73.
        team.teamStat[STAT.TEAM_LV_UP] = 2.9;
        Assert.Equal(10 * (1 + 0.30 * Percent) * 1.1 * 1.1, Calculate(now, STAT.ATK), 1e-9);
        Assert.Equal(30 * 1.1 * 1.1, Calculate(now, STAT.MAXHP), 1e-9);
        // One more rebirth doubles the strength.
        Assert.Equal(2 * Calculate(now, STAT.ATK), Calculate(next, STAT.ATK), 1e-9);

        Record.hunters.AddSoulLv("darkKnight", 1);
        Record.hunters.AddSamsaraLv("darkKnight", 1);
        // The soul level adds a third factor of 1.1 and the rebirth doubles: 30 * 1.331 * 2 =
        // 79.86.
        Assert.Equal(30 * 1.1 * 1.1 * 1.1 * 2, Calculate(now, STAT.MAXHP), 1e-9);
    }

    [Fact]
    public void A_panel_counts_owned_weapons_though_none_is_equipped()
    {
        List(UISTAT.HunterStatAdd, STAT.ATK);
        List(UISTAT.TeamStatMine, STAT.TEAM_ATK);
        Record.weapons.AddWeapon("DK0101", 1);
        var (own, forTeam) = (new Stat_UI_HunterAdd(Record), new Stat_UI_TeamMine(Record));
        Assert.Equal((10 + 10 + 3, 10 + 10 + 10), (Calculate(own, STAT.ATK), Calculate(forTeam, STAT.TEAM_ATK)));
        Record.hunters.eqs.Clear();
        // Emptying eqs takes one ten from each figure, 23 to 13 and 30 to 20. The other ten stays
        // without anything equipped.
        Assert.Equal((10 + 3, 10 + 10), (Calculate(own, STAT.ATK), Calculate(forTeam, STAT.TEAM_ATK)));
    }

    [Fact]
    public void What_a_panel_cannot_show_is_reported()
    {
        List(UISTAT.HunterBaseStat, STAT.DEF, STAT.ATK_RNG);
        var natural = new Stat_UI_HunterBase();
        // ATK_RNG stays at 0 although the actor has 5. It is read straight from stats because
        // another Calculate would log the warning again.
        Assert.Equal((20, 0), (Calculate(natural, STAT.DEF), natural.stats[STAT.ATK_RNG]));
        Assert.Equal(["Warning: 목록에 변동이 생겼나봅니다 stat - ATK_RNG uistatid HunterBaseStat1"], TakeLog());
    }

    [Fact]
    public void The_play_record_tells_what_an_absence_and_a_rebirth_bring()
    {
        List(UISTAT.PlayInfo, STAT.CUR_THEME_MAX_STAGE, STAT.TOTAL_SAMSARA_COUNT, STAT.OFFLINE_LIMIT_STAGE, STAT.OFFLINE_STAGE_PER_MIN,
            STAT.OFFLINE_LIMIT_ESSENCE);
        Record.playInfo.totalSamCount = 5;
        Record.stageInfo.MoveStage(120); // no record before the rebirth
        var played = new Stat_UI_PlayInfo(Record, team);
        // Standing on stage 120 is not enough: these figures rest on the theme's noted maximum.
        Assert.Equal((0, 0), (Calculate(played, STAT.CUR_THEME_MAX_STAGE), Calculate(played, STAT.OFFLINE_LIMIT_ESSENCE)));

        Record.stageInfo.UpdateMaxStage("dosan", 101);
        team.teamStat[STAT.OFFLINE_SPEED] = 50;
        team.teamStat[STAT.MORE_ESSENCE] = 100;
        // The limit fits nine tenths of the maximum as a whole stage: 90.9 gives 91, and 1110.6
        // gives 1111 below.
        Assert.Equal((101, 5, 91), (Calculate(played, STAT.CUR_THEME_MAX_STAGE), Calculate(played, STAT.TOTAL_SAMSARA_COUNT),
            Calculate(played, STAT.OFFLINE_LIMIT_STAGE)));
        // A speed of 50 adds 0.5 to the 2 stages per minute, not half of them.
        Assert.Equal(2 + 0.5, Calculate(played, STAT.OFFLINE_STAGE_PER_MIN), 1e-6);
        // MORE_ESSENCE of 100 doubles the sum: 1.455 * 91 * 2 = 264.81.
        Assert.Equal((1 + 91 * 0.005) * 91 * 2, Calculate(played, STAT.OFFLINE_LIMIT_ESSENCE), 1e-4);

        // Write needs texts, so a row of empty ones is put in the language table first.
        Fill<Lang>(new Lang.DataSet { data = { [0] = ["", ""] } });
        Record.stageInfo.UpdateMaxStage("dosan", 1234);
        played.CalculateStat();
        Assert.Equal(["1234", "5", "1111"], played.Write().Take(3).Select(figure => figure.value));
    }

    [Fact]
    public void The_bringers_delay_is_shown_with_what_rebirths_take_off()
    {
        List(UISTAT.TeamBonus, STAT.B_GET_TIME_DOWN, STAT.TEAM_ATK);
        List(UISTAT.TeamStatBonus, STAT.TEAM_ATK);
        team.teamStat[STAT.B_GET_TIME_DOWN] = 3;
        Record.playInfo.totalSamCount = 5;
        var bonus = new Stat_UI_TeamBonus(Record, team);
        // The team's 3 and one for each of the 5 rebirths make 8.
        Assert.Equal((8, 20), (Calculate(bonus, STAT.B_GET_TIME_DOWN), Calculate(bonus, STAT.TEAM_ATK)));
        Assert.Equal(20, Calculate(new Stat_UI_TeamStatBonus(team), STAT.TEAM_ATK));
    }

    /// <summary>A hundredth in single precision, in hundredths.</summary>
    const double Percent = 0.01f * 100d;

    readonly UIStat.DataSet panels = new();

    /// <summary>
    /// Gives the panel one row for each stat, with the position in its id, such as HunterBaseStat1.
    /// The rows are kept in panels, so a second call for another panel leaves the first in place.
    /// </summary>
    void List(UISTAT panel, params STAT[] stats)
    {
        for (var i = 0; i < stats.Length; i++)
            panels.data[$"{panel}{i}"] = new() { id = $"{panel}{i}", typeID = panel, statID = stats[i] };
        Fill<UIStat>(panels);
    }

    static double Calculate(Stat_UI figures, STAT stat)
    {
        figures.CalculateStat("darkKnight");
        return figures.stats[stat];
    }
}
