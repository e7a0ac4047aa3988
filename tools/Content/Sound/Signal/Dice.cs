namespace LanternMarch.Content.Sounds;

/// <summary>Chance that falls the same way for the same name, on every machine and runtime.</summary>
sealed class Dice(string name)
{
    ulong _state = Seed(name);

    /// <summary>Evenly between 0 and 1.</summary>
    public double Next()
    {
        var z = _state += 0x9E3779B97F4A7C15;
        z = (z ^ (z >> 30)) * 0xBF58476D1CE4E5B9;
        z = (z ^ (z >> 27)) * 0x94D049BB133111EB;
        return ((z ^ (z >> 31)) >> 11) * (1.0 / (1UL << 53));
    }

    /// <summary>Evenly between two values.</summary>
    public double Between(double low, double high) => low + (high - low) * Next();

    /// <summary>A value that strays by at most the given share, mostly by little.</summary>
    public double Near(double value, double share) => value * (1 + share * (Next() + Next() - 1));

    /// <summary>Strays about zero as a hand does.</summary>
    public double Waver(double size) => size * (Next() + Next() + Next() - 1.5);

    static ulong Seed(string name)
    {
        var hash = 14695981039346656037UL;
        foreach (var letter in name) hash = (hash ^ letter) * 1099511628211UL;
        return hash;
    }
}
