using System.Collections.Immutable;
using static LanternMarch.Engine.Parts;

namespace LanternMarch.UI;

public static partial class Kit
{
    static readonly ImmutableArray<string> titleLayers =
    [
        "sky", "clouds", "far", "light", "march_rakshasa", "march_voodooDoctor", "march_demonHunter", "march_inquisitor",
        "march_assassin", "march_fallenAngel", "march_exorcist", "march_barbarian", "march_witch", "march_ronin", "march_gumiho",
        "march_darkKnight", "march_bringer", "ridge", "hell_dosan", "hell_hanbing", "hell_gumsu", "hell_hwatang", "hell_pungdo",
        "vignette",
    ];

    /// <summary>All that the title shows, the game's name last.</summary>
    public static IEnumerable<Sprite> TitleSprites =>
        titleLayers.Append(Say("logo_en", "logo_ko")).Select(name => World.Current.Content.Sprites.Find($"title/{name}")!);

    /// <summary>The procession before the five hells, under the game's name. It stands from the start of the game to the field.</summary>
    public static Component TitlePicture(out Image logo)
    {
        var pictures = TitleSprites.Select(Parts.Picture).ToArray();
        logo = pictures[^1].Size(600, 300).At(Align.TopLeft, 24, 18);
        foreach (var (i, layer) in titleLayers.Index()) Enliven(pictures[i], layer, i);
        return Area().Fill().With(pictures);
    }

    /// <summary>They march in step, one after the other; clouds pass the moon, and the lantern and the hells flicker.</summary>
    static void Enliven(Image picture, string layer, int turn)
    {
        if (layer == "clouds")
        {
            // Wide enough that neither end of the clouds comes into view.
            picture.Object.LocalScale = new(1.06f, 1, 1);
            picture.Rect.ShiftTo(new(-35, 0), 24).From(new(35, 0)).Ease(Ease.InOutQuad).Loop(yoyo: true);
        }
        else if (layer.StartsWith("march_")) picture.Rect.ShiftTo(new(0, 5), 0.32f).Ease(Ease.OutQuad).Delay(turn * 0.11f).Loop(yoyo: true);
        else if (layer == "light") picture.FadeTo(0.7f, 0.9f).Ease(Ease.InOutQuad).Loop(yoyo: true);
        else if (layer.StartsWith("hell_")) picture.FadeTo(0.8f, 1.7f).Ease(Ease.InOutQuad).Delay(turn % 5 * 0.6f).Loop(yoyo: true);
    }
}
