using static LanternMarch.Engine.Parts;

namespace LanternMarch.UI;

/// <summary>A button with writing, and a picture before it if it has one.</summary>
public sealed class TextButton : PlateButton
{
    Image icon;
    Label label;

    public string Text { get => label.Text; set => label.Text = value; }

    public float TextSize { set => label.Size = value; }

    public Sprite? Icon
    {
        set
        {
            icon.Sprite = value;
            icon.Object.SetActive(value != null);
        }
    }

    protected override void Build()
    {
        base.Build();
        this.With(Row(gap: 8, Align.Centre).Fill(14, 0, 14, 4).With(
            icon = Kit.Picture(null, 32).Hidden(),
            label = Label("", Theme.Button).OneLine(smallest: 14)));
    }

    protected override void Show(Colour ink, bool isOff) => (label.Colour, icon.IsGrey) = (ink, isOff);
}

public static partial class Kit
{
    /// <summary>The main button of a screen: only one is lit.</summary>
    public static TextButton PrimaryButton(string text, Action? clicked = null, float textSize = 20) =>
        TextButton(ButtonKind.Primary, text, clicked, textSize);

    public static TextButton SecondaryButton(string text, Action? clicked = null) => TextButton(ButtonKind.Secondary, text, clicked);

    /// <summary>Shows a price, in a currency of the game or, without one, as a store writes it.</summary>
    public static TextButton PriceButton(string price, string? currency = null, Action? clicked = null)
    {
        var button = TextButton(ButtonKind.Price, price, clicked, Theme.Heading.Size);
        if (currency != null) button.Icon = Sprite($"icon_{currency}");
        return button;
    }

    static TextButton TextButton(ButtonKind kind, string text, Action? clicked, float textSize = 20)
    {
        var button = Part<TextButton>(b => (b.Kind, b.Text, b.TextSize) = (kind, text, textSize)).Size(164, 56);
        button.Clicked += clicked;
        return button;
    }
}
