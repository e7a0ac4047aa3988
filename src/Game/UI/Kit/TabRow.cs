using static LanternMarch.Engine.Parts;

namespace LanternMarch.UI;

/// <summary>Tabs side by side on the upper edge of a panel, one of them open.</summary>
public sealed class TabRow : Component
{
    readonly List<Tab> tabs = [];
    int open = -1;

    /// <summary>Called with the number of the tab that was opened.</summary>
    public event Action<int>? Opened;

    public IReadOnlyList<Tab> Tabs => tabs;

    public int Open
    {
        get => open;
        set
        {
            if (open == value) return;
            open = value;
            for (var i = 0; i < tabs.Count; i++) tabs[i].IsChosen = i == value;
            Opened?.Invoke(value);
        }
    }

    protected override void Build() => Object.Add<Row>();

    internal void Add(Tab tab)
    {
        var place = tabs.Count;
        tabs.Add(tab);
        tab.Clicked += () => Open = place;
        this.With(tab);
    }
}

public sealed class Tab : Button
{
    Image face, icon;
    Label label;

    public string Text { get => label.Text; set => label.Text = value; }

    public Sprite? Icon
    {
        set
        {
            icon.Sprite = value;
            icon.Object.SetActive(value != null);
            label.Size = (value == null ? Theme.Number : Theme.Button).Size;
        }
    }

    /// <summary>Something waits behind it.</summary>
    public Image Badge { get; private set; }

    protected override void Build()
    {
        face = Object.Add<Image>();
        Object.Add<ButtonSfx>();
        this.With(
            Row(gap: 12, Align.Centre).Fill(10, 5, 10, 0).With(
                icon = Kit.Picture(null, 32).Hidden(),
                label = Label("", Theme.Number).OneLine(smallest: 14)),
            Badge = Kit.Badge().Hidden());
    }

    protected override void StateChanged()
    {
        base.StateChanged();
        face.Sprite = Kit.Sprite(IsChosen ? "tab_on" : "tab_off");
        label.Colour = IsChosen || State == ControlState.Hovered ? Theme.Paper : Theme.Mist;
    }
}

public static partial class Kit
{
    public static TabRow Tabs(float width, float height, float gap, params ReadOnlySpan<string> names)
    {
        var row = Part<TabRow>(r => r.Object.Find<Row>()!.Gap = gap).Fit();
        foreach (var name in names) row.Add(Part<Tab>(t => t.Text = name).Size(width, height));
        row.Open = 0;
        return row;
    }
}
