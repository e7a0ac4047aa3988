using static LanternMarch.Engine.Parts;

namespace LanternMarch.UI;

/// <summary>Says in one place what it does, and what that costs or brings.</summary>
public sealed class DealButton : PlateButton
{
    Image icon;
    Label does, amount;

    public string Does { get => does.Text; set => does.Text = value; }
    public string Amount { get => amount.Text; set => amount.Text = value; }
    public Sprite? Icon { set => icon.Sprite = value; }

    protected override void Build()
    {
        base.Build();
        this.With(Row(gap: 10, Align.Centre).Fill(12, 0, 16, 4).With(
            icon = Kit.Picture(null, 36),
            Column(align: Align.Left).With(
                does = Label("", Theme.Small).OneLine(),
                amount = Label("", Theme.Button).OneLine(smallest: 14).Height(23))));
    }

    protected override void Show(Colour ink, bool isOff) => (does.Colour, amount.Colour, icon.IsGrey) = (ink, ink, isOff);
}

public static partial class Kit
{
    public static DealButton DealButton(ButtonKind kind, string does, string icon, string amount = "", Action? clicked = null)
    {
        var button = Part<DealButton>(b => (b.Kind, b.Does, b.Icon, b.Amount) = (kind, does, Sprite($"icon_{icon}"), amount)).Size(232, 60);
        button.Clicked += clicked;
        return button;
    }
}
