namespace LanternMarch;

public static partial class Rands
{
    /// <summary>An index, each as likely as its weight says; -1 if no weight is above zero.</summary>
    public static int WeightedRandomIdx(IReadOnlyList<int> weights)
    {
        var sum = 0;
        for (var i = 0; i < weights.Count; i++)
            sum += weights[i];

        var roll = Range(1, sum);
        for (var i = 0; i < weights.Count; i++)
        {
            roll -= weights[i];
            if (roll <= 0)
                return i;
        }
        return -1;
    }

    /// <summary>The default if no weight is above zero.</summary>
    public static T? WeightedRandomItem<T>(IReadOnlyList<T> list, IReadOnlyList<int> weights) =>
        PrimTools.GetSafe(list, WeightedRandomIdx(weights));

    /// <summary>
    /// The keys are running totals: with 10 and 30, the second item is drawn for a roll from 11 to 30.
    /// The first one has the roll of 0 as well.
    /// </summary>
    public static T? Weighted<T>(SortedList<int, T> list)
    {
        if (list.Count == 0)
            return default;

        var roll = Range(0, list.GetKeyAtIndex(list.Count - 1));
        var at = 0;
        while (list.GetKeyAtIndex(at) < roll)
            at++;
        return list.GetValueAtIndex(at);
    }
}
