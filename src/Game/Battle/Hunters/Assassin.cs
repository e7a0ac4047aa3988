/*
 * Two skills, both told by animation moments. In the first, Vanish puts her at the rearmost foe's
 * X, each Stab hits the target found there, and Appear takes her back to the saved place. The
 * second only strikes ahead.
 */
using System.Numerics;

namespace LanternMarch.Battle;

public sealed class Assassin : Hunter
{
    Vector3 _skill01BackUpPos;

    protected override bool Do(string moment)
    {
        switch (moment)
        {
            case "act_condition_disappear_01": Vanish(); return true;
            case "act_skill_01_hit_01" or "act_skill_01_hit_02" or "act_skill_01_hit_03": Stab(); return true;
            case "act_condition_appear_01": Appear(); return true;
            case "act_skill_02_hit_01" or "act_skill_02_hit_02" or "act_skill_02_hit_03": StrikeAhead(); return true;
            default: return base.Do(moment);
        }
    }

    /// <summary>Goes to the rearmost foe: a middle-sized one if there is any, else one who shoots. Nobody can touch her there.</summary>
    void Vanish()
    {
        // The saved place is written only once there is a target, as Appear trusts it whenever
        // isDisappear is set.
        if (Aim(Provoker ?? FindRearmost()) is not { } target) return;
        _skill01BackUpPos = Object.Position;
        Object.Position = Object.Position with { X = target.Object.Position.X };
        battle.status.isDisappear = true;
        // Whatever ends this move, she comes back.
        ai.step.GetCurStepInfo().actionExit ??= Appear;
    }

    Actor? FindRearmost()
    {
        var (finder, foes) = (StageMan.In.finder, FindFoes(Action.conditionValue));
        if (!finder.FindActors(foes, ACTOR_SIZE.m)) finder.FindActors(foes, ATTACK_TYPE.RANGE);
        return Finder.FindActorRear(this, foes);
    }

    void Stab()
    {
        if (ai.target is { } target && target.battle.status.IsTargetable()) Strike(target, GetSkillDamage());
    }

    void Appear()
    {
        // Both the animation and the step's actionExit can call this. The flag lets only the first
        // call move her.
        if (!battle.status.isDisappear) return;
        Object.Position = _skill01BackUpPos;
        battle.status.isDisappear = false;
    }
}
