namespace LanternMarch.NStat;

/// <summary>A fighter in a duel, as strong as he was when it began. Only what is laid on him counts on top.</summary>
public sealed class Stat_Battle_Pvp(PVP.Stat _pvpStat) : Stat_Battle
{
    protected override void Sum()
    {
        SetStrength(_pvpStat.atk, _pvpStat.def, _pvpStat.hp);
        SetOthers(_pvpStat.defPen, _pvpStat.critRate, _pvpStat.critDmg, _pvpStat.acc, _pvpStat.dodge, _pvpStat.movSpd, _pvpStat.atkSpd, _pvpStat.atkRng);
    }
}
