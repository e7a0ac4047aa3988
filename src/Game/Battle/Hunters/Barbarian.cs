namespace LanternMarch.Battle;

public sealed class Barbarian : Hunter
{
    const float CrySeconds = 5;

    protected override bool Do(string moment)
    {
        switch (moment)
        {
            case "act_skill_01_hit_01": BeginWarCry(); return true;
            case "act_skill_02_hit_01": Provoke(); return true;
            case "act_skill_03_hit_01": StrikeInWarCry(); return true;
            default: return base.Do(moment);
        }
    }

    /// <summary>The war cry is his next step. Its buff holds him there, so he strikes without a pause until that ends.</summary>
    void BeginWarCry()
    {
        ai.step.AddStepInfoNext(new("warcry")
        {
            fsmState = FSM_STATE.Skill, animationIndex = 2, stepCondition = STEP_CONDITION.IsEnemyInAtkRng, actionEnter = _SetWarCry, willRemove = true,
        });
        ShakeCamera();
    }

    void _SetWarCry()
    {
        GiveBuff(this, BUFF.Warcry, CrySeconds);
        GiveBuff(this, BUFF.AtkSpd_Up, CrySeconds, 9999999);
        GiveBuff(this, BUFF.MovSpd_Up, CrySeconds, 0.2f);
    }

    void StrikeInWarCry()
    {
        if (Aim(Logic_GameCommon.In.FindActionTarget(this, Action.actionID)) is { } target)
            target.battle.TakeDamage(GetSkillDamage(), battle.stat, Action.damageType, true);
    }

    /// <summary>Everybody near must strike him, and he takes less damage.</summary>
    void Provoke()
    {
        StageMan.In.finder.FindActorsInDistance(this, Action.range, true, false, ai.tempTargets);
        foreach (var foe in ai.tempTargets) GiveBuff(foe, BUFF.Provoked, GetPower(3));
        GiveBuff(this, BUFF.DamageReduce, GetPower(2), GetPower() * 0.01f);
        ShakeCamera();
    }
}
