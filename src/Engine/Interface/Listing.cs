namespace LanternMarch.Engine;

public static class Listing
{
    /// <summary>
    /// Lets a layout hold a row for each item, in their order, and nothing else. The rows it has are used again, and those left
    /// over sleep.
    /// </summary>
    public static void Show<T, TRow>(this LayoutGroup list, IEnumerable<T> items, Action<TRow, T> show) where TRow : Component, new()
    {
        var (rows, count) = (list.Object.Children, 0);
        foreach (var item in items)
        {
            if (count == rows.Count) list.With(Parts.Part<TRow>());
            var row = rows[count++];
            row.SetActive(true);
            show(row.Find<TRow>()!, item);
        }
        for (; count < rows.Count; count++) rows[count].SetActive(false);
    }
}
