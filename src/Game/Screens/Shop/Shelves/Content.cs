using LanternMarch.UI;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UIShop;

/// <summary>A thing that a package holds: how many and, below, what it is called.</summary>
public sealed class Content : Component
{
    Image icon;
    Label amount, name;

    protected override void Build() => this.Height(66).With(
        Row(gap: 6).Dock(Align.Top, 40).With(icon = Picture(null, 40), amount = Label("", Theme.Number)),
        name = Label("", Theme.Small).OneLine(smallest: 14).Dock(Align.Bottom, 20, left: 2));

    public void Show(PreviewBox.Data content) =>
        (icon.Sprite, amount.Text, name.Text) = (content.sprite, $"x{content.GetCount()}", content.name);
}

static class Contents
{
    const float Room = 500, Widest = 122, Gap = 4;

    internal static Row Row() => Parts.Row(Gap).Height(66);

    /// <summary>All that a package holds, side by side: up to four things stand in the columns of the packages above and below.</summary>
    internal static void ShowContents(this Row row, List<PreviewBox.Data> contents)
    {
        var width = Math.Min(Widest, (Room + Gap) / contents.Count - Gap);
        row.Show(contents, (Content part, PreviewBox.Data content) => part.Width(width).Show(content));
    }
}
