namespace LanternMarch;

public static partial class ExtentionMethod
{
    public static void AddOnce<T>(this ICollection<T> collection, T value)
    {
        if (!collection.Contains(value))
            collection.Add(value);
    }

    public static void AddsOnce<T>(this ICollection<T> collection, IEnumerable<T> values)
    {
        foreach (var value in values)
            collection.AddOnce(value);
    }

    /// <summary>Any element, each as likely; the default if there is none.</summary>
    public static T? GetRandomValue<T>(this IReadOnlyCollection<T> collection)
    {
        if (collection.Count == 0)
            return default;
        var index = Rands.RangeEx(0, collection.Count);
        return collection is IReadOnlyList<T> list ? list[index] : collection.ElementAt(index);
    }

    // The next two are no extensions: they would quietly take the place of LINQ's, which answer differently.

    /// <summary>What second does not hold, in order and with its repeats.</summary>
    public static List<T> Except<T>(IEnumerable<T> first, IEnumerable<T> second) => [.. first.Where(item => !second.Contains(item))];

    /// <summary>The smallest integer for an empty sequence.</summary>
    public static int Max<T>(IEnumerable<T> items, Func<T, int> selector) => items.Select(selector).DefaultIfEmpty(int.MinValue).Max();
}
