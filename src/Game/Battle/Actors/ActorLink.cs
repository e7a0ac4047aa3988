namespace LanternMarch.Battle;

/// <summary>
/// Remembers an actor for as long as he stands where he was placed. Actors are pooled: an old reference may be somebody else by now.
/// </summary>
public readonly struct ActorLink(Actor? actor)
{
    readonly BattleStatus? placement = actor?.battle.status;

    public Actor? Now => actor?.battle.status == placement ? actor : null;

    /// <summary>His stats of that time: his shots and zones still use them when he has left.</summary>
    public NStat.Stat_Battle? Stat { get; } = actor?.battle.stat;

    public static implicit operator ActorLink(Actor? actor) => new(actor);
}
