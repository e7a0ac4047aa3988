using static LanternMarch.Engine.Parts;

namespace LanternMarch.UI;

public static partial class Kit
{
    public static Button CloseButton(Action? clicked = null) => PieceButton("btn_close", clicked, ButtonSfx.Kind.Close);

    public static Button PlusButton(Action? clicked = null) => PieceButton("btn_plus", clicked);

    /// <summary>A round button with a picture: 56 wide, or 48 where many stand together.</summary>
    public static Button RoundButton(string icon, Action? clicked = null, float size = 56) =>
        PieceButton("btn_round", clicked).Size(size, size).With(Icon(icon, size * 0.64f));

    /// <summary>A round button that says what it is. The word can be pressed, too.</summary>
    public static Component NamedButton(string icon, string name, Action? clicked = null)
    {
        var word = Label(name, Theme.Small.In(Theme.Paper).Inked());
        word.TakesTouches = true;
        return Area().Size(64, 75).With(RoundButton(icon, clicked).At(Align.Top).With(word.At(Align.Bottom, 0, -19)));
    }

    /// <summary>An arrow to the previous one or the next.</summary>
    public static Button StepButton(bool isBack, Action? clicked = null)
    {
        var arrow = Ornament("chevron").At(Align.Centre);
        return PieceButton("btn_round", clicked).Size(52, 52).With(isBack ? arrow.Mirrored() : arrow);
    }

    /// <summary>For a button that is a whole area: it looks the same in all states.</summary>
    public static Button Still(this Button button)
    {
        (button.Colours, button.Sink) = (new ControlColours { Pressed = Colour.White, Disabled = Colour.White }, 0);
        return button;
    }

    /// <summary>A button that is a piece of the kit, and swells under the finger.</summary>
    public static Button PieceButton(string piece, Action? clicked = null, ButtonSfx.Kind kind = ButtonSfx.Kind.Button)
    {
        var button = Part<Button>(b => b.Sink = 0).Also<Button, Image>(i => i.Sprite = Sprite(piece)).Fit()
            .Also<Button, ButtonSfx>(s => (s.buttonKind, s.animationOn) = (kind, true));
        button.Clicked += clicked;
        return button;
    }
}
