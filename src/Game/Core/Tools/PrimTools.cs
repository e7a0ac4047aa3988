using System.Diagnostics.CodeAnalysis;

namespace LanternMarch;

public static partial class PrimTools
{
    public static bool HasIndex<T>(IReadOnlyCollection<T> list, int index) => index >= 0 && index < list.Count;

    public static T? GetSafe<T>(IReadOnlyList<T> list, int index, T? defaultVal = default) =>
        HasIndex(list, index) ? list[index] : defaultVal;

    /// <summary>A missing list counts as an empty one.</summary>
    public static T? First<T>(IEnumerable<T>? items, T? defaultVal = default) => (items ?? []).FirstOrDefault(defaultVal!);

    /// <summary>A missing list counts as an empty one.</summary>
    public static T? Last<T>(IEnumerable<T>? items, T? defaultVal = default) => (items ?? []).LastOrDefault(defaultVal!);

    /// <summary>The text's first maxLength characters, one fewer where that would cut an emoji in half.</summary>
    [return: NotNullIfNotNull(nameof(text))]
    public static string? Trunc(string? text, int maxLength)
    {
        if (text == null || text.Length <= maxLength)
            return text;
        var cutsPair = maxLength > 0 && char.IsSurrogatePair(text, maxLength - 1);
        return text[..(cutsPair ? maxLength - 1 : maxLength)];
    }

    /// <summary>Grows or shrinks the list at its end. What goes is handed over while it is still in the list.</summary>
    public static void AdjustSize<T>(List<T> list, int newSize, Func<T> getAddItem, Action<T> onRemoveItem)
    {
        while (list.Count < newSize)
            list.Add(getAddItem());

        for (var i = list.Count - 1; i >= newSize; i--)
        {
            onRemoveItem(list[i]);
            list.RemoveAt(i);
        }
    }
}
