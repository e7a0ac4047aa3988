using LanternMarch.Tables;

namespace LanternMarch;

/// <summary>How bonuses and levels raise a hunter's attack, defence and health.</summary>
public static class HunterGrowth
{
    /// <summary>Bonuses in percent. Soul level 1 is where growth begins.</summary>
    public static BigNum Raise(BigNum statBase, BigNum bonuses, int soulLv, int samLv)
    {
        var rules = Rules.Db.data;
        var raised = statBase * (1 + bonuses * 0.01f) * Math.Pow(1 + rules.soulLvIncRatio, soulLv - 1);
        return samLv >= 1 ? raised * Math.Pow(1 + rules.samLvIncRatio, samLv) : raised;
    }
}
