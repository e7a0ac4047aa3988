/*
 * Shows a hell's essence ratio and, for hells marked elite, the ticket that a visit takes. Show
 * fills the labels that Build made, and inWords swaps the bare figures for phrases.
 */
using LanternMarch.Tables;
using LanternMarch.UI;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UITheme;

/// <summary>How much essence a rebirth in a hell brings and, where each visit takes a ticket, that too.</summary>
public sealed class HellToll : Component
{
    Label essence, visit;
    Row ticket;

    protected override void Build()
    {
        Object.Add<Row>(r => r.Gap = 14);
        this.Fit().With(
            Row(gap: 6).With(Icon("essence", 30), essence = Label("", Theme.Number.Inked())),
            ticket = Row(gap: 6).With(Picture(Assets.GetSprite("elite"), 30), visit = Label("- 1", Theme.Number.Inked())));
    }

    public void Show(string theme, bool inWords = false)
    {
        var hell = Themes.Get(theme)!;
        // One decimal at most: 1.5 reads "x 1.5" and 2 reads "x 2". The wording below wraps this
        // same text, so it must be set first.
        essence.Text = $"x {hell.essenceRatio:0.#}";
        if (inWords)
        {
            essence.Text = Say($"{essence.Text} essence", $"정수 {essence.Text}");
            visit.Text = Say("1 pass a visit", "갈 때마다 1장");
        }
        ticket.Object.SetActive(hell.elite);
    }
}
