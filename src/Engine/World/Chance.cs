namespace LanternMarch.Engine;

/// <summary>A world's random numbers: the same seed plays the same game.</summary>
public sealed class Chance
{
    Random random = new(0);

    public void Seed(int seed) => random = new Random(seed);

    /// <summary>From 0 to 1, both possible.</summary>
    public float Value => Math.Min(1f, (float)(random.NextDouble() * 1.0000001));

    /// <summary>A whole number from min to below max; min if they are equal.</summary>
    public int Range(int min, int max) => max <= min ? min : random.Next(min, max);

    public float Range(float min, float max) => min + (max - min) * Value;
}
