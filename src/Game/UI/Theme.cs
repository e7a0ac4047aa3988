namespace LanternMarch.UI;

/// <summary>
/// The look of the interface: colours by role and letters by size. Distances lie on a grid of 4: 16 to the screen's edge and between
/// blocks, 12 between slots and rows, 20 to 24 inside a window, 16 inside a panel.
/// </summary>
public static class Theme
{
    public static readonly Colour
        Ink = Colour.Hex("#14121B"), Night = Colour.Hex("#241F31"), Ash = Colour.Hex("#6E6780"), Veil = Colour.Hex("#0E0C14BD"),
        Paper = Colour.Hex("#EFE6D2"), Bone = Colour.Hex("#CDBFA3"), Mist = Colour.Hex("#A9A1B8"), Chalk = Colour.Hex("#D8CFE0"),
        Lantern = Colour.Hex("#FFD27A"), Ember = Colour.Hex("#FF8A2B"), Gold = Colour.Hex("#D9A441"),
        Blood = Colour.Hex("#C8403C"), Jade = Colour.Hex("#4FB28A"), Ice = Colour.Hex("#8FD3E8"), Violet = Colour.Hex("#8D6BD6"),
        Reborn = Colour.Hex("#C9B6F5"), Gain = Colour.Hex("#C9F5DA"),
        OnEmber = Colour.Hex("#2A120A"), OnPaper = Colour.Hex("#2A1A14"), OnDisabled = Colour.Hex("#7C7490");

    public static readonly TextStyle
        Moment = Bold(40, Lantern), ScreenTitle = Bold(32, Lantern), PopupTitle = Bold(28, Lantern), Name = Bold(24, Paper),
        Heading = Bold(22, Paper), Button = Bold(20, Paper), Number = Bold(18, Paper), Text = Bold(16, Paper), Small = Bold(14, Bone),
        Speech = new(20, Weight.Regular) { Colour = Chalk }, Body = new(16, Weight.Regular) { Colour = Chalk },
        SmallBody = new(14, Weight.Regular) { Colour = Chalk };

    /// <summary>For the frame of a button whose picture covers most of it. The picture itself shows when the button is off.</summary>
    public static readonly ControlColours Frame = new() { Hovered = new(1.5f, 1.5f, 1.5f), Disabled = Colour.White };

    /// <summary>The colour of a grade from 1 to 6.</summary>
    public static Colour Grade(int grade) => grade switch
    {
        1 => Ash,
        2 => Jade,
        3 => Ice,
        4 => Violet,
        5 => Gold,
        _ => Blood,
    };

    /// <summary>In a fight, all that belongs to a side has its colour: bars, light, names.</summary>
    public static Colour Side(bool isOurs) => isOurs ? Jade : Blood;

    public static Colour GradeText(int grade) => ForLetters(Grade(grade));
    public static Colour SideText(bool isOurs) => ForLetters(Side(isOurs));

    /// <summary>Lightened: on the thin lines of letters, the colour itself would look too dark.</summary>
    static Colour ForLetters(Colour colour) => Colour.Lerp(colour, Paper, 0.35f);

    public static TextStyle In(this TextStyle style, Colour colour) => style with { Colour = colour };

    /// <summary>With a contour, for letters that lie on pictures.</summary>
    public static TextStyle Inked(this TextStyle style, float width = 2.5f) => style with { Outline = width, OutlineColour = Ink };

    static TextStyle Bold(float size, Colour colour) => new(size) { Colour = colour };
}
