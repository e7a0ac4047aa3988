/*
 * Steps one fighter through a fight: Act carries on a blow under way, or else runs down the pause
 * while the fighter walks towards the nearest foe it can hit and begins a blow once in reach. The
 * blow's victim and its remaining seconds stay in fields between calls, and Strike deals the
 * damage once. Damage comes off the foe's Hp at once, so the order of the Act calls within a step
 * counts.
 */
namespace LanternMarch.Content;

/// <summary>A blow of so many times the attack, which also hits whoever stands that near to its target.</summary>
readonly record struct Move(double Damage, double Width);

/// <summary>One fighter of the model, on either side.</summary>
sealed class Fighter
{
    /// <summary>Seconds of a blow as a whole, and from when it lands.</summary>
    const double Blow = 0.93, Follow = 0.5;

    public required double X, Atk, Def, Hp, Speed, Reach, AttackSpeed, CritRate, CritFactor, Dodge, Accuracy, DefPen;
    public required bool InSky, ReachesSky;
    public bool IsEnemy;
    public Move[] Moves = [];

    int turn;
    double busy, pause;
    Fighter? victim;

    public bool Alive => Hp > 0;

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
        else if (pause <= 0) (victim, busy) = (foe, Blow);
    }

    void Strike(IReadOnlyList<Fighter> foes, double step)
    {
        // busy is the time left, so with steps of 0.05 the ninth call, from 0.53 to 0.48, crosses
        // Follow and is the only one of the blow to land.
        var lands = busy > Follow && busy - step <= Follow;
        busy -= step;
        var move = Moves[turn % Moves.Length];
        if (lands)
            foreach (var foe in foes)
                if (foe.Alive && (foe == victim || Math.Abs(foe.X - victim!.X) < move.Width)) foe.Take(Atk * move.Damage, this);
        if (busy > 0) return;
        turn++;
        pause = 1;
    }

    void Take(double damage, Fighter from)
    {
        var critical = 1 + from.CritRate * 0.01 * (from.CritFactor - 1);
        var hits = Math.Clamp((from.Accuracy - Dodge) * 0.01, 0, 1);
        // Defence comes off after the average for critical hits, and the floor of 1 applies before
        // the share of hits, so a share of 0 takes nothing.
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
