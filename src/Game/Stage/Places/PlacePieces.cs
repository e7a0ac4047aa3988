using System.Numerics;

namespace LanternMarch;

/// <summary>What moves in the places, as templates by name.</summary>
public static class PlacePieces
{
    public static Template Get(string name) => new(name, name switch
    {
        "Background_Snow" => o => Fill(o, new("soft_glow", 90)
        {
            Wind = new(-14, -62), Sway = 16, Size = new(0.22f, 0.62f), Colours = [Colour.White, Colour.Hex("#E3F3F5")],
        }),
        "Background_RedSnow" => o => Fill(o, new("soft_glow", 70)
        {
            Wind = new(-60, -90), Sway = 12, Size = new(0.25f, 0.6f), Colours = [Colour.Hex("#F0564A"), Colour.Hex("#E88A8A")],
        }),
        "Dust" => o => Fill(o, new("soft_glow", 60)
        {
            Wind = new(-600, -14), Sway = 10, Size = new(0.07f, 0.2f), Stretch = 24,
            Colours = [Colour.Hex("#F3D9A0A0"), Colour.Hex("#D9A44180")],
        }),
        "Embers" => o => Fill(o, new("ember", 46)
        {
            Wind = new(-24, 46), Sway = 18, Size = new(0.14f, 0.42f), Turn = 40,
            Colours = [Colour.Hex("#FFD27A"), Colour.Hex("#FF8A2B"), Colour.Hex("#FF6A2B")],
        }),
        "Fireflies" => o => Fill(o, new("soft_glow", 16)
        {
            Wind = new(-4, 6), Sway = 46, Size = new(0.35f, 0.8f), Blinks = true, Colours = [Colour.Hex("#FFD27A"), Colour.Hex("#FFE9B0")],
        }),
        "pf_background_twinkle" => o => Fill(o, new("star", 14)
        {
            Wind = new(-2, -5), Sway = 10, Size = new(0.2f, 0.55f), Blinks = true, Colours = [Colour.Hex("#FFF3CF"), Colour.Hex("#BFEDE0")],
        }),
        "pf_Ghost_Back" => Ghosts,
        "Background_Lightning" => Lightning,
        "Dragons" => Dragons,
        "Meteors" => o => o.Add<Meteors>(),
        "BackgroundMetheo" => Meteor,
        _ => throw new KeyNotFoundException($"No piece of a place is named '{name}'."),
    });

    static void Fill(SceneObject o, AirStyle style) => Add(o, Scenery.InFront, 1).Add<Air>(a => a.Style = style);

    static SceneObject Add(SceneObject o, string layer, int order)
    {
        o.Add<Sorting>(s => (s.Layer, s.Order) = (layer, order));
        return o;
    }

    static SpriteGraphic Picture(SceneObject o, string name) =>
        o.Add<SpriteGraphic>(g => g.Sprite = World.Current.Content.Sprites.Find("place/" + name));

    static void Meteor(SceneObject o)
    {
        Add(o, Layers.Default, Scenery.BeforeHills);
        // Starts wholly above the picture.
        Picture(new SceneObject("Rock", o) { LocalPosition = new Vector3(0, 0.7f, 0) }, "hwatang_meteor_embers");
        o.Add<Deco_Metheo>();
    }

    /// <summary>Ghosts that float over the spectators' seats.</summary>
    static void Ghosts(SceneObject o)
    {
        Add(o, Layers.Default, Scenery.BeforeHills);
        for (var i = 0; i < 5; i++)
        {
            var ghost = new SceneObject("Ghost", o) { LocalPosition = new Vector3(i * 3.3f - 6.8f, i % 2 * 0.7f + 0.2f, 0) };
            ghost.LocalScale = new Vector3(0.5f + i % 3 * 0.08f);
            ghost.Add<StripEffect>(e => e.Strip = World.Current.Content.Sprites.Strip("soul_wisp")).Colour = new(0.8f, 0.75f, 1, 0.4f);
            ghost.Add<Hover>(h => h.Phase = i * 1.7f);
        }
    }

    static void Lightning(SceneObject o)
    {
        Add(o, Layers.Default, Scenery.InSky);
        o.Add<Background_Lightning>(l =>
        {
            for (var i = 0; i < 4; i++)
            {
                var bolt = new SceneObject("Bolt", o) { LocalPosition = new Vector3(i * 3.8f - 5.8f, 2.2f, 0) };
                l.renderes.Add(Picture(bolt, i % 2 == 0 ? "pungdo_bolt1_storm" : "pungdo_bolt2_storm"));
            }
        });
    }

    static void Dragons(SceneObject o)
    {
        Add(o, Layers.Default, Scenery.BeforeHills);
        o.Add<Dragons>(d =>
        {
            for (var i = 0; i < 2; i++)
            {
                var dragon = new SceneObject("Dragon", o) { LocalScale = new Vector3(Dosan_Dragon.Far) };
                // Its place is the horizon, from which it rises as it grows.
                var body = new SceneObject("Body", dragon) { LocalPosition = new Vector3(0, 2.1f, 0) / Dosan_Dragon.Near };
                body.LocalScale = new Vector3(1 / Dosan_Dragon.Near);
                Picture(body, "dosan_dragon");
                d.dragons.Add(dragon.Add<Dosan_Dragon>());
            }
            var white = Picture(d.layerWhite = new SceneObject("White", o), "dosan_sky");
            (white.Colour, white.Look) = (Colour.White.WithAlpha(0.35f), new Look(Fill: Colour.White));
            white.Object.SetActive(false);
        });
    }
}
