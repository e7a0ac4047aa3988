using LanternMarch.UI;
using static LanternMarch.Engine.Parts;

namespace LanternMarch.Workshop;

/// <summary>What the game has written since the panel appeared, the newest line at the top.</summary>
sealed class LogPanel : Component
{
    const int Most = 40;

    readonly List<LogRecord> lines = [];
    Column column;

    protected override void Build()
    {
        var view = Scroll(column = Column(gap: 4));
        this.With(Kit.Panel().Fill().With(view.Fill(16, 12, 16, 12)));
    }

    protected override void OnEnable() => World.Current.Journal.Written += Add;
    protected override void OnDisable() => World.Current.Journal.Written -= Add;

    void Add(LogRecord record)
    {
        lines.Insert(0, record);
        if (lines.Count > Most) lines.RemoveAt(Most);
        column.Show(lines, static (Label label, LogRecord line) =>
        {
            label.Style = Theme.Body.In(line.Kind is RecordKind.Error or RecordKind.Exception ? Theme.Blood : Theme.Chalk);
            (label.Text, label.TakesTags) = (line.Text, false);
            label.Object.Rect.FitHeight = true;
        });
    }
}
