using LanternMarch.Tables;
using static LanternMarch.STAT;

namespace LanternMarch.NStat;

/// <summary>An enemy's stats: they grow with the stage, which is his level. Bonuses and buffs of the player's team can lower it.</summary>
public class Stat_Battle_Enemy : Stat_Battle
{
    const int DIVIDE_TERM = 1000;

    protected override void Sum()
    {
        var (row, info) = (owner.Row, UserData.UserDataMan.data.stageInfo);
        var balance = Themes.GetEnemyBalanceTheme(info.theme) * 0.01f;
        var level = info.stage - GetLost(E_LV_DOWN);
        SetStrength(
            _CalculateStatWithLVBuff(row.atk, level - GetLost(E_ATK_LV_DOWN), balance),
            _CalculateStatWithLVBuff(row.def, level - GetLost(E_DEF_LV_DOWN), balance),
            _CalculateStatWithLVBuff(row.hp, level - GetLost(E_HP_LV_DOWN), balance));
        SetOthers(row);
    }

    /// <summary>How many levels the team's bonuses and the buffs take from him, each rounded down.</summary>
    protected virtual int GetLost(STAT key) => Logic_UserTeam.In.userTeam.teamStat.stats.GetWhole(key) + (int)buff[key];

    BigNum _CalculateStatWithLVBuff(double baseStat, int enemyLv, float balance)
    {
        var levels = Math.Max(1, enemyLv) - 1;
        BigNum grown = levels >= DIVIDE_TERM
            ? baseStat * BigNumEx.GetNumWithDivide(levels, balance, DIVIDE_TERM)
            : Math.Pow(1 + balance, levels) * baseStat;
        return grown * _GetScaleAboutSize();
    }

    float _GetScaleAboutSize() => owner.battle.size == ACTOR_SIZE.s ? 1 : Rules.Db.data.enemyStatPerSize[(int)owner.battle.size];
}

/// <summary>In an elite hell, nothing lowers an enemy's level.</summary>
public sealed class Stat_Battle_Enemy_Elite : Stat_Battle_Enemy
{
    protected override int GetLost(STAT key) => 0;
}
