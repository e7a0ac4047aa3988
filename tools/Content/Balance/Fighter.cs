namespace LanternMarch.Content;

/// <summary>One fighter of the model, on either side.</summary>
sealed class Fighter
{
    /// <summary>Seconds of a blow: until it lands, and as a whole. Skills take half as long again.</summary>
    const double Windup = 0.43, Blow = 0.93, SkillLength = 1.5;

    /// <summary>Every third action is the skill. It hits all around its target.</summary>
    const int SkillTurn = 3;
    const double SkillWidth = 2;

    public required double X, Atk, Def, Hp, Speed, Reach, AttackSpeed, CritRate, CritFactor, Dodge, Accuracy, DefPen;

    /// <summary>The damage of the skill as a part of the attack; 0 for none.</summary>
    public double Skill;
    public bool InSky, ReachesSky;

    int actions;
    double busy, pause;
    Fighter? victim;

    public bool Alive => Hp > 0;
    bool UsesSkill => Skill > 0 && actions % SkillTurn == SkillTurn - 1;

    public void Act(IReadOnlyList<Fighter> foes, double step)
    {
        if (!Alive) return;
        if (busy > 0)
        {
            Strike(foes, step);
            return;
        }
        pause -= step * (1 + AttackSpeed * 0.01);
        if (Nearest(foes) is not { } foe) return;
        if (Math.Abs(foe.X - X) > Reach) X += Math.Sign(foe.X - X) * Speed * step;
        else if (pause <= 0) (victim, busy) = (foe, Blow * (UsesSkill ? SkillLength : 1));
    }

    void Strike(IReadOnlyList<Fighter> foes, double step)
    {
        var lands = busy > Blow - Windup && busy - step <= Blow - Windup;
        busy -= step;
        if (lands && UsesSkill)
        {
            foreach (var foe in foes)
                if (foe.Alive && Math.Abs(foe.X - victim!.X) <= SkillWidth) foe.Take(Atk * Skill, this);
        }
        else if (lands) victim!.Take(Atk, this);
        if (busy > 0) return;
        actions++;
        pause = 1;
    }

    void Take(double damage, Fighter from)
    {
        var critical = 1 + from.CritRate * 0.01 * (from.CritFactor - 1);
        var hits = Math.Clamp((from.Accuracy - Dodge) * 0.01, 0, 1);
        Hp -= hits * Math.Max(1, damage * critical - Def * (1 - from.DefPen * 0.01));
    }

    Fighter? Nearest(IReadOnlyList<Fighter> foes)
    {
        Fighter? nearest = null;
        foreach (var foe in foes)
            if (foe.Alive && (ReachesSky || !foe.InSky) && (nearest == null || Math.Abs(foe.X - X) < Math.Abs(nearest.X - X)))
                nearest = foe;
        return nearest;
    }
}
