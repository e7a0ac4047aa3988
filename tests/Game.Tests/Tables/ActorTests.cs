/*
 * Tests how the Actor and ActorSpine tables answer questions about a hunter. Both tests pass a few
 * rows to Fill and then call static lookups that take the hunter's id. The second also reads the
 * log, since its two failing lookups return null and report there.
 */
using LanternMarch.Tables;

namespace LanternMarch.Tests;

public class ActorTests : TableTest
{
    [Fact]
    public void A_hunter_brings_its_stats_and_its_place_in_the_row()
    {
        Fill<Actor>(new Actor.DataSet
        {
            data =
            {
                ["witch"] = new() { portraitPriority = 3, atk = 12, hp = 3400, acc_rat = 100, atk_rng = 6.5 },
                ["ronin"] = new() { portraitPriority = 7 },
                ["gumiho"] = new() { portraitPriority = 5 },
            },
        });

        // The higher portraitPriority comes first: 7, 5, 3.
        Assert.Equal(["ronin", "gumiho", "witch"], Actor.SortBattleJoinListWithPriority(["witch", "ronin", "gumiho"]));

        // HP starts at 1 and must keep it, since the row's hp of 3400 goes to MAXHP, while the 99
        // in ATK is overwritten by 12.
        var stats = new DicStat { [STAT.ATK] = 99, [STAT.HP] = 1 };
        Actor.SetBaseStat(stats, "witch");
        Assert.Equal(
            [12, 3400, 1, 100, 6.5],
            new[] { STAT.ATK, STAT.MAXHP, STAT.HP, STAT.ACCURACY, STAT.ATK_RNG }.Select(stat => stats[stat].ToDouble()));
    }

    [Fact]
    public void Every_state_but_None_has_its_own_animations()
    {
        Fill<ActorSpine>(new ActorSpine.DataSet
        {
            data =
            {
                ["ronin"] = new()
                {
                    idles = ["Idle"], moves = ["Move"], attacks = ["Attack"], dies = ["Die"], skills = ["Skill"],
                    userSkills = ["UserSkill"], userSkillReadys = ["UserSkillReady"], crowdControls = ["CrowdControl"], wins = ["Win"], loses = ["Lose"],
                    events = ["Event"], retreats = ["Retreat"],
                },
            },
        });

        // The expected animation is the state's own name, so a new FSM_STATE member needs a
        // matching list in the row above.
        foreach (var state in Enum.GetValues<FSM_STATE>().Where(state => state != FSM_STATE.None))
            Assert.Equal([state.ToString()], ActorSpine.GetAnimationNames("ronin", state)!);

        Assert.Null(ActorSpine.GetAnimationNames("ronin", FSM_STATE.None));
        Assert.Null(ActorSpine.GetAnimationNames("nobody", FSM_STATE.Idle));
        Assert.Equal(["Warning: UnKnwon State None", "Error: [Table] Key Not Found ActorID : nobody"], TakeLog());
    }
}
