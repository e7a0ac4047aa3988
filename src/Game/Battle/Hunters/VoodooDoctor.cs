/*
 * Summons skeletons in a routine, or opens a zone ahead. Summon fixes their number and strength,
 * then the routine places them one by one.
 */
using System.Numerics;

namespace LanternMarch.Battle;

public sealed class VoodooDoctor : Hunter
{
    const float SecondsBetween = 0.25f;

    Routine? summonSkelCo;

    protected override bool Do(string moment)
    {
        switch (moment)
        {
            case "act_skill_01_hit_01": Summon(); return true;
            case "act_skill_02_hit_01": OpenZone(Ahead(Action.targetValues[0], Constant.MAP.LAND_CENTER_Y)); return true;
            default: return base.Do(moment);
        }
    }

    void Summon()
    {
        var lv = data.skillHandler!.GetSkillLv(Action.skillID);
        // The higher threshold must be tested first. With thresholds of 5 and 10, level 4 brings
        // one skeleton, level 5 two and level 10 three.
        var count = lv >= Tables.Stat.GetVoodooSummonIncLv(1) ? 3 : lv >= Tables.Stat.GetVoodooSummonIncLv(0) ? 2 : 1;
        // Skeletons still due from an earlier summons no longer come.
        summonSkelCo?.Stop();
        // The row is handed over because Action follows the present step, which may change while
        // the routine waits.
        summonSkelCo = StartRoutine(SummonSkeletonCo(Action, GetPower() * 0.01f, count));
        ai.step.AddStepUsedCount();
    }

    /// <summary>
    /// One after the other, somewhere ahead, for as long as he stands: the player sees each of them come, however fast the battle runs. Each
    /// has a share of his stats.
    /// </summary>
    IEnumerator<Wait> SummonSkeletonCo(Tables.ActorAction.Data actionData, double skillPower, int summonCnt)
    {
        for (var i = 0; i < summonCnt && battle.status.isLive; i++)
        {
            // A distance of 3 and a range of 4 place it 1 to 5 units ahead.
            var x = Ahead(actionData.targetValues[0], 0).X + Rands.Range(-actionData.range / 2, actionData.range / 2);
            var skeleton = Placing.Pop(Constant.POOL_OBJECT.SUMMON_SKELETON, StageMan.In.etcHolder);
            Placing.Place(skeleton, stage.stageMode, battle.actorTag, ACTOR_SIZE.s, new Vector3(x, Placing.PickHeight(), 0),
                new NStat.Stat_Battle_Summon(this, skillPower), new BattleStatus());
            skeleton.CheckFlipWithDirection(Side);
            yield return YieldCache.WaitForSeconds(SecondsBetween * GTimer.speed);
        }
    }
}
