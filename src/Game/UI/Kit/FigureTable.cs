using LanternMarch.NStat;

namespace LanternMarch.UI;

public static partial class Kit
{
    /// <summary>Fills a table with a panel's figures, perhaps beside those of a second one with the same lines. Zeros step back.</summary>
    public static void ShowFigures(this Column table, UIFigure[] figures, UIFigure[]? others = null, float height = 36) =>
        table.Show(figures.Index(), (Fact fact, (int Line, UIFigure Figure) shown) =>
        {
            var other = others?[shown.Line];
            fact.Height(height).Show(shown.Figure.name, shown.Figure.value, other?.value);
            (fact.Value.Colour, fact.Other.Colour) = (ColourOf(shown.Figure), ColourOf(other ?? default));
            fact.Name.Colour = shown.Figure.isNothing && other is not { isNothing: false } ? Theme.Mist : Theme.Chalk;
        });

    static Colour ColourOf(UIFigure figure) => figure.isNothing ? Theme.Jade.WithAlpha(0.35f) : Theme.Jade;
}
