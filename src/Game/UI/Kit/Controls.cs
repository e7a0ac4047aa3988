/*
 * Builds the touch controls of a form. Each factory makes the component, lays out its pictures as
 * children while holding them in locals, and then hands those to the component's properties. It
 * keeps no state of its own, so each call gives a new control, which the caller places.
 */
using static LanternMarch.Engine.Parts;

namespace LanternMarch.UI;

public static partial class Kit
{
    public static Toggle Switch(bool isOn = false) => Toggle("toggle_on", "toggle_off", isOn);

    public static Toggle CheckBox(bool isOn = false) => Toggle("checkbox_on", "checkbox_off", isOn);

    /// <summary>
    /// The tuple assigns from left to right, so IsOn is set only once both looks are there.
    /// </summary>
    static Toggle Toggle(string on, string off, bool isOn)
    {
        Image onLook, offLook;
        var toggle = Part<Toggle>().Also<Toggle, TouchArea>().With(onLook = Piece(on), offLook = Piece(off));
        (toggle.OnLook, toggle.OffLook, toggle.IsOn) = (onLook, offLook, isOn);
        // The picture for "on" alone gives the size; one of another size for "off" doesn't change
        // it.
        return toggle.Size(onLook.Rect.Width, onLook.Rect.Height);
    }

    /// <summary>
    /// Of the height of 40, insets of 12 above and below leave 16 for track and fill. Value is
    /// assigned last, after the knob and the fill that show it.
    /// </summary>
    public static Slider Slider(float width, float value = 0)
    {
        Image knob, fill;
        var slider = Part<Slider>().Also<Slider, TouchArea>().Size(width, 40).With(
            Ornament("slider_track").Dock(Align.Left, 0).Fill(-8, 12, -8, 12),
            Area().Fill(-8, 12, 0, 12).With(fill = Ornament("slider_fill").Fill()),
            knob = Ornament("slider_knob"));
        (slider.Knob, slider.Fill, slider.Face, slider.Value) = (knob.Rect, fill.Rect, knob, value);
        return slider;
    }

    /// <summary>One line for the player to write, with a hint while it is empty.</summary>
    public static InputField TextField(string hint, int limit = 0)
    {
        // Text and hint share a masked area of 252 by 36 (280 - 2 * 14, 44 - 2 * 4), which cuts
        // off what is longer. The caret is a child of the text.
        Label text, shownHint;
        Image caret;
        var field = Part<InputField>(f => f.Limit = limit).Also<InputField, Image>(i => i.Sprite = Sprite("input_field"));
        field.Size(280, 44).With(
            Area().Fill(14, 4, 14, 4).Also<Rect, Mask>().With(
                shownHint = Label(hint, Theme.Text.In(Theme.Mist)).OneLine().Fill(),
                text = Label("", Theme.Text).With(caret = Part<Image>(i => i.Colour = Theme.Lantern))));
        // The hint may be something that the player wrote before.
        shownHint.TakesTags = false;
        (field.Label, field.Hint, field.Caret) = (text, shownHint, caret);
        return field;
    }

    /// <summary>The scroll bar of a list, to stand beside it.</summary>
    public static ScrollBar ScrollBar(ScrollView view)
    {
        Image thumb;
        var bar = Part<ScrollBar>(b => b.View = view).Also<ScrollBar, Image>(i => i.Sprite = Sprite("scroll_track")).Width(12).With(
            thumb = Ornament("scroll_thumb").At(Align.Top));
        bar.Thumb = thumb.Rect;
        return bar;
    }
}
