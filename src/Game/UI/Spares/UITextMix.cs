using static LanternMarch.Engine.Parts;

namespace LanternMarch.UI;

/// <summary>A line of pieces in several styles, such as "tmp" for values and "txt" for the words between them.</summary>
public sealed class UITextMix : Component
{
    readonly List<Label> addedList = [];

    /// <summary>The styles by the names that pieces give.</summary>
    public IReadOnlyDictionary<string, TextStyle> Styles { get; set; } = new Dictionary<string, TextStyle>();

    public int Count => addedList.Count;

    /// <summary>Null out of range.</summary>
    public Label? this[int idx] => Get(idx);
    public Label? Get(int idx) => idx >= 0 && idx < Count ? addedList[idx] : null;

    protected override void Build()
    {
        Object.Add<Row>();
        this.Fit();
    }

    public Label? Add(string name)
    {
        if (!Styles.TryGetValue(name, out var style))
        {
            Object.logE("Not found child! - '{0}'", name);
            return null;
        }
        var piece = Label("", style);
        addedList.Add(piece);
        this.With(piece);
        return piece;
    }

    public Label? Add(string name, string str) => string.IsNullOrEmpty(str) ? Add(name) : Add(name)?.SetTextPop(str);

    public UITextMix Add(IEnumerable<(string name, string text)> data)
    {
        foreach (var (name, text) in data) Add(name, text);
        return this;
    }

    public UITextMix Adds(params ReadOnlySpan<string> names)
    {
        foreach (var name in names)
            if (Add(name) == null) break;
        return this;
    }

    /// <summary>Adds only the pieces that are not there yet, so that it may be called at each refresh.</summary>
    public UITextMix AddsIf(params ReadOnlySpan<string> names) => Adds(names[Math.Min(Count, names.Length)..]);

    public void Clear()
    {
        foreach (var piece in addedList) piece.Object.Destroy();
        addedList.Clear();
    }

    public void SetActive(bool isOn) => Object.SetActive(isOn);
}
