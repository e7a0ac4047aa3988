using LanternMarch.Battle;
using LanternMarch.Tables;
using LanternMarch.UIData;
using LanternMarch.UserData;
using static LanternMarch.ENEMY_BATTLE_TYPE;
using Actor = LanternMarch.Battle.Actor;

namespace LanternMarch;

/// <summary>The rules of the temple: who waits on a floor, how wounded its master stays, and what follows a fight.</summary>
public sealed class Logic_GameDun : Logic_Fight<Logic_GameDun>
{
    public enum DunResultType { win = 0, lose = 1 }

    /// <summary>The stats of the floor's master. He himself goes back to his pool after the fight.</summary>
    NStat.Stat_Battle? boss;

    Routine? _overCo;

    /// <summary>Whether a new try goes on against the master as wounded as he was left.</summary>
    public bool relay { get; private set; } = true;

    /// <summary>What the master had left after the last fight, from 0 to 1.</summary>
    public float bossHpBackUp { get; private set; }

    public string bossID { get; private set; } = "";

    /// <summary>The floor to fight on, from 1; 0 until one is chosen.</summary>
    public int curLv { get; set; }

    /// <summary>Who serves the master of the floor, and he himself.</summary>
    public List<SpawnInfo> spawnInfos { get; } = [];
    public SpawnInfo? bossInfo { get; private set; }

    protected override FightRule Rule => new(Rules.Db.data.dunBattleTime, Rules.Db.data.dunActiveSkillStartValue,
        Rules.Db.data.dunActiveSkillGetPerSec, Rules.Db.data.dunActiveSkillGetPerHit);

    public void StartDungeonWithTryState(bool relay)
    {
        this.relay = relay;
        Logic_Network.In.RequestDunEnter(relay, OnStartDun);
    }

    public void OnStartDun() => StageMan.In.Begin(GAME_MODE.Dun, relay ? bossHpBackUp * 100 : 100f);

    /// <summary>To be called when all stand on the field.</summary>
    public void StartDungeon(TeamDun userTeam, Actor boss)
    {
        (this.boss, bossID) = (boss.battle.stat, boss.actorID);
        Begin(userTeam);
        CondiMan.BroadCast(ConditionKind.dun, 0, null, CondiInfo.ValueType.add, 1);
    }

    public float GetBossHpRaito() => boss == null ? 0 : (float)(boss.stat[STAT.HP] / boss.stat[STAT.MAXHP]).ToDouble();

    public string GetBossName() => bossInfo == null ? "" : StringTools.ToLang(Tables.Actor.Db.data[bossInfo.enemyID].nameLangID);

    protected override void TimeOver() => BattleOver(isWin: false);

    public override void BattleOver(bool isWin) => BattleOver(isWin ? DunResultType.win : DunResultType.lose);

    public void BattleOver(DunResultType result)
    {
        bossHpBackUp = GetBossHpRaito();
        End();
        _overCo = StartRoutine(StageOverRoutineCo(result));
    }

    public override void End()
    {
        base.End();
        _overCo?.Stop();
    }

    IEnumerator<Wait> StageOverRoutineCo(DunResultType result)
    {
        yield return Wait.NextFrame;
        if (result == DunResultType.win)
        {
            var isRecord = curLv > UserDataMan.data.dungeon.maxLv;
            Logic_Network.In.RequestDunResult(curLv, () => { if (isRecord) curLv = UserDataMan.data.dungeon.GetNextLv(); });
            yield break;
        }
        yield return Wait.Seconds(1);
        UIID.Pop_DunContinue.Open(new DunContinue.GetDataSet(bossID, GetBossName(), bossHpBackUp));
    }

    /// <summary>One of each kind that the floor's row names, whatever number it gives.</summary>
    public List<SpawnInfo> GenerateEnemyInfos(int lv, string theme)
    {
        var (enemies, row) = (Logic_EnemySpawn.GetEnemyTheme(theme), Dun.Get(lv)!);
        spawnInfos.Clear();
        foreach (var (type, count) in ((ENEMY_BATTLE_TYPE, int)[])[(cM, row.cM), (cR, row.cR), (nM, row.nM), (nR, row.nR), (s, row.s)])
            if (count != 0) spawnInfos.Add(Logic_EnemySpawn.MakeSpawnInfo(enemies, type, ACTOR_SIZE.s));
        bossInfo = Logic_EnemySpawn.MakeSpawnInfo(enemies, row.bossType, ACTOR_SIZE.l);
        return spawnInfos;
    }
}
