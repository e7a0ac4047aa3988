namespace LanternMarch.Engine;

public static class Listing
{
    /// <summary>
    /// Lets a layout hold a row for each item, in their order, and nothing else. The rows it has are used again, and those left
    /// over are switched off. For more than some forty items take a <see cref="LongList"/>.
    /// </summary>
    public static void Show<T, TRow>(this LayoutGroup list, IEnumerable<T> items, Action<TRow, T> show) where TRow : Component, new()
    {
        var count = 0;
        foreach (var item in items)
        {
            var row = RowAt<TRow>(list.Object, count++);
            row.Object.SetActive(true);
            show(row, item);
        }
        for (var rows = list.Object.Children; count < rows.Count; count++) rows[count].SetActive(false);
    }

    /// <summary>The row that stands there. If that is of another kind, the next one of this kind moves there, or a new one.</summary>
    static TRow RowAt<TRow>(SceneObject list, int place) where TRow : Component, new()
    {
        for (var i = place; i < list.Children.Count; i++)
            if (list.Children[i].Find<TRow>() is { } row) return MoveTo(row);
        var made = Parts.Part<TRow>();
        made.Object.SetParent(list, keepWorld: false);
        return MoveTo(made);

        TRow MoveTo(TRow row)
        {
            if (list.Children[place] != row.Object) row.Object.SiblingIndex = place;
            return row;
        }
    }
}
