/*
 * Sums up a team's bonuses in one DicStat, to which each calculator adds in turn. Both
 * CalculateTeamStat methods go through Calculate, which empties the sums first; StatTeam then adds
 * blessings and emblems on top. A value set through the indexer lasts only until the next
 * calculation.
 */
namespace LanternMarch;

/// <summary>The sums of all bonuses from a player's weapons, skills, altars, blessings and emblems.</summary>
public sealed class StatTeam : StatSum
{
    public void CalculateTeamStat(IEnumerable<GD.Weapon> weapons, IEnumerable<GD.Weapon> equips, IEnumerable<GD.Skill> skills,
        IEnumerable<GD.Altar> altars, IEnumerable<GD.HellBuff> passives, IEnumerable<GD.Emblem> emblems)
    {
        Calculate(weapons, equips, skills, altars);
        HellBuffStatCalc.CalcOptions(stats, passives);
        EmblemStatCalc.CalcOptions(stats, emblems);
    }
}

/// <summary>The same sums for a duel, where neither blessings nor emblems count.</summary>
public sealed class StatPvpTeam : StatSum
{
    public void CalculateTeamStat(IEnumerable<GD.Weapon> weapons, IEnumerable<GD.Weapon> equips, IEnumerable<GD.Skill> skills,
        IEnumerable<GD.Altar> altars) => Calculate(weapons, equips, skills, altars);
}

public abstract class StatSum
{
    public readonly DicStat stats = new();

    public BigNum this[STAT key]
    {
        get => stats[key];
        set => stats[key] = value;
    }

    public void ResetTeamStat() => stats.Clear();

    private protected void Calculate(IEnumerable<GD.Weapon> weapons, IEnumerable<GD.Weapon> equips, IEnumerable<GD.Skill> skills,
        IEnumerable<GD.Altar> altars)
    {
        // Without this, a second calculation would add to the first: a bonus of 10 would become
        // 20.
        ResetTeamStat();
        WeaponStatCalc.CalcOwnsOptions(stats, weapons);
        // A weapon in both lists counts in both: above with its opt_own options, here with opt_01
        // to opt_04.
        WeaponStatCalc.CalcEquipsOptions(stats, equips);
        SkillStatCalc.CalcOptions(stats, skills);
        AltarStatCalc.CalcOptions(stats, altars);
    }
}
