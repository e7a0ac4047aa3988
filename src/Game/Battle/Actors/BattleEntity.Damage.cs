/*
 * Carries a hit from its numbers to its consequences. TakeDamage turns away those who can't be
 * hit, rolls dodge and critical, takes off defence and shield, then lets Show display the result
 * and Suffer lower the health. At zero health Suffer calls Die, which may find that the fight has
 * ended and the actor has a new status.
 */
using LanternMarch.DirizuroCommon;
using LanternMarch.Tables;

namespace LanternMarch.Battle;

partial class BattleEntity
{
    const string SwordHit = "50000", MaceHit = "50100";

    /// <summary>Takes one hit; without an attacker it can be neither dodged nor critical. True if he is dead afterwards.</summary>
    public bool TakeDamage(BigNum damage, NStat.Stat_Battle? attacker, DAMAGE_TYPE dmgType, bool isDodgePossible)
    {
        if (!status.isBattleObject || status.isDisappear) return false;
        // The dead answer true without being hurt again, so a caller learns that he is dead, not
        // that this hit killed him.
        if (!status.isLive) return true;
        if (attacker != null && isDodgePossible && Dodges(attacker))
        {
            _dmgText.ShowDamage(UI.Kit.Say("Dodge", "회피"), Colour.White);
            return false;
        }

        var colour = Colour.White;
        if (attacker != null && IsCritical(attacker))
        {
            colour = FightLook.Critical;
            // CRIT_DMG is in percent: a bonus of 1.5 and a CRIT_DMG of 50 double the damage.
            damage *= Rules.Db.data.criticalDmgBonus + attacker.stat[STAT.CRIT_DMG].ToDouble() * 0.01;
        }
        // The order counts: 100 doubled by a critical, less 30 defence, is 170, and a shield of
        // 0.5 leaves 85.
        damage -= GetDefence(attacker);
        if (status.isDamageReduceOn)
        {
            colour = FightLook.Shielded;
            if (buff.GetBuff(BUFF.DamageReduce) is { } shield) damage *= shield.floatValue;
        }
        // A hit that lands costs at least 1, however strong the defence.
        if (damage.ToDouble() <= 0) damage = 1;

        Show(damage, colour, dmgType);
        return Suffer(damage);
    }

    bool Dodges(NStat.Stat_Battle attacker)
    {
        var dodge = Math.Min(stat.stat[STAT.DODGE].ToDouble(), Rules.Db.data.maxDodge);
        // Accuracy above 100 makes up for dodge: 110 against 30 leaves 80 for the roll to hit.
        return !Rands.PercentF((float)(attacker.stat[STAT.ACCURACY].ToDouble() - dodge));
    }

    static bool IsCritical(NStat.Stat_Battle attacker) =>
        Rands.PercentF((float)Math.Min(attacker.stat[STAT.CRIT_RATE].ToDouble(), Rules.Db.data.maxCritical));

    /// <summary>
    /// Penetration is a capped percentage: 200 defence against 25 leaves 150. Without an attacker
    /// the whole defence counts.
    /// </summary>
    BigNum GetDefence(NStat.Stat_Battle? attacker)
    {
        var defence = stat.stat[STAT.DEF];
        if (attacker == null) return defence;
        var penetration = Math.Min(attacker.stat[STAT.DEF_PEN].ToDouble(), Rules.Db.data.maxDefPen);
        return defence - defence * (penetration * 0.01f);
    }

    void Show(BigNum damage, Colour colour, DAMAGE_TYPE dmgType)
    {
        hitEffect.Flash();
        _ShowHitFx(dmgType);
        _dmgText.ShowDamage(damage, colour);
    }

    void _ShowHitFx(DAMAGE_TYPE type)
    {
        var effect = type switch { DAMAGE_TYPE.Physics_Sword => SwordHit, DAMAGE_TYPE.Physics_Mace => MaceHit, _ => null };
        // The chest stays at his place during a lunge, so the way from View to Step is added to
        // put the spark on the figure.
        if (effect != null && Effect.GetPrefabName(effect) is { } template) actor.Flash(template, actor.bodyTransform.Position + actor.step.Position - actor.view.Position);
    }

    bool Suffer(BigNum damage)
    {
        var health = stat.stat[STAT.HP] -= damage;
        if (status.IsActivity())
        {
            var ratio = (float)(health / stat.stat[STAT.MAXHP]).ToDouble();
            // InitStage gives a boss no bar of his own, so his health is told by an event.
            if (actor.isBoss) Broadcaster<float>.SendEvent(Constant.EVENT.BOSS_DAMAGED, ratio);
            else _hpBar.TakeDamage(ratio);
        }
        Logic_GameCommon.In.TakeDamage(actor);
        return health.ToDouble() <= 0 && Die();
    }

    /// <summary>False if he was dead already, by something that this blow set off.</summary>
    bool Die()
    {
        stat.stat[STAT.HP] = BigNum.zero;
        if (!status.isLive) return false;
        var fallen = status;
        // Set before Dead is called, so that a further hit set off by it finds him dead and can't
        // kill him twice.
        fallen.isLive = false;
        Logic_GameCommon.In.Dead(actor);
        // That may have ended the fight, and he stands in the next one already.
        if (status != fallen) return true;
        actor.ai.fsm.Transition(FSM_STATE.Die);
        (Collider.Enabled, Fall.Enabled) = (false, true);
        // Not sent if he was placed anew meanwhile, as the new placement is alive.
        Broadcaster<Actor>.SendEvent(Constant.EVENT.ACTOR_DIE, actor);
        return true;
    }
}
