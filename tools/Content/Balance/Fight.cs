namespace LanternMarch.Content;

/// <summary>
/// A stage fought on a line, with the game's rules for damage, reach and pauses, and without chance: dodges and critical
/// hits count by how often they happen.
/// </summary>
sealed class Fight(IReadOnlyList<Fighter> hunters, IReadOnlyList<Fighter> enemies)
{
    const double Step = 0.05, LongestFight = 180;

    /// <summary>From the last death to the next stage: the fall, the pause after it, and the dark between.</summary>
    public const double Pause = 3;

    public double Seconds { get; private set; }
    public bool Won { get; private set; }
    public int Kills => enemies.Count(e => !e.Alive);

    public Fight Play()
    {
        while (hunters.Any(h => h.Alive) && enemies.Any(e => e.Alive) && Seconds < LongestFight)
        {
            foreach (var hunter in hunters) hunter.Act(enemies, Step);
            foreach (var enemy in enemies) enemy.Act(hunters, Step);
            Seconds += Step;
        }
        Won = enemies.All(e => !e.Alive);
        return this;
    }
}
