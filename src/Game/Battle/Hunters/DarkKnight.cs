using System.Numerics;

namespace LanternMarch.Battle;

public sealed class DarkKnight : Hunter
{
    protected override bool Do(string moment)
    {
        switch (moment)
        {
            case "act_attack_01_hit_01" or "act_attack_02_hit_01": ai.MeleeAttack(1); return true;
            case "act_skill_01_hit_01": Sweep(); return true;
            case "act_skill_02_hit_01": StrikeHard(); return true;
            default: return false;
        }
    }

    void Sweep()
    {
        StrikeBox(new Vector3(Object.Position.X + Action.targetValues[0] * Side, footPoint.Position.Y, 0), 5, GetSkillDamage());
        ShakeCamera();
    }

    void StrikeHard()
    {
        if (FindNearest(Action.conditionValue) is not { } target) return;
        Strike(target, GetSkillDamage());
        KnockBack(target);
        ShakeCamera();
    }
}
