using System.Numerics;
using LanternMarch.DirizuroCommon;

namespace LanternMarch.Battle;

partial class Actor
{
    /// <summary>Where his shots leave, by the name of the point on his skeleton.</summary>
    internal Dictionary<string, BoneFollower> ShotPoints { get; } = [];

    /// <summary>For those who have only one.</summary>
    protected SceneObject ShotPoint => ShotPoints.Count > 0 ? ShotPoints.First().Value.Object : bodyTransform;

    /// <summary>Sends off the shot of a step: at somebody, or else at a place.</summary>
    internal Projectile Launch(StepInfo info, BigNum damage, Actor? target, Vector3 place, SceneObject from)
    {
        var row = Tables.Projectile.Db.data[info.action.projectileID];
        var shot = (Projectile)TimeoutPoolManager.In.Pop(row.prefabName, StageMan.In.projectileHolder)!.Find<IPoolObject>()!;
        shot.InitProjectile(row.projID, damage, battle.targetTag, target, this, place, info.stepKey);
        shot.SetPosition(from.Position);
        return shot;
    }
}
