using LanternMarch.Battle;
using LanternMarch.Network;
using LanternMarch.Tables;
using Actor = LanternMarch.Battle.Actor;

namespace LanternMarch;

/// <summary>The rules of duels: how the other side calls its skills, and what follows a fight.</summary>
public sealed class Logic_GamePvp : Logic_Fight<Logic_GamePvp>
{
    readonly List<ActiveSkill> _othersActiveSkills = [];
    Routine? _aiActiveSkillCo;

    /// <summary>Whether the next duel begins by itself.</summary>
    public bool isAutoRestartOn { get; private set; }

    /// <summary>The result of the last duel.</summary>
    public PvpResultType result { get; private set; }

    protected override FightRule Rule => new(Rules.Db.data.pvpBattleTime, Rules.Db.data.pvpActiveSkillStartValue,
        Rules.Db.data.pvpActiveSkillGetPerSec, Rules.Db.data.pvpActiveSkillGetPerHit);

    protected override bool IsClockRunning => isReady;

    /// <summary>Whether the day's ranking is being worked out, and no duel can begin.</summary>
    public static bool IsPvpCalculateTime() => Logic_Network.IsPvpCalculateTime(TimeSvr.Now);

    public static bool IsPvpServerPossible() => ServerMan.In.servicePvp;

    /// <summary>To be called when all stand on the field.</summary>
    public void StartPvp(TeamPvp userTeam, TeamPvp otherTeam)
    {
        Begin(userTeam, otherTeam);
        _aiActiveSkillCo = StartRoutine(AIActiveSkillCo(otherTeam));
        foreach (var ranking in (RankingKind[])[RankingKind.pvp, RankingKind.pvpPoint]) RankingMan.In.ClearRanking(ranking, 0);
        CondiMan.BroadCast(ConditionKind.pvp, 0, null, CondiInfo.ValueType.add, 1);
    }

    /// <summary>Tries a skill of the other team each second, at any speed of the fight.</summary>
    IEnumerator<Wait> AIActiveSkillCo(TeamPvp otherTeam)
    {
        _othersActiveSkills.Clear();
        _othersActiveSkills.AddRange(SkillsOf(otherTeam));
        while (_othersActiveSkills.Count > 0)
        {
            _othersActiveSkills.GetRandomValue()!.UseActiveSkill();
            yield return Wait.Seconds(1);
        }
    }

    public override void TakeDamage(Actor actor)
    {
        if (actor.battle.status.IsActivity()) base.TakeDamage(actor);
        else LogEx.W(Log.to, "비활성액터가 맞앗어?");
    }

    public float GetOtherTeamActiveSkillGage() => GetGage(1);

    protected override void TimeOver() => BattleOver(PvpResultType.draw);

    public override void BattleOver(bool isWin) => BattleOver(isWin ? PvpResultType.win : PvpResultType.lose);

    public void BattleOver(PvpResultType result)
    {
        this.result = result;
        End();
        Logic_Network.In.RequestPvpResult(result.ToString(), ShowResult);
    }

    public override void End()
    {
        base.End();
        _aiActiveSkillCo?.Stop();
    }

    public void ShowResult() => (result switch
    {
        PvpResultType.win => UIID.Pop_PvpResultWin,
        PvpResultType.draw => UIID.Pop_PvpDraw,
        _ => UIID.Pop_PvpDefeat,
    }).Open();

    /// <summary>Switches it, and gives the new value.</summary>
    public bool OnButtonAutoCheck() => isAutoRestartOn = !isAutoRestartOn;
}
