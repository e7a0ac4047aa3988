using LanternMarch.Battle;
using LanternMarch.DirizuroCommon;
using Actor = LanternMarch.Battle.Actor;

namespace LanternMarch;

/// <summary>The clock of a fight beside the march, and the gauges from which both sides pay for their skills.</summary>
public abstract class Logic_Fight<T> : MonoSingleton<T>, IFight where T : Logic_Fight<T>, new()
{
    /// <summary>How long it lasts, and what a gauge holds at first, gains by the second and by each hit.</summary>
    protected readonly record struct FightRule(float Seconds, float StartValue, float GetPerSec, float GetPerHit);

    readonly List<Team> sides = new(2);
    Routine? _countDownCo, _activeSkillCo;

    public IReadOnlyList<Team> teams => sides;

    public float leftTime { get; private set; }
    public bool isReady { get; set; }

    protected abstract FightRule Rule { get; }

    /// <summary>False while the clock has to wait.</summary>
    protected virtual bool IsClockRunning => true;

    /// <summary>Called when the time is up and nobody has won.</summary>
    protected abstract void TimeOver();

    public abstract void BattleOver(bool isWin);

    /// <summary>To be called when all stand on the field, with the player's side first.</summary>
    protected void Begin(params ReadOnlySpan<Team> teams)
    {
        End();
        leftTime = Rule.Seconds;
        sides.Clear();
        sides.AddRange(teams);
        foreach (var team in teams) ((IActiveSkill)team).activeGage = Rule.StartValue;
        foreach (var skill in Skills) skill.Enabled = true;
        _countDownCo = StartRoutine(StartCountDown());
        _activeSkillCo = StartRoutine(StartActiveSkillCo());
    }

    IEnumerator<Wait> StartCountDown()
    {
        while (leftTime > 0)
        {
            if (IsClockRunning) leftTime = Math.Max(0, leftTime - GTimer.deltaTime);
            yield return Wait.NextFrame;
        }
        StageMan.In.curStage!.SetState(STAGE_STATE.NONE);
        Broadcaster.SendEvent(Constant.EVENT.STAGE_END);
        TimeOver();
    }

    /// <summary>Fills the gauges by the second. This may go beyond their limit.</summary>
    IEnumerator<Wait> StartActiveSkillCo()
    {
        while (true)
        {
            foreach (var team in teams) ((IActiveSkill)team).activeGage += GTimer.deltaTime * Rule.GetPerSec;
            yield return Wait.NextFrame;
        }
    }

    public void StopCountDown() => _countDownCo?.Stop();

    public virtual void End()
    {
        // The player reads the result: his boosts' time must not run meanwhile.
        if (isReady) Logic_BattleSpeed.In.PauseBoost();
        isReady = false;
        _countDownCo?.Stop();
        _activeSkillCo?.Stop();
        foreach (var skill in Skills) skill.Enabled = false;
    }

    public virtual void TakeDamage(Actor actor)
    {
        if (actor.battle.actorType == ACTOR_TYPE.HUNTER) (actor.team as IActiveSkill)?.AddGage(Rule.GetPerHit);
    }

    public void UseActiveSkill(Actor actor)
    {
        if (actor.Object.Find<ActiveSkill>() is { Enabled: true } skill) skill.UseActiveSkill();
    }

    public float GetUserTeamActiveSkillGage() => GetGage(0);

    protected float GetGage(int side) => side < teams.Count ? ((IActiveSkill)teams[side]).GetGage() : 0;

    IEnumerable<ActiveSkill> Skills => teams.SelectMany(SkillsOf);

    protected static IEnumerable<ActiveSkill> SkillsOf(Team team) =>
        team.inBattles.Values.Cast<Actor>().Select(actor => actor.Object.Find<ActiveSkill>()).OfType<ActiveSkill>();
}
