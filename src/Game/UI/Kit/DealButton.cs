using static LanternMarch.Engine.Parts;

namespace LanternMarch.UI;

/// <summary>Says in one place what it does, and what that costs or brings. Without an amount it says only the one, or why not.</summary>
public sealed class DealButton : PlateButton
{
    Row row;
    Column words;
    Image icon;
    Label does, amount;

    public string Does { get => does.Text; set => does.Text = value; }

    public string Amount
    {
        get => amount.Text;
        set
        {
            amount.Text = value;
            amount.Object.SetActive(value != "");
            HasIcon = value != "";
        }
    }

    public void Offer(string does, string amount, bool isOn) => (Does, Amount, Interactable) = (does, amount, isOn);
    public void Refuse(string reason) => Offer(reason, "", isOn: false);

    public Sprite? Icon { set => icon.Sprite = value; }
    public bool HasIcon { set => icon.Object.SetActive(value); }

    protected override void Build()
    {
        base.Build();
        this.With(row = Row(gap: 10, Align.Centre).Fill(12, 0, 16, 4).With(
            icon = Kit.Picture(null, 36),
            words = Column(align: Align.Left).With(
                does = Label("", Theme.Small).OneLine(),
                amount = Label("", Theme.Button).OneLine(smallest: 14).Height(23))));
    }

    /// <summary>Puts all on one line.</summary>
    internal void Widen()
    {
        row.With(does, amount);
        does.Object.SiblingIndex = 0;
        words.Object.Destroy();
        (row.Gap, does.Size, amount.Size) = (14, Theme.Button.Size, Theme.Heading.Size);
        amount.Fit();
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

    /// <summary>The one lit thing of a screen, as wide as its column.</summary>
    public static DealButton WideDealButton(string does, string icon, string amount = "", Action? clicked = null)
    {
        var button = DealButton(ButtonKind.Primary, does, icon, amount, clicked).Size(476, 64);
        button.Widen();
        return button;
    }
}
