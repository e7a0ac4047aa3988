namespace LanternMarch.Battle;

/// <summary>
/// Remembers an actor for as long as he stands where he was placed. Actors are pooled: an old reference may be somebody else by now.
/// </summary>
readonly struct ActorLink
{
    readonly Actor? actor;
    readonly BattleStatus? placement;

    internal ActorLink(Actor? actor) => (this.actor, placement) = (actor, actor?.battle.status);

    internal Actor? Now => actor?.battle.status == placement ? actor : null;
}
