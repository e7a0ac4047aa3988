/*
 * Puts one on or off look on whole lists of objects, called by the toggler kinds from ApplyChanged
 * and, one object at a time, by Activator2.SetActiveEx. It keeps no state, so a repeated call just
 * writes the same value again. Lists may hold nulls.
 */
namespace LanternMarch.UI;

/// <summary>How togglers of all kinds show whether they are on. Parts that are gone are passed over.</summary>
static class TogglerLooks
{
    internal static readonly Colour Off = new(0.5f, 0.5f, 0.5f), Yellow = new(1, 0.921568632f, 0.0156862754f);

    internal static void SetActive(IEnumerable<SceneObject?> objects, bool isOn)
    {
        foreach (var thing in objects)
            if (thing.Alive()) thing.SetActive(isOn);
    }

    internal static void SetColour(IEnumerable<Graphic?> graphics, Colour colour)
    {
        foreach (var graphic in graphics)
            if (graphic.Alive()) graphic.Colour = colour;
    }

    /// <summary>
    /// True means off here: GrayToggler2 passes !isOn, while SetInteractable takes isOn itself.
    /// </summary>
    internal static void SetGrey(IEnumerable<Image?> images, bool isGrey)
    {
        foreach (var image in images)
            if (image.Alive()) image.IsGrey = isGrey;
    }

    internal static void SetInteractable(IEnumerable<Button?> buttons, bool isOn)
    {
        foreach (var button in buttons)
            if (button.Alive()) button.Interactable = isOn;
    }
}
