namespace LanternMarch.Services;

/// <summary>
/// Chance that always falls the same way: what is drawn for somebody follows from his seed and the question, so nothing has to be stored,
/// and no dice of the game move.
/// </summary>
readonly record struct Fate(ulong Seed)
{
    internal Fate For(long question)
    {
        // Neighbouring questions must get answers that have nothing in common.
        var mixed = Seed + 0x9E3779B97F4A7C15 * (ulong)(question + 1);
        mixed = (mixed ^ (mixed >> 30)) * 0xBF58476D1CE4E5B9;
        mixed = (mixed ^ (mixed >> 27)) * 0x94D049BB133111EB;
        return new(mixed ^ (mixed >> 31));
    }

    /// <summary>From 0 to below 1.</summary>
    internal double Share => (Seed >> 11) * (1.0 / (1ul << 53));

    internal double Between(double least, double most) => least + (most - least) * Share;

    internal int Below(int count) => (int)(Share * count);
}
