using System.Numerics;
using LanternMarch.UI;
using static LanternMarch.Engine.Parts;

namespace LanternMarch.Gallery;

/// <summary>A procession on its way through the five hells, without end.</summary>
static class MarchPage
{
    static readonly string[] marchers = ["bringer", "darkKnight", "witch", "ronin", "gumiho", "exorcist", "voodooDoctor"];

    [Page("march")]
    internal static void Build()
    {
        var march = new SceneObject("March");
        for (var i = 0; i < marchers.Length; i++)
            Figures.Walk(Figures.Add(marchers[i], 4.9f - i * 1.6f, i % 2 * -0.45f - 1.25f, "move_01", march), Procession.Speed);
        LightLantern(march.Children[0]);

        var sheet = new SceneObject("Title").Add<Canvas>(c => c.Layer = "UI_0");
        var logo = Picture(World.Current.Content.Sprites.Find("title/logo_en")).At(Align.Top, 0, 12).Size(460, 215);
        var name = Label("", Theme.Moment.Inked()).At(Align.Top, 0, 56);
        sheet.With(logo, name);
        march.Add<Procession>(p => (p.Logo, p.Name) = (logo, name));
        if (Clips.Find("music_march") is { } music) march.Add<SoundSource>(s => (s.Clip, s.Loops, s.Volume) = (music, true, 0.7f)).Play();
    }

    /// <summary>Adds the lantern's shine on the ground: all that is seen while one hell takes the place of another.</summary>
    static void LightLantern(SceneObject bearer)
    {
        var shine = new SceneObject("Shine", bearer.Parent) { LocalPosition = bearer.LocalPosition + new Vector3(0.5f, 0.3f, 0) };
        shine.Add<Sorting>(s => s.Layer = "Object_0").Order = -1000;
        shine.Add<SpriteGraphic>(g =>
        {
            (g.Sprite, g.Size) = (World.Current.Content.Sprites.Find("fx/soft_glow/0"), new(620, 300));
            // Added to the picture: laid over it, it would turn olive on blue.
            (g.Colour, g.Look) = (Theme.Ember.WithAlpha(0.5f), new Look(Blend.Additive));
        });
    }
}
