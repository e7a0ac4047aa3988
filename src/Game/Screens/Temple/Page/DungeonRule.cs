using System.Collections.Immutable;
using LanternMarch.UI;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UIDun;

/// <summary>The monk's four rules, each on a tab.</summary>
public sealed class DungeonRule : Component
{
    static readonly ImmutableArray<(int Title, int Content)> rules = [(1012170, 1012180), (1012190, 1012200), (1012210, 1012220), (1012230, 1012240)];

    TabRow tabs;
    Label txtTitle, txtContent;

    public event Action? Closed;

    protected override void Build()
    {
        this.With(
            tabs = Tabs(156, 48, gap: 8, [.. rules.Select(rule => Say(rule.Title))]).At(Align.TopLeft, 24, 24),
            CloseButton(() => Closed?.Invoke()).At(Align.TopRight, 16, 16),
            Column(gap: 16).At(Align.TopLeft, 24, 108).With(
                txtTitle = Label("", Theme.PopupTitle),
                txtContent = Label("", Theme.Speech).Width(700)));
        tabs.Opened += OnClickRule;
    }

    /// <summary>It begins with the first one each time.</summary>
    protected override void OnEnable()
    {
        tabs.Open = -1;
        tabs.Open = 0;
    }

    void OnClickRule(int number)
    {
        if (number >= 0) (txtTitle.Text, txtContent.Text) = (Say(rules[number].Title), Say(rules[number].Content));
    }
}
