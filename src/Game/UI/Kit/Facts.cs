using static LanternMarch.Engine.Parts;

namespace LanternMarch.UI;

/// <summary>
/// A line of a table: a name and its value, and perhaps a second value, to compare. Every other line has a background, so that the eye
/// keeps to it.
/// </summary>
public sealed class Fact : Component
{
    Image ground;
    Label name, value, other;

    public Label Name => name;
    public Label Value => value;

    /// <summary>The second value, in a column of its own.</summary>
    public Label Other => other;

    protected override void Build()
    {
        ground = Object.Add<Image>(i => (i.Colour, i.TakesTouches) = (Theme.Paper.WithAlpha(0.04f), false));
        this.Height(36).With(Row().Fill(Kit.LinePadding, 0, Kit.LinePadding, 0).With(
            name = Label("", Theme.Body).OneLine(smallest: 14).Grow(),
            value = Label("", Theme.Number),
            other = Label("", Theme.Number).OneLine(smallest: 14).Width(Kit.SecondColumn).Aligned(Align.Right).Hidden()));
    }

    public void Show(string nameText, string valueText, string? otherText = null)
    {
        (name.Text, value.Text, other.Text) = (nameText, valueText, otherText ?? "");
        other.Object.SetActive(otherText != null);
    }

    protected override void OnEnable() => ground.Enabled = Object.SiblingIndex % 2 == 0;
}

/// <summary>The heading of a block, on a thin gold line. On its right may stand a sum, or the names of the columns below.</summary>
public sealed class Heading : Component
{
    Label text, note, other;
    Row notes;

    public string Text { set => text.Text = value; }
    public string Note { set => note.Text = value; }
    public Colour Colour { set => text.Colour = value; }

    protected override void Build() => this.Height(28).With(
        text = Label("", Theme.Text.In(Theme.Lantern)).At(Align.Left, 0, 1),
        notes = Row().At(Align.Right, 0, 1).With(
            note = Label("", Theme.Small),
            other = Label("", Theme.Small).Width(Kit.SecondColumn).Aligned(Align.Right).Hidden()),
        Kit.Tint(Theme.Gold.WithAlpha(0.35f)).Dock(Align.Bottom, 1));

    /// <summary>Names both columns of the table below.</summary>
    public void NameColumns(string first, string second)
    {
        (note.Text, other.Text) = (first, second);
        other.Object.SetActive(true);
        notes.At(Align.Right, Kit.LinePadding, 1);
    }
}

public static partial class Kit
{
    internal const float LinePadding = 12, SecondColumn = 108;

    public static Fact Fact(string name, string value = "") => Part<Fact>(f => f.Show(name, value));

    public static Heading Heading(string text, string note = "") => Part<Heading>(h => (h.Text, h.Note) = (text, note));

    /// <summary>Over a table with two values in each line.</summary>
    public static Heading Heading(string text, string firstColumn, string secondColumn)
    {
        var heading = Heading(text);
        heading.NameColumns(firstColumn, secondColumn);
        return heading;
    }

    /// <summary>Headings and facts below each other, all as wide as the table.</summary>
    public static Column Table(float width, float gap = 0) => Part<Column>(c => (c.Gap, c.Stretch) = (gap, true)).Fit().Width(width);
}
