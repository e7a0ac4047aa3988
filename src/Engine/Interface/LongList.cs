using System.Numerics;

namespace LanternMarch.Engine;

/// <summary>
/// The content of a scroll view of which only the rows in view exist. All are of one height; in several columns they are cells.
/// </summary>
public sealed class LongList : LayoutGroup
{
    // How far badges and glows may stand out of their rows, in reference pixels.
    const float Reach = 16;

    static readonly WorldLocal<PhaseCalls<LongList>> inUse = new(() => new(Phase.Layout, static l => l.Follow()));

    float rowHeight = 72, gap;
    int columns = 1;

    // One for each item; null for those out of view.
    SceneObject?[] rows = [];
    (int From, int End) inView;
    Func<SceneObject> take = () => throw new InvalidOperationException("Nothing is shown yet.");
    Action<SceneObject, int> draw = (_, _) => { };
    bool isNew;

    public float RowHeight { get => rowHeight; set => Change(ref rowHeight, value); }
    public float Gap { get => gap; set => Change(ref gap, value); }
    public int Columns { get => columns; set => Change(ref columns, value); }

    ScrollView View => Object.FindUp<ScrollView>() ?? throw new InvalidOperationException("A long list belongs into a scroll view.");

    float Step => rowHeight + gap;

    /// <summary>
    /// Shows a row for each item, in their order. May be called again with other items and other rows: the list stays where it
    /// is, and rows in view stay those of their places. A row that comes into view held another item before.
    /// </summary>
    public void Show<T, TRow>(IEnumerable<T> items, Action<TRow, T> show) where TRow : Component, new()
    {
        T[] all = [.. items];
        take = Take<TRow>;
        draw = (row, place) => show(row.Find<TRow>()!, all[place]);
        var before = rows;
        rows = new SceneObject?[all.Length];
        for (var i = inView.From; i < inView.End; i++)
            if (i < rows.Length && Is<TRow>(before[i])) rows[i] = before[i];
            else Rest(ref before[i]);
        inView = (Math.Min(inView.From, rows.Length), Math.Min(inView.End, rows.Length));
        isNew = true;
        Changed();
        if (IsActive) Follow();
    }

    /// <summary>Brings an item into the middle, as far as the list goes.</summary>
    public void ScrollTo(int item, float seconds = 0)
    {
        var view = View;
        var way = Padding.Top + item / columns * Step - (view.Object.Rect.Height - rowHeight) / 2;
        var position = view.Range == 0 ? 1 : 1 - Math.Clamp(way / view.Range, 0, 1);
        if (seconds > 0) view.ScrollTo(position, seconds);
        else
        {
            view.Halt();
            view.Position = position;
            Follow();
        }
    }

    protected internal override void OnEnable()
    {
        inUse.Value.Add(this);
        Follow();
    }

    protected internal override void OnDisable() => inUse.Value.Remove(this);

    /// <summary>Gives a row to each item in view, and takes it from the others.</summary>
    void Follow()
    {
        var view = View;
        view.KeepWithin();
        var top = view.Scrolled - Padding.Top;
        var end = Math.Clamp((int)((top + view.Object.Rect.Height + Reach) / Step + 1) * columns, 0, rows.Length);
        var from = Math.Clamp((int)((top - Reach) / Step) * columns, 0, end);
        if (!isNew && (from, end) == inView) return;
        for (var i = inView.From; i < inView.End; i++)
            if (i < from || i >= end) Rest(ref rows[i]);
        var drawsAll = isNew;
        (inView, isNew) = ((from, end), false);
        for (var i = from; i < end; i++)
            if (drawsAll || rows[i] == null) Fill(i);
    }

    void Fill(int place)
    {
        var (row, turn) = (rows[place] ??= take(), place - inView.From);
        if (Object.Children[turn] != row) row.SiblingIndex = turn;
        row.SetActive(true);
        Guard.Run(() => draw(row, place), row);
    }

    /// <summary>Switches a row off, and puts it behind those in view.</summary>
    void Rest(ref SceneObject? row)
    {
        if (row == null) return;
        Object.World.Input.LetGoOf(row);
        row.SetActive(false);
        row.SiblingIndex = Object.Children.Count;
        row = null;
    }

    SceneObject Take<TRow>() where TRow : Component, new()
    {
        foreach (var row in Object.Children)
        {
            if (row.ActiveSelf || !Is<TRow>(row)) continue;
            // Tweens that ended when it went out of view may have left it moved or scaled.
            (row.Rect.Offset, row.Rect.Shift, row.LocalScale) = (Vector2.Zero, Vector2.Zero, Vector3.One);
            return row;
        }
        var made = Parts.Part<TRow>().Object;
        made.SetParent(Object, keepWorld: false);
        return made;
    }

    static bool Is<TRow>(SceneObject? row) where TRow : Component => row.Alive() && row.Find<TRow>() != null;

    public override float Measure(int axis)
    {
        var lines = (rows.Length + columns - 1) / columns;
        return Inset(axis) + (axis == 0 ? 0 : Math.Max(0, lines * Step - gap));
    }

    internal override void Place(int axis)
    {
        var width = (Room(0) + gap) / columns - gap;
        for (var i = inView.From; i < inView.End; i++)
        {
            if (rows[i] is not { } row) continue;
            if (axis == 0) Lay(row.Rect, 0, i % columns * (width + gap), width);
            else Lay(row.Rect, 1, i / columns * Step, rowHeight);
        }
    }
}
