using System.Numerics;

namespace LanternMarch.Engine;

/// <summary>
/// Makes the parts of a view, each on an object of its own. Write a view as one nested expression in the picture's shape:
/// <code>
/// this.With(
///     title = Label("Armory", Theme.Title).At(Align.Top, 0, 20),
///     Row(gap: 16).Fill(20).With(
///         slots = Grid(columns: 6, cell: 76, gap: 12),
///         equip = Button("Equip")));
/// </code>
/// Parts stay inactive until With hangs them under an active object: so components awake only when the whole tree is there.
/// </summary>
public static class Parts
{
    static readonly WorldLocal<SceneObject?> unattached = new();

    /// <summary>An object with any component.</summary>
    public static T Part<T>(Action<T>? setUp = null) where T : Component, new()
    {
        if (!unattached.Value.Alive()) unattached.Value = new SceneObject("Unattached parts", active: false);
        var part = new SceneObject(typeof(T).Name, unattached.Value);
        _ = part.Rect;
        return part.Find<T>() ?? part.Add(setUp);
    }

    /// <summary>An area without a look: a frame for others.</summary>
    public static Rect Area() => Part<Rect>();

    public static Label Label(string text, TextStyle style) =>
        Part<Label>(l => (l.Style, l.Text) = (style, text)).Fit();

    /// <summary>A picture in its own size.</summary>
    public static Image Picture(Sprite? sprite) => Part<Image>(i => i.Sprite = sprite).Fit();

    public static Row Row(float gap = 0, Align align = Align.Left) => Part<Row>(r => (r.Gap, r.Align) = (gap, align)).Fit();

    public static Column Column(float gap = 0, Align align = Align.TopLeft) => Part<Column>(c => (c.Gap, c.Align) = (gap, align)).Fit();

    public static Grid Grid(int columns, float cell, float gap = 0) =>
        Part<Grid>(g => (g.Columns, g.Cell, g.Gap) = (columns, new Vector2(cell), new Vector2(gap))).Fit();

    /// <summary>For what a scroll view shows of many items; in several columns they are cells.</summary>
    public static LongList LongList(float rowHeight, float gap = 0, int columns = 1) =>
        Part<LongList>(l => (l.RowHeight, l.Gap, l.Columns) = (rowHeight, gap, columns));

    /// <summary>A window on a longer part, to scroll down it, or across. A column's rows become as wide as the window.</summary>
    public static ScrollView Scroll(Component content, bool across = false)
    {
        var view = Part<ScrollView>(v => v.IsAcross = across).Also<ScrollView, Mask>().Also<ScrollView, TouchArea>();
        if (content is LineLayout list) list.Stretch = true;
        view.With(content).Content = content.Object.Rect;
        return view;
    }
}
