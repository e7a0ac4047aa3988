using static LanternMarch.Engine.Parts;

namespace LanternMarch.UI;

public static partial class Kit
{
    /// <summary>The greatest width of a line on the plate.</summary>
    public const float NoticeWords = 352;

    /// <summary>
    /// The plate for short answers to a press, at the top of the window. Only titles stand there, on the march, on pages and on popups: it
    /// covers nothing that is to be pressed or read next.
    /// </summary>
    public static Column NoticePlate(params ReadOnlySpan<Label> lines)
    {
        foreach (var line in lines) line.Align = Align.Centre;
        return Column(gap: 0, Align.Centre).Also<Column, Image>(i => i.Sprite = Sprite("input_field")).Size(380, 64).At(Align.Top, 0, 4).With(lines);
    }
}
