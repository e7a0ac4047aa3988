using static LanternMarch.Engine.Parts;

namespace LanternMarch.UI;

/// <summary>A line of a table: a name and its value. Every other one has a ground, so that the eye keeps its line.</summary>
public sealed class Fact : Component
{
    Image ground;
    Label name, value;

    public Label Name => name;
    public Label Value => value;

    protected override void Build()
    {
        ground = Object.Add<Image>(i => (i.Colour, i.TakesTouches) = (Theme.Paper.WithAlpha(0.04f), false));
        this.Height(36).With(Row(gap: 12).Fill(12, 0, 12, 0).With(
            name = Label("", Theme.Body).OneLine(smallest: 14).Grow(),
            value = Label("", Theme.Number)));
    }

    public void Show(string named, string is_) => (name.Text, value.Text) = (named, is_);

    protected override void OnEnable() => ground.Enabled = Object.SiblingIndex % 2 == 0;
}

public static partial class Kit
{
    public static Fact Fact(string name, string value = "") => Part<Fact>(f => f.Show(name, value));

    /// <summary>Leads into a block: lantern letters on a thin gold line, and at its end what the block amounts to.</summary>
    public static Component Heading(string text, string note = "") => Area().Height(28).With(
        Label(text, Theme.Text.In(Theme.Lantern)).At(Align.Left, 0, 1),
        Label(note, Theme.Small).At(Align.Right, 0, 1),
        Part<Image>(i => (i.Colour, i.TakesTouches) = (Theme.Gold.WithAlpha(0.35f), false)).Dock(Align.Bottom, 1));

    /// <summary>Headings and facts below each other, all as wide as the table.</summary>
    public static Column Table(float width, float gap = 0) => Part<Column>(c => (c.Gap, c.Stretch) = (gap, true)).Fit().Width(width);
}
