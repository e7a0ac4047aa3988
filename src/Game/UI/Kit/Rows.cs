using static LanternMarch.Engine.Parts;

namespace LanternMarch.UI;

/// <summary>A name, its value, and perhaps how much that would gain.</summary>
public sealed class ValueRow : Component
{
    Label name, value, gain;

    protected override void Build()
    {
        Object.Add<Image>(i => i.Sprite = Kit.Sprite("list_row"));
        this.With(Row(gap: 12, Align.Left).Fill(16, 0, 16, 2).With(
            name = Label("", Theme.Text.In(Theme.Bone)).OneLine(smallest: 14).Grow(),
            value = Label("", Theme.Number),
            gain = Label("", Theme.Small.In(Theme.Jade)).Width(48).Aligned(Align.TopRight)));
        // Aligns the small letters with the large ones.
        gain.Rect.Shift = new(0, -2);
    }

    public void Show(string nameText, string valueText, string gainText = "")
    {
        (name.Text, value.Text, gain.Text) = (nameText, valueText, gainText);
        gain.Object.SetActive(gainText != "");
    }
}

public static partial class Kit
{
    public static ValueRow ValueRow(string name, string value, string gain = "")
    {
        var row = Part<ValueRow>().Size(344, 40);
        row.Show(name, value, gain);
        return row;
    }

    /// <summary>The ground of a row in a list; the one that matters most is lit.</summary>
    public static Image RowFrame(bool isLit = false) => Piece(isLit ? "list_row_on" : "list_row");

    /// <summary>An amount of something in a small dark frame: what a package holds.</summary>
    public static Image AmountChip(string icon, string amount) => Piece("hud_panel").Size(120, 44).With(
        Row(gap: 8).Fill(8, 0, 8, 0).With(Icon(icon, 32), Label(amount, Theme.Number).OneLine(smallest: 14)));
}
