using static LanternMarch.Engine.Parts;

namespace LanternMarch.UI;

/// <summary>The parts of which views are built. Here stand mere pictures; widgets that do something have files of their own.</summary>
public static partial class Kit
{
    /// <summary>A piece of the interface kit by its name; frames stretch and keep their corners.</summary>
    public static Image Piece(string name) => Parts.Picture(Sprite(name));

    /// <summary>A picture of the kit as an icon: "jewel", "lock".</summary>
    public static Image Icon(string name, float size) => Picture(Sprite($"icon_{name}"), size);

    /// <summary>Any picture in a square; it keeps its shape.</summary>
    public static Image Picture(Sprite? sprite, float size) =>
        Part<Image>(i => (i.Sprite, i.KeepsShape, i.TakesTouches) = (sprite, true, false)).Size(size, size);

    /// <summary>Darkens all behind a popup and keeps touches from it.</summary>
    public static Image Veil() => Part<Image>(i => i.Colour = Theme.Veil).Fill().Named("Veil");

    /// <summary>An area of one colour.</summary>
    public static Image Plain(Colour colour) => Part<Image>(i => i.Colour = colour);

    /// <summary>A transparent colour over what lies behind it. Touches go through.</summary>
    public static Image Tint(Colour colour) => Part<Image>(i => (i.Colour, i.TakesTouches) = (colour, false));

    /// <summary>A sunken panel for grids and details.</summary>
    public static Image Panel() => Piece("inner_panel");

    /// <summary>The sprite of a piece, to set on an image.</summary>
    public static Sprite Sprite(string piece) =>
        World.Current.Content.Sprites.Find($"ui/{piece}") ?? throw new ArgumentException($"The kit's drawing, content/pictures/ui/kit.svg, has no piece '{piece}'.");
}
