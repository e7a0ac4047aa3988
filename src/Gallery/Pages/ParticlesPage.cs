/*
 * Sets particle emitters and effect strips in a scenery, and more particles within a canvas above
 * it. The styles are properties that build a new ParticleStyle at each call, so no two emitters
 * share one. Circle and Sweep move things by the clock, to show a trail and a passing shine.
 */
using System.Numerics;
using static LanternMarch.Engine.Parts;

namespace LanternMarch.Gallery;

/// <summary>Particles in the world and in the interface, and effect strips.</summary>
static class ParticlesPage
{
    static SpriteLibrary Sprites => World.Current.Content.Sprites;

    static readonly Colour fire = Colour.Hex("#FF8A2B"), light = Colour.Hex("#FFD27A");

    /// <summary>
    /// Takes the first picture of an effect; the name must exist, as the styles count on a sprite.
    /// </summary>
    static Sprite Speck(string name) => Sprites.Find($"fx/{name}/0")!;

    /// <summary>
    /// At 14 a second and lives of 2 to 4 seconds, about 42 are in the air once it has run for a
    /// while.
    /// </summary>
    internal static ParticleStyle Embers => new(Speck("ember"), Speck("spark"))
    {
        Rate = 14, Loops = true, Life = new(2, 4), Area = new(1280, 60), Speed = new(30, 70), Direction = new(60, 120), Gravity = new(14, 6),
        Size = new(0.2f, 0.5f), Spin = new(-90, 90), SizeOverLife = [0, 1, 0.8f, 0], ColourOverLife = [light, fire, Colour.Hex("#C8403C")],
    };

    /// <summary>
    /// Gravity works against the throw: at a speed of 420 straight up, a particle turns after 420 /
    /// 560 = 0.75 seconds, within its shortest life.
    /// </summary>
    static ParticleStyle Fountain => new(Speck("star"), Speck("ring"))
    {
        Burst = 12, Rate = 30, Loops = true, Life = new(0.9f, 1.4f), Speed = new(260, 420), Direction = new(70, 110), Gravity = new(0, -560),
        Size = new(0.5f, 1), Spin = new(-200, 200), SizeOverLife = [0.3f, 1, 1, 0], ColourOverLife = [Colour.White, light, Colour.Hex("#4FB28A")],
    };

    /// <summary>
    /// The directions lie around 270, which is downwards. The last colour is clear, so flakes fade
    /// out and don't vanish at once.
    /// </summary>
    static ParticleStyle Snow => new(Speck("flake"), Speck("petal"))
    {
        Rate = 24, Loops = true, Life = 3, Area = new(380, 10), Speed = new(40, 60), Direction = new(250, 290), Size = new(0.3f, 0.6f), Spin = new(-60, 60),
        ColourOverLife = [Colour.White, Colour.White, Colour.Clear],
    };

    /// <summary>
    /// StaysBehind leaves the particles where they were born; if they moved along with the emitter,
    /// there would be no trail.
    /// </summary>
    static ParticleStyle Trail => new(Speck("soft_glow"), Speck("spark"))
    {
        Rate = 60, Loops = true, StaysBehind = true, Life = 0.8f, Area = new(10, 10), SizeOverLife = [1, 0], ColourOverLife = [Colour.White, Colour.Hex("#8D6BD6")],
    };

    [Page("particles")]
    internal static void Build()
    {
        Scenery.Make(Place.Get("hwatang"), Place.Get("hwatang").Variant("embers"));
        Emit(Embers, 0, -4.4f);
        Emit(Fountain, -4.6f, -2.2f);
        // The starting point hardly matters, as Circle sets the position anew at each update.
        Emit(Trail, 0, 0).Object.Add<Circle>();
        string[] strips = ["burn", "lightning_field", "shield_shell", "rebirth_wheel", "level_up_column", "heal_leaves"];
        // The strips stand in a row from x = -2.6 to 5 * 1.95 - 2.6 = 7.15.
        for (var i = 0; i < strips.Length; i++)
            new SceneObject(strips[i]) { LocalPosition = new Vector3(i * 1.95f - 2.6f, -1.9f, 0) }.Add<StripEffect>(e => e.Strip = Sprites.Strip(strips[i]));

        var sheet = new SceneObject("Sheet").Add<Canvas>(c => c.Layer = "UI_0");
        sheet.With(Picture(Sprites.Find("ui/popup_frame")).At(Align.Top, 0, 30).Size(420, 180).With(
            Part<Particles>(p => p.Style = Snow).At(Align.Top, 0, 10),
            Picture(Sprites.Find("ui/icon_chest_open")).At(Align.Centre).Size(128, 128).Also<Image, Sweep>()));
    }

    static Particles Emit(ParticleStyle style, float x, float y) =>
        new SceneObject("Emitter") { LocalPosition = new Vector3(x, y, 0) }.Add<Particles>(p => p.Style = style);

    /// <summary>
    /// Goes round the point (4.8, 2) in 2π / 3, or about 2.1 seconds, between x 3.2 and 6.4.
    /// </summary>
    sealed class Circle : Component
    {
        protected override void Update() =>
            Object.LocalPosition = new Vector3(4.8f + 1.6f * (float)Math.Cos(Time.Now * 3), 2 + 0.9f * (float)Math.Sin(Time.Now * 3), 0);
    }

    sealed class Sweep : Component
    {
        /// <summary>
        /// Starts anew every 1.6 seconds. Shine reaches 1 after 0.7 seconds and goes on to about
        /// 2.3 before it falls back to 0. It needs an Image on the same object.
        /// </summary>
        protected override void Update() => Object.Find<Image>()!.Shine = (float)(Time.Now % 1.6 / 0.7);
    }
}
