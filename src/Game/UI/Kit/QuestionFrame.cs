using static LanternMarch.Engine.Parts;

namespace LanternMarch.UI;

/// <summary>The frame of a question or a notice: as large as its words and what stands below them, under a lantern of its own.</summary>
public sealed class QuestionFrame : Component
{
    const float WidestText = 480, TallestText = 440, SmallestLetters = 12;

    Label title, text;

    public string Title { get => title.Text; set => title.Text = value; }

    public string Text
    {
        get => text.Text;
        set
        {
            text.Text = value;
            text.Within(WidestText);
            // A very long one is made smaller, and then cut: its buttons must stay on the screen.
            var isTooLong = text.Object.Rect.Height > TallestText;
            (text.Cut, text.SmallestSize) = (isTooLong, isTooLong ? SmallestLetters : 0);
            if (isTooLong) text.Height(TallestText);
        }
    }

    protected override void Build()
    {
        Object.Add<Image>(i => i.Sprite = Kit.Sprite("window_panel"));
        Object.Add<Column>(c => (c.Gap, c.Align, c.Padding) = (28, Align.Top, new Margins(60, 54, 60, 32)));
        this.Fit().With(
            Kit.Ornament("cord").Size(8, 400).At(Align.Top, 0, -436).Free(),
            Kit.Ornament("halo").Size(200, 200).At(Align.Top, 0, -104).Free(),
            Kit.Ornament("title_lantern").Size(64, 90).At(Align.Top, 0, -48).Free(),
            Row(gap: 16).With(Kit.Ornament("flourish"), title = Label("", Theme.PopupTitle), Kit.Ornament("flourish").Mirrored()),
            text = Label("", Theme.Speech).Aligned(Align.Top));
    }
}

public static partial class Kit
{
    public static QuestionFrame QuestionFrame(string title, string text) =>
        Part<QuestionFrame>(q => (q.Title, q.Text) = (title, text));
}
