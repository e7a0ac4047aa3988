using static LanternMarch.STAT;

namespace LanternMarch.NStat;

/// <summary>A summoned fighter has a share of his summoner's strength, as that is when his own stats are calculated.</summary>
public sealed class Stat_Battle_Summon(Battle.Actor _summoner, double _ratio) : Stat_Battle
{
    protected override void Sum()
    {
        _summoner.battle.stat.CalculateStat(false);
        SetStrength(_CalculateADH(ATK), _CalculateADH(DEF), _CalculateADH(MAXHP));
        SetOthers(owner.Row);
    }

    BigNum _CalculateADH(STAT statID) => _summoner.battle.stat.stat[statID] * _ratio;
}
