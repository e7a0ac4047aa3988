namespace LanternMarch.NStat;

/// <summary>A fighter in a duel: his stats came with his team's data, and only buffs change them.</summary>
public sealed class Stat_Battle_Pvp(PVP.Stat _pvpStat) : Stat_Battle
{
    protected override void Sum()
    {
        SetStrength(_pvpStat.atk, _pvpStat.def, _pvpStat.hp);
        SetOthers(_pvpStat.defPen, _pvpStat.critRate, _pvpStat.critDmg, _pvpStat.acc, _pvpStat.dodge, _pvpStat.movSpd, _pvpStat.atkSpd, _pvpStat.atkRng);
    }
}
