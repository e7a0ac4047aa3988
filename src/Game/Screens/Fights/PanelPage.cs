using LanternMarch.UI;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UIStage;

/// <summary>Takes the place of what a page's panel holds, under a picture and a title of its own, until the player closes it.</summary>
public abstract class PanelPage : Component
{
    protected const float Inner = 708;

    public event Action? Closed;

    protected Image icon { get; private set; }
    protected Label title { get; private set; }

    protected override void Build() => this.With(
        icon = Picture(null, 52).At(Align.TopLeft, 26, 18),
        title = Label("", Theme.PopupTitle).At(Align.TopLeft, 90, 26),
        CloseButton(() => Closed?.Invoke()).At(Align.TopRight, 16, 16).Also<Button, AndroidBackReceiver>());

    /// <summary>Rules to read, each with a picture of what it is about.</summary>
    protected void Explain(string picture, string name, params ReadOnlySpan<Component> rules)
    {
        (icon.Sprite, title.Text) = (Sprite($"icon_{picture}"), name);
        this.With(Column(gap: 10).At(Align.TopLeft, 24, 88).With(rules));
    }

    protected static Component Rule(Sprite? picture, string about, string text)
    {
        var words = Label(text, Theme.Speech).Size(600, 50);
        words.SmallestSize = 16;
        return RowFrame().Size(Inner, 92).With(
            Picture(picture, 56).At(Align.Left, 18),
            Label(about, Theme.Text.In(Theme.Lantern)).At(Align.TopLeft, 92, 9),
            words.At(Align.TopLeft, 92, 33));
    }
}
