using static LanternMarch.Engine.Parts;

namespace LanternMarch.UI;

public static partial class Kit
{
    public static Button CloseButton(Action? clicked = null) => PieceButton("btn_close", clicked);

    public static Button PlusButton(Action? clicked = null) => PieceButton("btn_plus", clicked);

    /// <summary>A round button with a picture: 56 wide, or 48 where many stand together.</summary>
    public static Button RoundButton(string icon, Action? clicked = null, float size = 56) =>
        PieceButton("btn_round", clicked).Size(size, size).With(Icon(icon, size * 0.64f));

    /// <summary>For a button that is a whole area: it shows no state.</summary>
    public static Button Still(this Button button)
    {
        (button.Colours, button.Sink) = (new ControlColours { Pressed = Colour.White, Disabled = Colour.White }, 0);
        return button;
    }

    static Button PieceButton(string piece, Action? clicked)
    {
        var button = Part<Button>().Also<Button, Image>(i => i.Sprite = Sprite(piece)).Fit();
        button.Clicked += clicked;
        return button;
    }
}
