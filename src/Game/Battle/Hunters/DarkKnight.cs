/*
 * A sweep over a box ahead, and a single heavy blow that throws the nearest foe back.
 */
namespace LanternMarch.Battle;

public sealed class DarkKnight : Hunter
{
    protected override bool Do(string moment)
    {
        switch (moment)
        {
            case "act_skill_01_hit_01": Sweep(); return true;
            case "act_skill_02_hit_01": StrikeHard(); return true;
            default: return base.Do(moment);
        }
    }

    void Sweep()
    {
        StrikeAhead();
        ShakeCamera();
    }

    void StrikeHard()
    {
        // With nobody in reach, FindNearest has already ended the move through Aim.
        if (FindNearest() is not { } target) return;
        Strike(target, GetSkillDamage());
        KnockBack(target);
        ShakeCamera();
    }
}
