using static LanternMarch.Engine.Parts;

namespace LanternMarch.UI;

public static partial class Kit
{
    const float WidestWords = 300;

    /// <summary>A piece that only adorns: touches go through it.</summary>
    public static Image Ornament(string name)
    {
        var piece = Piece(name);
        piece.TakesTouches = false;
        return piece;
    }

    /// <summary>The red dot on a thing's upper right corner.</summary>
    public static Image Badge() => Ornament("badge_dot").Free().At(Align.TopRight, -6, -6);

    /// <summary>A ribbon with a word or two: "-60%".</summary>
    public static Image Tag(string text) =>
        Ornament("tag").Size(76, 28).With(Label(text, Theme.Text).OneLine(smallest: 14).Fill(14, 0, 14, 0).Aligned(Align.Centre));

    /// <summary>Explains a thing; its point is 48 from the left, at the lower edge.</summary>
    public static Component Tooltip(string text) => Words("tooltip", text, Theme.Body, bottom: 26);

    /// <summary>What somebody says, from the lower left.</summary>
    public static Component SpeechBubble(string text) => Words("speech_bubble", text, Theme.Number.In(Theme.OnPaper), bottom: 32);

    /// <summary>A frame around a text, which breaks where it gets too wide.</summary>
    static Column Words(string frame, string text, TextStyle style, float bottom) =>
        Column().Padding(20, 12, 20, bottom).Also<Column, Image>(i => i.Sprite = Sprite(frame)).With(
            Label(text, style).Within(WidestWords));

    /// <summary>Breaks a text where it gets wider than this, and leaves shorter ones as they are. To be said anew for another text.</summary>
    public static Label Within(this Label label, float widest)
    {
        if (label.Fit().Rect.Width > widest) label.Width(widest);
        return label;
    }

    /// <summary>The other way round; its pivot must lie in its middle.</summary>
    public static T Mirrored<T>(this T part) where T : Component
    {
        part.Object.LocalTurn = 180;
        return part;
    }

    public static T Turned<T>(this T part, float degrees) where T : Component
    {
        part.Object.LocalRotation = degrees;
        return part;
    }
}
