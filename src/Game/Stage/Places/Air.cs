using System.Numerics;

namespace LanternMarch;

/// <summary>
/// How specks fill the air. Sprite is a picture among the effects. Wind is in reference pixels a second, y up; larger specks are nearer
/// and go faster. Sway is how far they stray from their way. Stretch makes streaks, Turn is in degrees a second.
/// </summary>
public sealed record AirStyle(string Sprite, int Count)
{
    public Vector2 Wind { get; init; }
    public float Sway { get; init; }
    public Between Size { get; init; } = 1;
    public float Stretch { get; init; } = 1;
    public float Turn { get; init; }
    public bool Blinks { get; init; }
    public IReadOnlyList<Colour> Colours { get; init; } = [Colour.White];
}

/// <summary>
/// Snow, embers or dust all over the picture. Each speck comes round again on its own way, so nothing is ever seen to repeat;
/// and software draws few small pictures far faster than one large clear one.
/// </summary>
public sealed class Air : Graphic
{
    /// <summary>How fast the air passes the camera, against the ground.</summary>
    const float Rate = 1.15f;

    /// <summary>The screen, and room around it for a speck to come and go unseen.</summary>
    static readonly Vector2 field = new(1440, 800);

    record struct Speck(Vector2 Place, float Depth, float Phase, Colour Colour);

    Speck[] specks = [];
    Sprite? sprite;
    double age;

    public AirStyle Style { get; set; } = new("soft_glow", 0);

    public override string Shown => Style.Sprite;

    protected override void Awake()
    {
        sprite = Object.World.Content.Sprites.Find($"fx/{Style.Sprite}/0");
        // A generator of its own: the world's random numbers would change the fight with the weather.
        var random = new Random(1);
        specks = [.. Enumerable.Range(0, Style.Count).Select(i => new Speck(
            new Vector2(random.NextSingle(), random.NextSingle()) * field, random.NextSingle(), random.NextSingle() * MathF.Tau,
            Style.Colours[i % Style.Colours.Count]))];
    }

    /// <summary>The air stands still while the battle is paused.</summary>
    protected override void Update() => age += GTimer.deltaTime;

    protected override void Paint(Painter painter)
    {
        if (sprite == null) return;
        var pixel = Matrix3x2.CreateScale(1 / Sprite.PixelsPerUnit) * Object.WorldMatrix;
        foreach (ref readonly var speck in specks.AsSpan())
            painter.Add(sprite, PlaceOf(speck) * pixel, speck.Colour.WithAlpha(speck.Colour.A * LightOf(speck)), default);
    }

    Matrix3x2 PlaceOf(in Speck speck)
    {
        var size = Style.Size.Least + (Style.Size.Most - Style.Size.Least) * speck.Depth;
        var place = Matrix3x2.CreateScale(size * Style.Stretch, size);
        var turned = age * Style.Turn * PaceOf(speck) % 360;
        if (Style.Turn != 0) place *= Matrix3x2.CreateRotation(speck.Phase + (float)turned * (MathF.PI / 180));

        var sway = Style.Sway * Wave(speck.Phase + age * 0.9);
        var passed = Object.WorldMatrix.M31 * (double)Sprite.PixelsPerUnit * Rate;
        place.M31 = Wrap(speck.Place.X + sway + (age * Style.Wind.X - passed) * PaceOf(speck), field.X);
        place.M32 = Wrap(speck.Place.Y + sway * 0.3f + age * Style.Wind.Y * PaceOf(speck), field.Y);
        return place;
    }

    float LightOf(in Speck speck) => Style.Blinks ? MathF.Max(0, Wave(speck.Phase * 3 + age * 1.3 * PaceOf(speck))) : 1;

    static float PaceOf(in Speck speck) => 0.7f + 0.6f * speck.Depth;

    static float Wave(double at) => (float)Math.Sin(at);

    /// <summary>Into the field, whose middle is 0.</summary>
    static float Wrap(double at, float length) => (float)(at - Math.Floor(at / length) * length) - length / 2;
}
