using System.Numerics;

namespace LanternMarch;

/// <summary>Particles for all kinds of effects, in any colour.</summary>
static class Bits
{
    /// <summary>They fly off in all directions, and fall.</summary>
    public static ParticleStyle Sparks(string colour, int count = 8) => new(Speck("spark"))
    {
        Burst = count, Life = new(0.2f, 0.42f), Speed = new(160, 420), Gravity = new(0, -700), Size = new(0.3f, 0.7f),
        Spin = new(-300, 300), SizeOverLife = [1, 0.8f, 0], ColourOverLife = [Colour.White, Colour.Hex(colour)],
    };

    /// <summary>They rise, as from a fire.</summary>
    public static ParticleStyle Embers(string colour, float rate = 9, bool loops = true) => new(Speck("ember"))
    {
        Rate = rate, Loops = loops, Life = new(0.5f, 1), Area = new(80, 20), Speed = new(30, 90), Direction = new(70, 110),
        Gravity = new(0, 60), Size = new(0.2f, 0.42f), Spin = new(-90, 90), SizeOverLife = [0.4f, 1, 0],
        ColourOverLife = [Colour.Hex("#FFD27A"), Colour.Hex(colour)],
    };

    /// <summary>It rolls to both sides over the ground.</summary>
    public static ParticleStyle Dust(string colour, int count = 6) => new(Speck("dust"))
    {
        Burst = count, Life = new(0.3f, 0.6f), Area = new(70, 6), Speed = new(30, 120), Direction = new(0, 180), Gravity = new(0, -60),
        Size = new(0.5f, 0.95f), Spin = new(-60, 60), SizeOverLife = [0.5f, 1, 0], ColourOverLife = [Colour.Hex(colour)],
    };

    public static ParticleStyle Drops(string colour, int count = 7) => new(Speck("drop"))
    {
        Burst = count, Life = new(0.3f, 0.55f), Speed = new(140, 300), Direction = new(30, 150), Gravity = new(0, -900),
        Size = new(0.25f, 0.5f), SizeOverLife = [1, 1, 0], ColourOverLife = [Colour.Hex(colour)],
    };

    /// <summary>Petals, leaves, flakes, ash: what takes its time to fall.</summary>
    public static ParticleStyle Flutter(string speck, string colour, int count = 6) => new(Speck(speck))
    {
        Burst = count, Life = new(0.5f, 0.9f), Speed = new(60, 200), Gravity = new(-20, -160), Size = new(0.25f, 0.5f),
        Angle = new(0, 360), Spin = new(-220, 220), SizeOverLife = [0.6f, 1, 0], ColourOverLife = [Colour.White, Colour.Hex(colour)],
    };

    /// <summary>It stays in the air behind what flies.</summary>
    public static ParticleStyle Trail(string speck, string colour, float rate = 34) => new(Speck(speck))
    {
        Rate = rate, Loops = true, StaysBehind = true, Life = new(0.2f, 0.4f), Area = new(14, 14), Speed = new(0, 30), Size = new(0.3f, 0.7f),
        Spin = new(-200, 200), SizeOverLife = [1, 0], ColourOverLife = [Colour.White, Colour.Hex(colour)],
    };

    /// <summary>Rings that close in on who gathers strength.</summary>
    public static ParticleStyle Gather(string colour) => new(Speck("ring"))
    {
        Burst = 1, Rate = 9, Seconds = 0.45f, Life = 0.35f, Size = 5, SizeOverLife = [1, 0.1f],
        ColourOverLife = [Colour.Hex(colour).WithAlpha(0), Colour.Hex(colour)],
    };

    static Sprite Speck(string name) => World.Current.Content.Sprites.Find($"fx/{name}/0")!;
}
