/*
 * Changes one part of a colour setting and writes the whole back. Each button method copies the
 * current Colours with a single entry replaced, so the colours for the other states stay as they
 * were.
 */
namespace LanternMarch;

public static partial class ExtentionMethod
{
    /// <summary>Of a sprite, an image or a text.</summary>
    public static void SetAlpha(this Graphic graphic, float alpha) => graphic.Colour = graphic.Colour.WithAlpha(alpha);

    public static void SetNormalColor(this Button button, Colour colour) => button.Colours = button.Colours with { Normal = colour };
    /// <summary>
    /// The button's own names differ from these methods': highlighted is Hovered, and selected is
    /// Chosen.
    /// </summary>
    public static void SetHighlightedColor(this Button button, Colour colour) => button.Colours = button.Colours with { Hovered = colour };
    public static void SetPressedColor(this Button button, Colour colour) => button.Colours = button.Colours with { Pressed = colour };
    public static void SetSelectedColor(this Button button, Colour colour) => button.Colours = button.Colours with { Chosen = colour };
    public static void SetDisabledColor(this Button button, Colour colour) => button.Colours = button.Colours with { Disabled = colour };
}
