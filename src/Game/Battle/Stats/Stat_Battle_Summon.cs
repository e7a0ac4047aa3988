using static LanternMarch.STAT;

namespace LanternMarch.NStat;

/// <summary>Has a share of his summoner's strength: what that is whenever he is summed himself.</summary>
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
