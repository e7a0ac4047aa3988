using System.Numerics;
using LanternMarch.Tables;

namespace LanternMarch.Battle;

partial class Actor
{
    /// <summary>What he does now: the row of his present step has the numbers of the move.</summary>
    protected ActorAction.Data Action => ai.step.GetCurStepInfo().action;

    /// <summary>Where his shots leave, by the names of the points on his skeleton.</summary>
    internal Dictionary<string, SceneObject> ShotPoints { get; } = [];

    /// <summary>The first of them; his chest if there is none.</summary>
    internal SceneObject ShotPoint { get; set; }

    /// <summary>Sends the shot of his present move at somebody.</summary>
    internal void Shoot(BigNum damage, Actor target, SceneObject from) => Launch(damage, target, target.bodyTransform.Position, from);

    /// <summary>Sends it at a place.</summary>
    protected void Shoot(BigNum damage, Vector3 place, SceneObject from) => Launch(damage, null, place, from);

    void Launch(BigNum damage, Actor? target, Vector3 place, SceneObject from) =>
        Projectile.Launch(Action.projectileID, Action, damage, battle.targetTag, target, this, place, from.Position);

    /// <summary>Throws somebody back, if he can be thrown: by so many units, within so many battle seconds.</summary>
    internal void KnockBack(Actor target, float seconds, float distance)
    {
        if (target.battle.status.IsCCApplicable())
            BuffMan.In.SetBuff(this, target, BUFF.KnockBack, BUFF_TAG.Control, seconds, distance, AwayFrom(target), 0);
    }

    protected int AwayFrom(Actor target) => Object.Position.X > target.Object.Position.X ? -1 : 1;
}
