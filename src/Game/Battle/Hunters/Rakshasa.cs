/*
 * The first skill leaps at the nearest foe and claws him twice; the second lessens the damage he
 * takes, then strikes back. Leap only sets from, to and leapt, and Update moves him along in later
 * frames.
 */
namespace LanternMarch.Battle;

public sealed class Rakshasa : Hunter
{
    /// <summary>How long a leap takes, in battle seconds, and how far before his foe he lands, in units.</summary>
    const float LeapTime = 0.25f, LandsBefore = 2;

    /// <summary>
    /// leapt equal to LeapTime means that no leap is under way, hence its first value.
    /// </summary>
    float from, to, leapt = LeapTime;

    protected override bool Do(string moment)
    {
        switch (moment)
        {
            case "act_skill_01_jump_01": Leap(); return true;
            case "act_skill_01_hit_01": Claw(); return true;
            case "act_skill_01_hit_02": ClawAndThrow(); return true;
            case "act_skill_01_landing_01": return true;
            case "act_skill_02_absorb_start": GiveBuff(this, BUFF.DamageReduce, seconds: 1, GetPower(2) * 0.01f); return true;
            case "act_skill_02_absorb_end": ShakeCamera(); return true;
            case "act_skill_02_hit_01": StrikeBack(); return true;
            default: return base.Do(moment);
        }
    }

    /// <summary>From near by he only jumps up.</summary>
    void Leap()
    {
        if (FindNearest() is not { } target) return;
        from = Object.Position.X;
        // A foe 5 units to the left gives a leap of 3 to the left; one at 1.5 gives 0, and he
        // stays at his X.
        var way = target.Object.Position.X - from;
        (to, leapt) = (from + Math.Max(0, MathF.Abs(way) - LandsBefore) * MathF.Sign(way), 0);
    }

    protected override void Update()
    {
        if (leapt >= LeapTime) return;
        // A leap cut short is given up where he is, or it would go on in his next skill.
        if (ai.fsm.curState is not Fsm.Skill)
        {
            leapt = LeapTime;
            return;
        }
        leapt = Math.Min(LeapTime, leapt + GTimer.deltaTime);
        Object.Position = Object.Position with { X = from + (to - from) * Ease.OutQuad(leapt / LeapTime) };
    }

    bool Claw(int value = 1)
    {
        if (ai.target is not { } target || !target.battle.status.IsTargetable()) return false;
        Strike(target, GetSkillDamage(value));
        return true;
    }

    void ClawAndThrow()
    {
        // The second claw uses the skill's second value, and throws only a foe that it struck.
        if (Claw(2) && ai.target is { } target) KnockBack(target);
    }

    void StrikeBack()
    {
        if (FindNearest((float)battle.stat.stat[STAT.ATK_RNG].ToDouble()) is not { } target) return;
        Strike(target, GetSkillDamage());
        KnockBack(target);
        ShakeCamera();
    }
}
