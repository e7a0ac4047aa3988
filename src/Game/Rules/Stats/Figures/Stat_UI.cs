using LanternMarch.Tables;

namespace LanternMarch.NStat;

/// <summary>A line of a panel.</summary>
public readonly record struct UIFigure(STAT stat, string name, string value, bool isNothing);

/// <summary>The figures that a panel lists. The table says which and in what order; the panel reads them from stats.</summary>
public abstract class Stat_UI(UISTAT kind)
{
    public readonly DicStat stats = DicStat.Generate(UIStat.GetOptionsWithType(kind));

    /// <summary>The figures as the player reads them, in the table's order.</summary>
    public UIFigure[] Write() =>
    [
        .. from row in UIStat.GetDatasWithType(kind)
           let value = stats[row.statID]
           select new UIFigure(row.statID, StringTools.ToLang(row.nameLangID), UIStat.MakeStatDataWithUnit(value, row.id), value == 0),
    ];

    /// <summary>Works them out as they are now. Panels of the whole team need no hunter.</summary>
    public virtual void CalculateStat(string actorID = "")
    {
        foreach (var row in UIStat.GetDatasWithType(kind))
            if (Find(row, actorID) is { } value)
                stats[row.statID] = value;
    }

    /// <summary>Null leaves the figure as it is.</summary>
    protected abstract BigNum? Find(UIStat.Data row, string actorID);
}
