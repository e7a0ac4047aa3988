using LanternMarch.Battle;
using LanternMarch.Tables;
using LanternMarch.UserData;
using Actor = LanternMarch.Battle.Actor;
using Hunters = LanternMarch.UserData.Hunters;

namespace LanternMarch.Tests.Battle;

/// <summary>A field, and a player who owns all hunters and their active skills.</summary>
public abstract class ArenaTest : TestWorld
{
    protected ArenaTest()
    {
        GameStart.Run();
        var record = new UserDataCore();
        record.SetStartData();
        foreach (var hunter in Hunters.CollectAllHunters(combatOnly: true))
        {
            record.hunters.AddHunterProcess(hunter, record.skills, record.weapons);
            foreach (var skill in Skill.GetSkills(hunter))
                if (Skill.Get(skill)!.type == SKILL_TYPE.Active) record.skills.GetSkillsOf(hunter).Set(skill, 1);
        }
        UserDataMan.ConnectData(record);
        GTimer.speed = 1;
    }

    /// <summary>Places a hunter who acts only at the test's word: the stage has ended, so nobody begins anything by himself.</summary>
    protected static Actor Place(string hunter)
    {
        var arena = Arena.Open(hunter);
        StageMan.In.StartCurMode();
        arena.SetState(STAGE_STATE.END);
        return StageMan.In.actors[0];
    }

    /// <summary>Places a foe at that distance before the hunter, with so much health that he survives every blow.</summary>
    protected static Actor Meet(Actor hunter, string foe, float distance, ACTOR_SIZE size = ACTOR_SIZE.s) =>
        Harden(Arena.Meet(foe, hunter.Object.Position.X + distance, size: size));

    protected static Actor Harden(Actor actor)
    {
        actor.battle.stat.stat[STAT.HP] = Health;
        return actor;
    }

    protected const double Health = 1e9;

    protected static double WoundsOf(Actor actor) => Health - actor.battle.stat.stat[STAT.HP].ToDouble();

    protected static void Begin(Actor actor, string action)
    {
        var row = ActorAction.Get(action)!;
        actor.ai.step.ClearStep();
        actor.ai.step.AddStepInfo(new(action));
        actor.ai.fsm.Transition(row.fsmState, trackIndex: row.animIndex, forceRestart: true);
    }
}
