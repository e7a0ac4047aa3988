namespace LanternMarch.Services;

/// <summary>
/// Chance that always falls the same way: what is drawn for somebody follows from his seed and a key for the question. So nothing has to be
/// stored, and the game's own chance stays untouched.
/// </summary>
readonly record struct SeededChance(ulong Seed)
{
    internal SeededChance For(long key)
    {
        // Neighbouring keys must give numbers that have nothing in common.
        var mixed = Seed + 0x9E3779B97F4A7C15 * (ulong)(key + 1);
        mixed = (mixed ^ (mixed >> 30)) * 0xBF58476D1CE4E5B9;
        mixed = (mixed ^ (mixed >> 27)) * 0x94D049BB133111EB;
        return new(mixed ^ (mixed >> 31));
    }

    /// <summary>From 0 to below 1.</summary>
    internal double Share => (Seed >> 11) * (1.0 / (1ul << 53));

    internal double Between(double least, double most) => least + (most - least) * Share;

    internal int Below(int count) => (int)(Share * count);
}
