using static LanternMarch.Engine.Parts;

namespace LanternMarch.UI;

/// <summary>Says in one place what it does and what that costs or brings. Without an amount, only what it does, or why it can't.</summary>
public sealed class DealButton : PlateButton
{
    Row row, price;
    Column words;
    Image icon, smallIcon;
    Label does, amount;
    bool isWide, isTight;

    public string Does { get => does.Text; set => does.Text = value; }

    public string Amount
    {
        get => amount.Text;
        set
        {
            amount.Text = value;
            Arrange();
        }
    }

    /// <summary>Gives a long reason the whole width: the picture stands small before the amount.</summary>
    public bool IsTight
    {
        set
        {
            isTight = value;
            Arrange();
        }
    }

    public void Offer(string does, string amount, bool isOn) => (Does, Amount, Interactable) = (does, amount, isOn);
    public void Refuse(string reason) => Offer(reason, "", isOn: false);

    public Sprite? Icon { set => icon.Sprite = smallIcon.Sprite = value; }

    protected override void Build()
    {
        base.Build();
        this.With(row = Row(gap: 10, Align.Centre).Fill(12, 0, 16, 4).With(
            icon = Kit.Picture(null, 36),
            words = Column(align: Align.Left).With(
                does = Label("", Theme.Small).OneLine(smallest: 14),
                price = Row(gap: 5).With(smallIcon = Kit.Picture(null, 22), amount = Label("", Theme.Button).OneLine(smallest: 14).Height(23)))));
    }

    void Arrange()
    {
        var hasAmount = amount.Text != "";
        price.Object.SetActive(hasAmount);
        amount.Object.SetActive(hasAmount);
        icon.Object.SetActive(hasAmount && !isTight);
        smallIcon.Object.SetActive(isTight);
        // A word alone is as large as on any other button.
        if (!isWide) does.Size = (hasAmount || isTight ? Theme.Small : Theme.Button).Size;
    }

    /// <summary>Puts all on one line.</summary>
    internal void Widen()
    {
        row.With(does, amount);
        does.Object.SiblingIndex = 0;
        words.Object.Destroy();
        (isWide, row.Gap, does.Size, amount.Size) = (true, 14, Theme.Button.Size, Theme.Heading.Size);
        amount.Fit();
    }

    protected override void Show(Colour ink, bool isOff) =>
        (does.Colour, amount.Colour, icon.IsGrey, smallIcon.IsGrey) = (ink, ink, isOff, isOff);
}

public static partial class Kit
{
    public static DealButton DealButton(ButtonKind kind, string does, string icon, string amount = "", Action? clicked = null)
    {
        var button = Part<DealButton>(b => (b.Kind, b.Does, b.Icon, b.Amount) = (kind, does, Sprite($"icon_{icon}"), amount)).Size(232, 60);
        button.Clicked += clicked;
        return button;
    }

    /// <summary>Held, it clicks again and again, after a while at this interval, in seconds. A slow click stays a single one.</summary>
    public static DealButton Repeating(this DealButton button, float interval = 0.1f) =>
        button.Also<DealButton, ButtonRepeater>(r => (r.SlowInputTerm, r.FastInputTerm) = (Math.Max(0.4f, interval), interval));

    /// <summary>The main button of a screen, as wide as its column.</summary>
    public static DealButton WideDealButton(string does, string icon, string amount = "", Action? clicked = null)
    {
        var button = DealButton(ButtonKind.Primary, does, icon, amount, clicked).Size(476, 64);
        button.Widen();
        return button;
    }
}
