using System.Numerics;
using LanternMarch.DirizuroCommon;
using LanternMarch.Tables;

namespace LanternMarch.Battle;

partial class Actor
{
    /// <summary>Each event of his animations is an effect, a sound, or a moment at which something happens.</summary>
    void OnSpineEvent(string eventName)
    {
        if (eventName.StartsWith("fx", StringComparison.Ordinal)) _EventFx(eventName);
        else if (eventName.StartsWith("sf", StringComparison.Ordinal)) _EventSound(eventName);
        else DoSpineEventAction(eventName);
    }

    public virtual void DoSpineEventAction(string eventName)
    {
        if (!Do(eventName)) LogEx.E(Log.Battle, "{0} does not know what to do at \"{1}\"", actorID, eventName);
    }

    /// <summary>
    /// Does what belongs to a moment of his animations; false if he knows no such moment. The hits of attacks, such as
    /// "act_attack_01_hit_02", are alike in all: the last digit tells which one it is.
    /// </summary>
    protected virtual bool Do(string moment)
    {
        if (moment.StartsWith("act_attack", StringComparison.Ordinal)) ai.MeleeAttack(moment[^1] - '0');
        else if (moment.StartsWith("fire_attack", StringComparison.Ordinal)) ai.RangeAttack(moment[^1] - '0', ShotPoint);
        else return false;
        return true;
    }

    void _EventSound(string eventName)
    {
        if (Sound.GetDataWithEventName(actorID, eventName) is { } row) SoundMan.In.PlayOneshot(row.id, from: Object);
    }

    void _EventFx(string eventName)
    {
        if (Effect.GetDataWithEventName(Row.spineID, eventName) is not { } row) return;
        var effect = TimeoutPoolManager.In.Pop<PoolobjectParticle>(row.prefabName, StageMan.In.fxHolder)!;
        if (row.isFollow)
        {
            StageMan.In.removables.Add(effect);
            effect.Object.SetParent(row.boneName == "" ? FxPoint : BoneAnchor(row.boneName), keepWorld: false);
            effect.SetOriginalLocalPosAnchor();
        }
        else
        {
            var offset = effect.Object.LocalPosition;
            if (!FacingRight)
            {
                offset.X = -offset.X;
                effect.Flip();
            }
            // As large as its actor, like those that hang on him.
            effect.Object.LocalScale *= Object.LocalScale.X;
            var place = row.boneName == "" ? FxPoint.Position : render.GetBoneWorldPosition(row.boneName);
            effect.SetPosition(place + offset * Object.LocalScale.X);
        }
        effect.SetSortingOrder(GetSortingLayer(), GetSortingOrder() + row.sortOffset);
    }

    SceneObject BoneAnchor(string bone)
    {
        fxBone.Follow(render.GetSkeletonAnimation(), bone);
        return fxBone.Object;
    }

    /// <summary>A flash on him, such as a spark, that plays once, in front of him.</summary>
    internal void Flash(string template, Vector3 place)
    {
        var effect = TimeoutPoolManager.In.Pop<PoolobjectParticle>(template, StageMan.In.fxHolder)!;
        effect.SetPosition(place);
        effect.SetSortingOrder(GetSortingLayer(), GetSortingOrder() + 10);
    }
}
