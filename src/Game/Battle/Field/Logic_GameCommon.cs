/*
 * Passes actors' news on to the current stage, and answers their search for a target through the
 * finder of StageMan. The news needs a stage chosen by StageMan.ChangeMode beforehand: until then
 * curStage is null and these calls throw.
 */
namespace LanternMarch.Battle;

/// <summary>What actors tell and ask the stage, whatever is fought. Who is provoked strikes his provoker before anybody else.</summary>
public sealed class Logic_GameCommon : MonoSingleton<Logic_GameCommon>
{
    public void AddActorInStage(Actor actor) => StageMan.In.curStage!.OnAddActorInStage(actor);
    public void TakeDamage(Actor actor) => StageMan.In.curStage!.OnTakeDamage(actor);
    public void Dead(Actor actor) => StageMan.In.curStage!.OnDeathActor(actor);
    public void Clear(Actor actor) => StageMan.In.curStage!.OnClearActor(actor);

    public Actor? FindHunterNormalAttackTarget(Actor finder) => Provoker(finder) ?? StageMan.In.finder.FindHunterNoramlAttackTarget(finder);
    public Actor? FindHunterRangeAttackTarget(Actor finder) => Provoker(finder) ?? StageMan.In.finder.FindHunterRangeAttackTarget(finder);
    public Actor? FindActionTarget(Actor finder, string actionID) => Provoker(finder) ?? StageMan.In.finder.FindActionTarget(finder, actionID);
    public Actor? FindEnemyNormalAttackTarget(Actor finder) => Provoker(finder) ?? StageMan.In.finder.FindEnemyNoramlAttackTarget(finder);

    /// <summary>
    /// Null unless the flag is set. A set flag without a provoker gives null too, so the callers'
    /// ?? goes on to the finder.
    /// </summary>
    static Actor? Provoker(Actor finder) => finder.battle.status is { isOnProvoked: true, provoker: var provoker } ? provoker : null;
}
