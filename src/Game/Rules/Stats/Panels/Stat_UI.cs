using LanternMarch.Tables;

namespace LanternMarch.NStat;

/// <summary>One line of a panel: a stat with its name and its value.</summary>
public readonly record struct UIFigure(STAT stat, string name, string value, bool isNothing);

/// <summary>The stats that a panel lists. <see cref="UIStat"/> says which and in what order.</summary>
public abstract class Stat_UI(UISTAT kind)
{
    public readonly DicStat stats = DicStat.Generate(UIStat.GetOptionsWithType(kind));

    /// <summary>The panel's lines as the player reads them, in the table's order.</summary>
    public UIFigure[] Write() =>
    [
        .. from row in UIStat.GetDatasWithType(kind)
           let value = stats[row.statID]
           select new UIFigure(row.statID, StringTools.ToLang(row.nameLangID), Tell(row, value), value == 0),
    ];

    /// <summary>Brings the stats up to date. Panels of the whole team need no hunter.</summary>
    public virtual void CalculateStat(string actorID = "")
    {
        foreach (var row in UIStat.GetDatasWithType(kind))
            if (Find(row, actorID) is { } value)
                stats[row.statID] = value;
    }

    protected virtual string Tell(UIStat.Data row, BigNum value) => UIStat.MakeStatDataWithUnit(value, row.id);

    /// <summary>The stat's value now. Null leaves it as it was.</summary>
    protected abstract BigNum? Find(UIStat.Data row, string actorID);
}
