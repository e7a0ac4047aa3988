using static LanternMarch.Engine.Parts;

namespace LanternMarch.UI;

/// <summary>What the player owns of a currency, perhaps with the way to more.</summary>
public sealed class CurrencyPill : Component
{
    Label amount;
    Row row;
    UIAsset counter;
    bool hasShown;

    /// <summary>The sentence with which a press is answered: what the currency is for.</summary>
    internal string? Use { get; set; }

    public Image Icon { get; private set; }
    public string Amount { get => amount.Text; set => amount.Text = value; }

    protected override void Build()
    {
        Rect changes;
        Object.Add<Image>(i => i.Sprite = Kit.Sprite("counter_pill"));
        Object.Add<Button>().Still().Clicked += () =>
        {
            if (Use != null) ShortMsg.Show(Use);
        };
        this.With(
            Icon = Kit.Picture(null, 40).At(Align.Left, -10),
            row = Row(gap: 8, Align.Right).Fill(32, 0, 16, 0).With(amount = Label("", Theme.Number).OneLine(smallest: 14)),
            // Changes float below, clear of the number and of what stands on the right.
            changes = Area().Size(0, 0).At(Align.Bottom, -22, -34));
        counter = Object.Add<UIAsset>(c => (c.txt, c.trfVariation, c.upColor) = (amount, changes.Object, Theme.Gain));
    }

    protected override void OnEnable() => hasShown = false;

    /// <summary>The first amount shows without animation, each change after it with one.</summary>
    public void Show(int owned) => ShowInFull(owned);

    /// <inheritdoc cref="Show(int)"/>
    public void ShowInFull(BigNum owned) => Show(owned, UIAsset.WithCommas);

    /// <summary>As exactly as prices are written, to compare both. Amounts that change all the time take a shorter format.</summary>
    public void Show(BigNum owned, string format = "0.00")
    {
        counter.RefreshUI(owned, isFirst: !hasShown, format, forceUpdate: !hasShown);
        hasShown = true;
    }

    internal void AddPlus(Action clicked) => row.Padding(0, 0, -12, 0).With(Kit.PlusButton(clicked));
}

public static partial class Kit
{
    /// <summary>With something to do for a click, it has a plus.</summary>
    public static CurrencyPill CurrencyPill(string currency, string amount = "", Action? more = null)
    {
        var pill = Part<CurrencyPill>(p => (p.Icon.Sprite, p.Amount, p.Use) = (Sprite($"icon_{currency}"), amount, WhatFor(currency)));
        if (more != null) pill.AddPlus(more);
        pill.Size(more == null ? 128 : 148, 36);
        return pill;
    }

    /// <summary>Tickets of a kind, with the way to more. The counter wants to be refreshed after whatever changed them.</summary>
    public static CurrencyPill TicketPill(TicketKind kind, Action more, out TicketBase counter)
    {
        var pill = CurrencyPill("ticket", "", more);
        (pill.Icon.Sprite, pill.Use) = (Tables.Assets.GetSprite(kind.ToStr()), WhatFor(kind.ToStr()));
        counter = TicketCounter(kind, Theme.Number);
        // The time until the next ticket stands below the number.
        if (counter is TicketCycle cycle) cycle.txtTime.Free().At(Align.Bottom, 0, -22);
        return pill.With(counter.At(Align.Centre, 2));
    }
}
