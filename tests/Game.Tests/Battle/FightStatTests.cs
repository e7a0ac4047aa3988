/*
 * Checks the formulas by which each kind of Stat_Battle turns table rows, levels, stage and buffs
 * into a fighter's figures. The tests build such a stat, let Sum initialise and calculate it for
 * an actor, and compare one figure with the product expected from the rules. The stage is shared
 * through UserDataMan, so tests that depend on it move it first.
 */
using LanternMarch.Battle;
using LanternMarch.NStat;
using LanternMarch.Tables;
using LanternMarch.UserData;
using Actor = LanternMarch.Battle.Actor;

namespace LanternMarch.Tests.Battle;

/// <summary>The stats of fighters on the march, in duels and in the dungeon.</summary>
public sealed class FightStatTests : ArenaTest
{
    static StageInfo Stage => UserDataMan.data.stageInfo;

    static double Sum(Actor actor, Stat_Battle stat, STAT figure = STAT.ATK)
    {
        // Init must come first, as it ties the stat to the actor. A fresh calculation also has to
        // leave health at its maximum.
        stat.Init(actor);
        stat.CalculateStat(true);
        Assert.Equal(stat.stat[STAT.MAXHP], stat.stat[STAT.HP]);
        return stat.stat[figure].ToDouble();
    }

    [Fact]
    public void Hunters_grow_with_their_souls_on_the_march_and_with_rebirths_everywhere()
    {
        var hunter = Place("witch");
        hunter.data.InitStage(new(new("witch", lv: 1, samLv: 0)), new(), new());
        // A little above her own stats, as all owned weapons raise the team's attack.
        var atFirst = Sum(hunter, new Stat_Battle_Hunter());
        Assert.InRange(atFirst, hunter.Row.atk, hunter.Row.atk * 1.1);
        Assert.Equal(hunter.Row.mov_spd, Sum(hunter, new Stat_Battle_Hunter(), STAT.MOV_SPD), 1e-6);

        var rules = Rules.Db.data;
        hunter.data.baseHandler!.SetData(new("witch", lv: 3, samLv: 2));
        // Souls count from level 1 and rebirths from 0, so level 3 and samLv 2 are both two steps
        // of growth.
        var (souls, rebirths) = (Math.Pow(1 + rules.soulLvIncRatio, 2), Math.Pow(1 + rules.samLvIncRatio, 2));
        Assert.Equal(atFirst * souls * rebirths, Sum(hunter, new Stat_Battle_Hunter()), 1e-3);
        // In the dungeon soul levels do not count; only the rebirths remain.
        Assert.Equal(atFirst * rebirths, Sum(hunter, new Stat_Battle_Dun()), 1e-3);
    }

    [Fact]
    public void Foes_grow_with_the_stage_their_size_and_what_weakens_them()
    {
        var hunter = Place("witch");
        var foe = Meet(hunter, "100", 3);
        // The theme's balance is a percentage: 5 would give a factor of 1.05 per stage.
        var growth = 1 + Themes.GetEnemyBalanceTheme(Stage.theme) * 0.01f;
        // Moves the stage before calculating, and divides by the row's attack so that only the
        // growth factor is left.
        double At(int stage, Stat_Battle_Enemy? stat = null)
        {
            Stage.MoveStage(stage);
            return Sum(foe, stat ?? new()) / foe.Row.atk;
        }

        Assert.Equal(1, At(1), 1e-6);
        Assert.Equal(Math.Pow(growth, 10), At(11), 1e-3);
        Assert.Equal(growth, At(1001) / At(1000), 1e-3);
        // The buff takes four levels off. Stage 11 then grows 10 - 4 = 6 times, and stage 3, with
        // only two to lose, stops at a factor of 1.
        BuffMan.In.SetBuff(null, foe, BUFF.E_Atk_Lv_Down, BUFF_TAG.STAGEREMOVE, 0, 4, 0, 0);
        Assert.Equal(Math.Pow(growth, 6), At(11), 1e-3);
        Assert.Equal(1, At(3), 1e-6);
        // The elite's stat disregards the buff, which is still on the foe.
        Assert.Equal(Math.Pow(growth, 10), At(11, new Stat_Battle_Enemy_Elite()), 1e-3);

        var large = Meet(hunter, "102", 3, ACTOR_SIZE.l);
        // On stage 1 growth is 1, which leaves the factor for size alone.
        Stage.MoveStage(1);
        Assert.Equal(large.Row.atk * Rules.Db.data.enemyStatPerSize[2], Sum(large, new Stat_Battle_Enemy()), 1e-3);
        Assert.Equal(
            DunEnemyStat.Get(ENEMY_BATTLE_TYPE.nM)!.atk * Dun.Get(10)!.bossStat * 0.01,
            Sum(large, new Stat_Battle_Enemy_Dun(10, ENEMY_BATTLE_TYPE.nM)), 1e-3);
    }

    [Fact]
    public void Duels_use_the_stats_sent_with_the_team_and_summons_get_a_share()
    {
        var hunter = Place("witch");
        BuffMan.In.SetBuff(null, hunter, BUFF.Atk_Up, BUFF_TAG.Timed, 5, 0.5f, 0, 0);
        var stat = new Stat_Battle_Pvp(new() { atk = 200, def = 1, hp = 1000, movSpd = 2 });
        // The 200 sent with the team is the base, not the hunter's row, and Atk_Up raises it by
        // half to 300.
        Assert.Equal(300, Sum(hunter, stat), 1e-3);
        // The hunter is both owner and reckoned fighter here, so his own buff multiplies the 0.3
        // share by 1.5.
        Assert.Equal(0.3 * hunter.battle.stat.stat[STAT.ATK].ToDouble() * 1.5, Sum(hunter, new Stat_Battle_Summon(hunter, 0.3)), 1e-3);
    }
}
