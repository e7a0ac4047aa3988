using LanternMarch.Tables;

namespace LanternMarch.NStat;

/// <summary>An enemy in the temple: the floor's level says how strong his kind is.</summary>
public sealed class Stat_Battle_Enemy_Dun(int lv, ENEMY_BATTLE_TYPE battleType) : Stat_Battle
{
    protected override void Sum()
    {
        var row = DunEnemyStat.Get(battleType)!;
        var share = _GetStatBalance() * 0.01f;
        SetStrength(share * row.atk, share * row.def, share * row.hp);
        SetOthers(row.def_pen, row.crit_rat, row.crit_dmg, row.acc_rat, row.dod_rat, row.mov_spd, row.atk_spd, row.atk_rng);
    }

    /// <summary>In percent. Bosses are the large ones.</summary>
    float _GetStatBalance()
    {
        switch (owner.battle.size)
        {
            case ACTOR_SIZE.s: return Dun.Get(lv)!.enemyStat;
            case ACTOR_SIZE.l: return Dun.Get(lv)!.bossStat;
            default:
                LogEx.W(Log.to, "던전탐험에 small large 이외에 사이즈가 오면 안되는데? {0}", owner.battle.size);
                return 1;
        }
    }
}
