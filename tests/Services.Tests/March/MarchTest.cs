using LanternMarch.Battle;
using LanternMarch.DirizuroCommon;
using LanternMarch.UserData;

namespace LanternMarch.Services.Tests;

/// <summary>A player on the march, whose fights the test ends.</summary>
public abstract class MarchTest : ClientTest
{
    int begun;

    protected MarchTest()
    {
        Broadcaster.EnableListener(Constant.EVENT.STAGE_START, () => begun++);
        BattlePools.Open();
        StageMan.In.GameInit();
    }

    protected static StageInfo Run => Record.stageInfo;
    protected static StageMan Field => StageMan.In;

    protected static void Begin(int stage = 1)
    {
        Run.MoveStage(stage);
        IField.In!.Begin(GAME_MODE.Normal);
    }

    /// <summary>Fells all of one side who can be felled.</summary>
    protected static void Fell(ACTOR_TAG side, LOCATION but = LOCATION.NONE)
    {
        foreach (var actor in Field.actors.ToArray())
            if (actor.battle.actorTag == side && actor.battle.location != but)
                actor.battle.TakeDamage(new BigNum(1, "zz"), attacker: null, DAMAGE_TYPE.None, isDodgePossible: false);
    }

    /// <summary>Plays until the next stage has begun, and tells which.</summary>
    protected int NextStage()
    {
        var before = begun;
        PlayUntil(() => begun > before);
        return Run.stage;
    }
}
