using LanternMarch.Tables;

namespace LanternMarch.NStat;

/// <summary>The figures that a panel lists. The table says which and in what order; the panel reads them from stats.</summary>
public abstract class Stat_UI(UISTAT kind)
{
    public readonly DicStat stats = DicStat.Generate(UIStat.GetOptionsWithType(kind));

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
