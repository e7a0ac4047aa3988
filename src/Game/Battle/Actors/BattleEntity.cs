using System.Numerics;
using LanternMarch.Tables;

namespace LanternMarch.Battle;

/// <summary>Makes an actor a fighter: his side, his stats, his buffs, and the bars that show them.</summary>
public partial class BattleEntity : Component
{
    public Actor actor { get; private set; }

    public ACTOR_TAG actorTag { get; private set; }

    /// <summary>The side that he attacks.</summary>
    public ACTOR_TAG targetTag { get; private set; }

    public ACTOR_TYPE actorType { get; private set; }
    public ATTACK_TYPE attackType { get; private set; }

    /// <summary>Whom he can strike: those on land, in the sky, or both.</summary>
    public LOCATION attackLocation { get; private set; }

    /// <summary>Whether he is on land or in the sky.</summary>
    public LOCATION location { get; private set; }

    public ACTOR_SIZE size { get; private set; }
    public BattleStatus status { get; private set; } = new();
    public NStat.Stat_Battle stat { get; private set; }
    public Buff buff { get; private set; }

    internal Body Collider { get; set; }
    internal MyFlashEffect hitEffect { get; set; }
    internal FallenLook Fall { get; set; }
    internal HUD_DamageText _dmgText { get; set; }
    internal HUD_HP_Bar _hpBar { get; set; }
    internal HUD_BuffBar _buffBar { get; set; }

    public void InitBattleEntity(Actor actor) => (this.actor, buff) = (actor, new Buff(actor));

    public void InitStage(ACTOR_TAG myTag, ACTOR_TAG targetTag, ACTOR_SIZE size, NStat.Stat_Battle stat, BattleStatus status)
    {
        (Collider.Enabled, Fall.Enabled) = (true, false);
        if (!actor.isBoss) _hpBar.CreateHpBar(myTag == ACTOR_TAG.ALLY);
        _buffBar.GenerateBuffBar(actor);
        (actorTag, this.targetTag, this.size) = (myTag, targetTag, size);
        var row = actor.Row;
        (location, attackLocation, actorType, attackType) = (row.location, row.attackLocation, row.actorType, row.attackType);
        SetScalePerSize();
        (this.status, this.stat) = (status, stat);
        stat.CalculateStat(true);
    }

    public void SetScalePerSize()
    {
        var scale = Rules.Db.data.enemyScalePerSize[(int)size];
        Object.LocalScale = new Vector3(scale);
        if (location != LOCATION.SKY) return;
        // A large flier's head would be behind the stage's name and his own health.
        var head = Object.LocalPosition.Y + _dmgText.Object.LocalPosition.Y * scale;
        if (scale > 1) actor.view.LocalPosition = actor.view.LocalPosition with { Y = Math.Min(0, FightLook.HighestHead - head) / scale };
        // He is no higher above the ground.
        actor.ground.LocalPosition = new Vector3(0, FightLook.GroundBelowSky / scale - actor.view.LocalPosition.Y, 0);
    }

    public void RemoveStage()
    {
        buff.RemoveAllBuff();
        RemoveEtc();
    }

    /// <summary>Removes his bars. His buffs stay.</summary>
    public void RemoveEtc()
    {
        _buffBar.RecycleBuffBar();
        _hpBar.DeleteHPBar();
        hitEffect.FlashOff();
        size = ACTOR_SIZE.s;
    }
}

/// <summary>The same for whoever was summoned.</summary>
public sealed class Battle_Summon : BattleEntity;
