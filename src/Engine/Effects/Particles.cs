/*
 * Moves and draws a cloud of sprites as a ParticleStyle describes it. Play in the base class calls
 * Begin, which empties the cloud; while it plays, Update adds to Age and then calls Advance, which
 * removes the dead, moves the living and sends out new ones. Paint only reads the result. The
 * living fill the first count places of an array that grows when full. The effect ends by itself
 * once sending has stopped and none is left.
 */
using System.Numerics;

namespace LanternMarch.Engine;

/// <summary>A cloud of small sprites, each on its own way.</summary>
public sealed class Particles : EffectGraphic
{
    struct Particle
    {
        /// <summary>
        /// Relative to the object, or in the world if StaysBehind was set at birth. Paint goes by
        /// the present style, so StaysBehind must not change while particles fly.
        /// </summary>
        internal Vector2 Place, Velocity;
        internal float Age, Life, Size, Angle, Spin;
        internal Sprite Sprite;
    }

    Particle[] particles = new Particle[16];
    int count, rounds;
    /// <summary>
    /// The part of a particle carried over: at 10 a second and steps of 0.25, 2.5 are due, two come
    /// and 0.5 stays, so the next step sends three.
    /// </summary>
    float owed;
    bool isEmitting;

    public ParticleStyle? Style { get; set; }

    public override float Duration => Style == null ? 0 : (Style.Rate > 0 ? Style.Seconds : 0) + Style.Life.Most;
    public override bool Loops => Style is { Loops: true };
    public override string Shown => Style?.Sprites[0].Name ?? "";

    /// <summary>How many fly now.</summary>
    public int Count => count;

    /// <summary>Sends out no more; those that fly already live to their end.</summary>
    public void Stop() => isEmitting = false;

    protected override void Begin() => (count, owed, rounds, isEmitting) = (0, 0, 0, true);

    protected override void Advance(float seconds)
    {
        if (Style == null) Clear();
        else Advance(Style, seconds);
    }

    void Advance(ParticleStyle style, float seconds)
    {
        // Goes backwards because the last particle fills the gap: that one has been aged already,
        // while a forward pass would skip it.
        for (var i = count - 1; i >= 0; i--)
            if ((particles[i].Age += seconds) >= particles[i].Life) particles[i] = particles[--count];
        foreach (ref var particle in particles.AsSpan(0, count))
        {
            particle.Velocity += style.Gravity * seconds;
            particle.Place += particle.Velocity * seconds;
            particle.Angle += particle.Spin * seconds;
        }
        if (isEmitting) EmitDue(style, seconds);
        else if (count == 0) IsPlaying = false;
    }

    void EmitDue(ParticleStyle style, float seconds)
    {
        // With Seconds at 2, a looping style is in round 2 at age 5. If a long step skips rounds,
        // only one burst comes, as rounds jumps past them.
        var round = style.Loops ? (int)(Age / style.Seconds) : 0;
        if (round >= rounds)
        {
            for (var i = 0; i < style.Burst; i++) Emit(style);
            rounds = round + 1;
        }
        // What would have come and gone within one long step is left out.
        for (owed += style.Rate * Math.Min(seconds, style.Life.Most); owed >= 1; owed--) Emit(style);
        if (!style.Loops && (style.Rate == 0 || Age >= style.Seconds)) isEmitting = false;
    }

    void Emit(ParticleStyle style)
    {
        // Must come before the ref below is taken, which would otherwise point into the array left
        // behind.
        if (count == particles.Length) Array.Resize(ref particles, count * 2);
        var chance = Visuals.Chance;
        var angle = style.Direction.Draw(chance) * (MathF.PI / 180);
        ref var particle = ref particles[count++];
        particle = new Particle
        {
            Place = style.Area * new Vector2(chance.Value - 0.5f, chance.Value - 0.5f),
            Velocity = style.Speed.Draw(chance) * new Vector2(MathF.Cos(angle), MathF.Sin(angle)),
            Life = style.Life.Draw(chance),
            Size = style.Size.Draw(chance),
            Angle = style.Angle.Draw(chance),
            Spin = style.Spin.Draw(chance),
            Sprite = style.Sprites[chance.Range(0, style.Sprites.Count)],
        };
        if (style.StaysBehind) Release(ref particle);
    }

    /// <summary>From the object's space into the world's, in reference pixels too.</summary>
    void Release(ref Particle particle)
    {
        // Place gives world units, and the factor turns them back into reference pixels. Velocity
        // goes without the object's shift. Size takes the root of the determinant, a mean scale:
        // an object stretched 2 by 3 gives about 2.45 times its unstretched size, mirrored or not.
        var place = Place;
        particle.Place = Vector2.Transform(particle.Place, place) * Sprite.PixelsPerUnit;
        particle.Velocity = Vector2.TransformNormal(particle.Velocity, place) * Sprite.PixelsPerUnit;
        particle.Size *= MathF.Sqrt(MathF.Abs(place.GetDeterminant())) * Sprite.PixelsPerUnit;
    }

    protected internal override void Paint(Painter painter)
    {
        if (!IsPlaying || Style is not { } style) return;
        var space = style.StaysBehind ? Matrix3x2.CreateScale(1 / Sprite.PixelsPerUnit) : Place;
        foreach (ref readonly var particle in particles.AsSpan(0, count))
        {
            var age = particle.Age / particle.Life;
            var place = Matrix3x2.CreateScale(particle.Size * At(style.SizeOverLife, age)) * Matrix3x2.CreateRotation(particle.Angle * (MathF.PI / 180));
            place.Translation = particle.Place;
            painter.Add(particle.Sprite, place * space, Colour * At(style.ColourOverLife, age), Look);
        }
    }

    static float At(IReadOnlyList<float> values, float age)
    {
        var (from, to, share) = Between(values.Count, age);
        return values[from] + (values[to] - values[from]) * share;
    }

    static Colour At(IReadOnlyList<Colour> values, float age)
    {
        var (from, to, share) = Between(values.Count, age);
        return Colour.Lerp(values[from], values[to], share);
    }

    /// <summary>The two neighbours at an age from 0 to 1, and the way from one to the other.</summary>
    static (int From, int To, float Share) Between(int count, float age)
    {
        // With three values, age 0.75 gives 1.5: from 1 to 2, share 0.5. With a single value both
        // neighbours are that one and the share is 0; an empty list would fail.
        var at = age * (count - 1);
        var from = Math.Min((int)at, count - 1);
        return (from, Math.Min(from + 1, count - 1), at - from);
    }
}
