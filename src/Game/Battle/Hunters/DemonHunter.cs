/*
 * Shoots from both hands, the animation's moments telling which. Mark leaves its foe in ai.target,
 * and ShootTheMarked reads it there instead of searching again. The bolt dance needs no target and
 * flies straight on.
 */
namespace LanternMarch.Battle;

public sealed class DemonHunter : Hunter
{
    SceneObject _trf_left_hand => ShotPoints["_trf_left_hand"];
    SceneObject _trf_right_hand => ShotPoints["_trf_right_hand"];

    protected override bool Do(string moment)
    {
        switch (moment)
        {
            // The first number tells apart the two shots of one attack animation.
            case "fire_attack_01_hit_01": ai.RangeAttack(1, _trf_right_hand); return true;
            case "fire_attack_01_hit_02": ai.RangeAttack(2, _trf_right_hand); return true;
            case "fire_attack_02_hit_01": ai.RangeAttack(1, _trf_left_hand); return true;
            case "act_skill_01_target_hit": Mark(); return true;
            case "fire_skill_01_hit_01": ShootTheMarked(); return true;
            case "fire_skill_02_hit_01" or "fire_skill_02_hit_03": _BoltDanceShot(_trf_left_hand); return true;
            case "fire_skill_02_hit_02" or "fire_skill_02_hit_04": _BoltDanceShot(_trf_right_hand); return true;
            default: return base.Do(moment);
        }
    }

    /// <summary>Marks the foe in reach with the highest defence.</summary>
    void Mark()
    {
        // Aim stores the target even when it is null, so a failed search also clears the former
        // one.
        if (Aim(Provoker ?? Finder.FindHighestDefActor(FindFoes(Action.conditionValue))) is { } target) GiveBuff(target, BUFF.Targeting, GetPower(2));
    }

    void ShootTheMarked()
    {
        // The foe may have become untargetable since he was marked.
        if (ai.target is not { } target || !target.battle.status.IsTargetable()) return;
        Shoot(GetSkillDamage(), target, _trf_right_hand);
        ShakeCamera();
    }

    void _BoltDanceShot(SceneObject hand) => ShootAhead(GetSkillDamage(), hand);
}
