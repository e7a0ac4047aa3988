using static LanternMarch.STAT;

namespace LanternMarch.NStat;

/// <summary>Has a share of his summoner's strength: what that is whenever he is summed himself.</summary>
public sealed class Stat_Battle_Summon(Battle.Actor _summoner, double _ratio) : Stat_Battle
{
    protected override void Sum()
    {
        _summoner.battle.stat.CalculateStat(false);
        var source = _summoner.battle.stat.stat;
        SetStrength(source[ATK] * _ratio, source[DEF] * _ratio, source[MAXHP] * _ratio);
        SetOthers(owner.Row);
    }
}
