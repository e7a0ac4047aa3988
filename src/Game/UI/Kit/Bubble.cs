using static LanternMarch.Engine.Parts;

namespace LanternMarch.UI;

/// <summary>A frame around a text, which breaks where it gets too wide.</summary>
public sealed class Bubble : Component
{
    float widest = 280;
    Label label;

    /// <summary>The greatest width of its text. It can only be lowered.</summary>
    public float Widest { set => widest = Math.Min(widest, value); }

    public string Text
    {
        get => label.Text;
        set
        {
            label.Text = value;
            label.Within(widest);
        }
    }

    protected override void Build() => this.Fit().With(label = Label("", Theme.Body));

    internal void Look(string frame, TextStyle style, float bottom)
    {
        Object.Add<Image>(i => i.Sprite = Kit.Sprite(frame));
        Object.Add<Column>(c => c.Padding = new Margins(20, 12, 20, bottom));
        label.Style = style;
    }
}

public static partial class Kit
{
    /// <summary>Explains a thing; its point is 48 from the left, at the lower edge.</summary>
    public static Bubble Tooltip(string text) => Bubble("tooltip", text, Theme.Body, bottom: 26);

    /// <summary>What somebody says, from the lower left.</summary>
    public static Bubble SpeechBubble(string text) => Bubble("speech_bubble", text, Theme.Number.In(Theme.OnPaper), bottom: 32);

    static Bubble Bubble(string frame, string text, TextStyle style, float bottom) => Part<Bubble>(b =>
    {
        b.Look(frame, style, bottom);
        b.Text = text;
    });
}
