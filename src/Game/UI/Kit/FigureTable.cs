using LanternMarch.NStat;

namespace LanternMarch.UI;

public static partial class Kit
{
    /// <summary>Fills a table with a panel's figures. Zeros are dim.</summary>
    public static void ShowFigures(this Column table, UIFigure[] figures, float height = 36) =>
        table.Show(figures, (Fact fact, UIFigure figure) =>
        {
            fact.Height(height).Show(figure.name, figure.value);
            (fact.Value.Colour, fact.Name.Colour) = (ColourOf(figure), figure.isNothing ? Theme.Mist : Theme.Chalk);
        });

    /// <summary>The same for two panels with the same lines, side by side. Lines with two zeros are left out; false if no line is left.</summary>
    public static bool ShowFigures(this Column table, UIFigure[] figures, UIFigure[] others, float height = 36)
    {
        var lines = figures.Zip(others).Where(line => !line.First.isNothing || !line.Second.isNothing).ToArray();
        table.Show(lines, (Fact fact, (UIFigure One, UIFigure Other) line) =>
        {
            fact.Height(height).Show(line.One.name, line.One.value, line.Other.value);
            (fact.Value.Colour, fact.Other.Colour) = (ColourOf(line.One), ColourOf(line.Other));
        });
        return lines.Length > 0;
    }

    static Colour ColourOf(UIFigure figure) => figure.isNothing ? Theme.Jade.WithAlpha(0.35f) : Theme.Jade;
}
