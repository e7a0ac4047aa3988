namespace LanternMarch;

/// <summary>An enemy who waits on the field.</summary>
public sealed record SpawnInfo(string enemyID, ACTOR_SIZE size)
{
    public bool boss { get; init; }
}
