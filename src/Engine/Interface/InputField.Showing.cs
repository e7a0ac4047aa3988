using System.Numerics;

namespace LanternMarch.Engine;

public sealed partial class InputField
{
    const float CaretWidth = 2;

    Label? label;
    string shown = "";
    float along;

    /// <summary>Shows the text. Its parent is the window in which the text moves.</summary>
    public Label? Label
    {
        get => label;
        set
        {
            label = value;
            if (value == null) return;
            (value.TakesTags, value.Wrap) = (false, false);
            value.At(Align.Left);
            Show();
        }
    }

    /// <summary>Shows while nothing is written.</summary>
    public Label? Hint { get; set; }

    /// <summary>A child of the label: where the next letter comes, or a line under a syllable that isn't finished.</summary>
    public Image? Caret { get; set; }

    void Show()
    {
        var before = shown;
        shown = text.Insert(caret, unfinished);
        Hint?.Object.SetActive(shown == "");
        if (label != null) Show(label);
        if (shown != before) Typing?.Invoke(shown);
    }

    void Show(Label label)
    {
        label.Text = IsMasked ? new string('•', shown.Length) : shown;
        var (from, to) = (label.PenBefore(caret), label.PenBefore(caret + unfinished.Length));
        var room = label.Object.Parent!.Rect.Width - CaretWidth;
        along = Math.Min(along, Math.Min(from, label.Rect.Width - room));
        along = Math.Max(0, Math.Max(along, to - room));
        label.Rect.Offset = new Vector2(-along, 0);
        ShowCaret(from, to);
    }

    void ShowCaret(float from, float to)
    {
        if (Caret == null) return;
        if (unfinished.Length > 0) Caret.Size(to - from, CaretWidth).At(Align.BottomLeft, from);
        else Caret.Size(CaretWidth, label!.Size * 1.2f).At(Align.Left, from);
        typedAt = Time.RealNow;
        Caret.Enabled = IsFocused;
    }

    protected internal override void OnEnable()
    {
        base.OnEnable();
        Show();
    }

    protected internal override void OnDisable()
    {
        if (!IsFocused) return;
        (IsFocused, unfinished) = (false, "");
        Object.World.Input.Focus(null);
    }

    /// <summary>The caret blinks, but not while the player types.</summary>
    protected internal override void Update()
    {
        if (Caret != null) Caret.Enabled = IsFocused && (unfinished.Length > 0 || (Time.RealNow - typedAt) % 1 < 0.5);
    }
}
