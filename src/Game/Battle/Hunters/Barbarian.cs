namespace LanternMarch.Battle;

public sealed class Barbarian : Hunter
{
    const float CrySeconds = 5;

    protected override bool Do(string moment)
    {
        switch (moment)
        {
            case "act_skill_01_hit_01": BeginToSing(); return true;
            case "act_skill_02_hit_01": CallOver(); return true;
            case "act_skill_03_hit_01": StrikeSinging(); return true;
            default: return base.Do(moment);
        }
    }

    /// <summary>The song is his next step. It holds him there, so he strikes without a pause until it ends.</summary>
    void BeginToSing()
    {
        ai.step.AddStepInfoNext(new("warcry")
        {
            fsmState = FSM_STATE.Skill, animationIndex = 2, stepCondition = STEP_CONDITION.IsEnemyInAtkRng, actionEnter = _SetWarCry, willRemove = true,
        });
        ShakeCamera();
    }

    void _SetWarCry()
    {
        Lay(this, BUFF.Warcry, CrySeconds);
        Lay(this, BUFF.AtkSpd_Up, CrySeconds, 9999999);
        Lay(this, BUFF.MovSpd_Up, CrySeconds, 0.2f);
    }

    void StrikeSinging()
    {
        if (Aim(Logic_GameCommon.In.FindActionTarget(this, Action.actionID)) is { } target)
            target.battle.TakeDamage(GetSkillDamage(), battle.stat, Action.damageType, true);
    }

    /// <summary>Everybody near must strike him, and he feels little of it.</summary>
    void CallOver()
    {
        StageMan.In.finder.FindActorsInDistance(this, Action.range, true, false, ai.tempTargets);
        foreach (var foe in ai.tempTargets) Lay(foe, BUFF.Provoked, GetPower(3));
        Lay(this, BUFF.DamageReduce, GetPower(2), GetPower() * 0.01f);
        ShakeCamera();
    }
}
