using static LanternMarch.Engine.Parts;

namespace LanternMarch.UI;

public static partial class Kit
{
    /// <summary>The procession before the five hells, under the game's name. It stands from the start of the game to the field.</summary>
    public static Component TitlePicture(out Image logo)
    {
        string[] layers =
        [
            "sky", "clouds", "far", "light", "march_rakshasa", "march_voodooDoctor", "march_demonHunter", "march_inquisitor",
            "march_assassin", "march_fallenAngel", "march_exorcist", "march_barbarian", "march_witch", "march_ronin", "march_gumiho",
            "march_darkKnight", "march_bringer", "ridge", "hell_dosan", "hell_hanbing", "hell_gumsu", "hell_hwatang", "hell_pungdo",
            "vignette",
        ];
        var sprites = World.Current.Content.Sprites;
        var picture = Area().Fill();
        foreach (var layer in layers) picture.With(Parts.Picture(sprites.Find($"title/{layer}")));
        return picture.With(logo = Parts.Picture(sprites.Find(Say("title/logo_en", "title/logo_ko"))).Size(600, 300).At(Align.TopLeft, 24, 18));
    }
}
