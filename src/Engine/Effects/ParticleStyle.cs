using System.Numerics;

namespace LanternMarch.Engine;

/// <summary>How particles come, fly and go. Lengths are in reference pixels, angles in degrees: 0 is to the right, 90 up.</summary>
public sealed record ParticleStyle(params IReadOnlyList<Sprite> Sprites)
{
    /// <summary>How many come at the start, and at the start of each round if it loops.</summary>
    public int Burst { get; init; }

    /// <summary>How many come each second.</summary>
    public float Rate { get; init; }

    /// <summary>How long they keep coming: one round.</summary>
    public float Seconds { get; init; } = 1;
    public bool Loops { get; init; }

    /// <summary>Where they come from, around the object's place.</summary>
    public Vector2 Area { get; init; }

    public Between Life { get; init; } = 1;
    public Between Speed { get; init; } = 0;
    public Between Direction { get; init; } = new(0, 360);

    /// <summary>How their speed changes each second.</summary>
    public Vector2 Gravity { get; init; }

    /// <summary>As a factor on the sprite's size.</summary>
    public Between Size { get; init; } = 1;
    public Between Angle { get; init; } = 0;

    /// <summary>Degrees a second.</summary>
    public Between Spin { get; init; } = 0;

    /// <summary>Further factors on the size, spread evenly over the life.</summary>
    public IReadOnlyList<float> SizeOverLife { get; init; } = [1];
    public IReadOnlyList<Colour> ColourOverLife { get; init; } = [Colour.White];

    /// <summary>The particles stay where they were set free, however the object moves on.</summary>
    public bool StaysBehind { get; init; }
}

/// <summary>A number by chance, from the least to the most; a plain number stands for itself.</summary>
public readonly record struct Between(float Least, float Most)
{
    public static implicit operator Between(float number) => new(number, number);

    internal float Draw(Chance chance) => Least == Most ? Least : chance.Range(Least, Most);
}
