using LanternMarch.Tables;

namespace LanternMarch;

/// <summary>Watches what players write: chat lines are masked, team names refused.</summary>
public sealed class TextFilterMan
{
    // Made on first use. Should that come before the tables are loaded, the next one tries again.
    static readonly Lazy<TextFilterMan> made = new(() => new TextFilterMan(), LazyThreadSafetyMode.PublicationOnly);

    readonly SlangFilter slangFilter = new();

    TextFilterMan()
    {
        foreach (var row in SlangDB.Get()) slangFilter.AddSlang(row.word);
    }

    public static TextFilterMan In => made.Value;

    public string Filter(string str) => slangFilter.Filter(str);
    public bool CheckSlang(string str) => slangFilter.CheckSlang(str);
}
