using LanternMarch.Tables;

namespace LanternMarch.Battle;

/// <summary>All monsters: their animations decide which of these four moves each of them has.</summary>
public sealed class Monster : Actor
{
    protected override bool Do(string moment)
    {
        switch (moment)
        {
            case "act_attack_01_hit_01": ai.MeleeAttack(1); return true;
            case "fire_attack_01_hit_01" or "fire_attack_hit_01": ai.RangeAttack(1, ShotPoint); return true;
            case "act_skill_01_hit_01": StrikeBack(); return true;
            case "fire_skill_01_hit_01": ShootSkill(); return true;
            default: return false;
        }
    }

    void StrikeBack()
    {
        if (FindTarget() is not { } target) return;
        var action = ai.step.GetCurStepInfo().action;
        target.battle.TakeDamage(GetDamage(action), battle.stat, action.damageType, true);
        if (!target.battle.status.IsCCApplicable()) return;
        var away = Object.Position.X > target.Object.Position.X ? -1 : 1;
        BuffMan.In.SetBuff(this, target, BUFF.KnockBack, BUFF_TAG.Control, action.buffTime, action.buffValue, away, 0);
    }

    /// <summary>The shot lays something on whom it hits.</summary>
    void ShootSkill()
    {
        if (FindTarget() is not { } target) return;
        var info = ai.step.GetCurStepInfo();
        Launch(info, GetDamage(info.action), target, default, ShotPoint);
    }

    Actor? FindTarget() => ai.target = Logic_GameCommon.In.FindActionTarget(this, ai.step.GetCurStepInfo().stepKey);

    BigNum GetDamage(ActorAction.Data action) => battle.stat.stat[STAT.ATK] * (action.dmgValues[0] * 0.01f);
}
