namespace LanternMarch;

/// <summary>The random numbers of the running world: the same seed gives the same ones.</summary>
public static partial class Rands
{
    public static void SetSeed(int seed) => World.Current.Chance.Seed(seed);

    /// <summary>From 0 to 1, both possible.</summary>
    public static float GetValue() => World.Current.Chance.Value;

    /// <summary>Both ends are possible.</summary>
    public static int Range(int min, int max) => max <= min ? min : RangeEx(min - 1, max) + 1; // max + 1 might not fit an int

    /// <summary>The upper end is not possible.</summary>
    public static int RangeEx(int min, int max) => World.Current.Chance.Range(min, max);

    public static float Range(float min, float max) => World.Current.Chance.Range(min, max);

    public static bool Percent(int trueWeight) => trueWeight >= Range(1, 100);
    public static bool PercentF(float trueWeight) => Range(0f, 100f) < trueWeight;

    public static T PickOne<T>(IReadOnlyList<T> array) => array[RangeEx(0, array.Count)];

    /// <summary>Like <see cref="Range(int, int)"/>, but never lastVal again, unless there is nothing else.</summary>
    public static int UniqueRange(int min, int max, ref int lastVal)
    {
        int drawn;
        do
            drawn = Range(min, max);
        while (drawn == lastVal && min < max);
        return lastVal = drawn;
    }

    public static int UniqueRangeEx(int min, int max, ref int lastVal) => UniqueRange(min, max - 1, ref lastVal);
}
