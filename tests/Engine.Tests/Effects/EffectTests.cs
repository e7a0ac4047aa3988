/*
 * Checks particles and picture strips as time passes: how many are alive, where they are, when
 * they end and what they cost. Tests start an effect, let the world step and then read the
 * effect's count or the painted quads. Speeds and sizes of a style are in reference pixels, 80 to
 * a world unit.
 */
using System.Numerics;

namespace LanternMarch.Engine.Tests;

public class EffectTests : PaintedWorld
{
    static readonly Sprite speck = MakeSprite("speck", 8, 8);

    static Particles Emit(ParticleStyle style, SceneObject? on = null) => (on ?? new SceneObject("emitter")).Add<Particles>(p => p.Style = style);

    [Fact]
    public void A_burst_flies_shrinks_and_ends_when_its_duration_says_and_can_be_played_again()
    {
        var burst = new SceneObject("emitter").Add<Particles>();
        burst.Style = new ParticleStyle(speck)
        {
            Burst = 5, Life = new(0.2f, 0.5f), Speed = 80, Direction = 0, Gravity = new(0, -160), SizeOverLife = [1, 0],
        };
        // A burst that does not loop lasts as long as its longest life, here 0.5.
        Assert.Equal((0.5f, false), (burst.Duration, burst.Loops));
        for (var run = 0; run < 2; run++)
        {
            Play();
            Assert.Equal(5, burst.Count);
            Play(0.1);
            var seen = WhereIs(burst);
            // After 0.1 seconds, 80 pixels a second give 0.1 units along x. Gravity of -160 is -2
            // units, so y is -2 * 0.1 * 0.1 / 2 = -0.01. The size has shrunk from 8 pixels, which
            // are 0.1 units.
            Assert.True(seen.Centre is { X: > 0.09f and < 0.11f, Y: < 0 and > -0.02f } && seen.Size.X < 0.1f, $"{seen}");
            Play(0.45);
            Assert.Equal((0, false), (burst.Count, burst.IsPlaying));
            burst.Play();
        }
    }

    [Fact]
    public void A_loop_goes_on_until_stopped_and_then_lets_its_last_ones_fly()
    {
        var fountain = Emit(new ParticleStyle(speck) { Rate = 60, Burst = 10, Loops = true, Life = 0.5f });
        Play(10.1);
        // 60 a second living half a second make 30, and the latest burst adds 10, so about 40.
        Assert.InRange(fountain.Count, 38, 42);
        fountain.Stop();
        Play(0.3);
        // Those younger than 0.2 seconds at the stop are left, 12 of them, and the burst of 10
        // still lives: about 22.
        Assert.InRange(fountain.Count, 20, 24);
        Play(0.3);
        Assert.False(fountain.IsPlaying);
    }

    [Fact]
    public void Particles_follow_their_object_or_stay_behind_and_keep_their_size_on_a_canvas()
    {
        var style = new ParticleStyle(speck) { Burst = 1, Life = 9 };
        var (follows, stays) = (Emit(style), Emit(style with { StaysBehind = true }));
        var sheet = new SceneObject("sheet");
        sheet.Add<Canvas>();
        var inside = Emit(style, new SceneObject("inside", sheet) { LocalPosition = new(80, 0, 0) });
        Play();
        // Moved after the particles were born: one goes along to 2, the other remains at 0. The
        // one on the canvas sits 80 pixels out, which is 1 unit.
        follows.Object.Position = stays.Object.Position = new(2, 0, 0);
        Assert.Equal((2, 0, 1), (WhereIs(follows).Centre.X, WhereIs(stays).Centre.X, MathF.Round(WhereIs(inside).Centre.X, 3)));
        foreach (var one in (Particles[])[follows, stays, inside]) Assert.Equal(0.1f, WhereIs(one).Size.X, 0.001f);
    }

    [Fact]
    public void A_strip_shows_its_pictures_in_turn()
    {
        // The widths 80, 40 and 20 tell the pictures apart in the quads.
        var frames = new[] { MakeSprite("0"), MakeSprite("1", 40), MakeSprite("2", 20) };
        var effect = new SceneObject("strip").Add<StripEffect>(e => e.Strip = new EffectStrip("it", frames, 10, Loops: false, Under: false, 0));
        Assert.Equal(0.3f, effect.Duration, 0.0001f);
        Assert.Equal(["-40,-40,40,40"], Quads());
        Play(0.15);
        Assert.Equal(["-20,-40,20,40"], Quads());
        Play(0.16);
        Assert.Empty(Quads());

        effect.Strip = effect.Strip! with { Loops = true };
        effect.Play();
        // One round takes 0.3 seconds, so 0.35 is 0.05 into the second and shows the first picture
        // again.
        Play(0.35);
        Assert.Equal(["-40,-40,40,40"], Quads());
    }

    [Fact]
    public void Running_effects_allocate_nothing()
    {
        for (var i = 0; i < 20; i++) Emit(new ParticleStyle(speck) { Rate = 60, Loops = true, Life = 0.5f, ColourOverLife = [Colour.White, Colour.Clear] });
        void Frames(int count)
        {
            for (; count > 0; count--)
            {
                World.Step(1 / 60f);
                Painter.Collect();
            }
        }
        // Warms up until births and deaths balance and the lists have their size.
        Frames(100);
        Assert.Equal(0, Allocated.By(() => Frames(100)));
    }

    [Fact]
    public void An_effect_keeps_its_pace_for_days()
    {
        var frames = new[] { MakeSprite("0"), MakeSprite("1", 40) };
        new SceneObject("strip").Add<StripEffect>(e => e.Strip = new EffectStrip("it", frames, 1, Loops: true, Under: false, 0));
        // A single-precision clock at 300 000 moves in steps of 1/32 second, so adding sixtieths
        // to it would run almost twice too fast. 300 000 is a whole number of rounds of 2 seconds,
        // so 1.5 more must show the second picture.
        World.Step(300_000);
        Play(1.5);
        Assert.Equal(["-20,-40,20,40"], Quads());
    }

    [Theory]
    [InlineData(3600)]
    [InlineData(-3600)]
    public void No_step_is_too_long_or_too_short_for_a_fountain(float seconds)
    {
        var fountain = Emit(new ParticleStyle(speck) { Rate = 60, Burst = 10, Seconds = 0.5f, Loops = true, Life = 0.5f, SizeOverLife = [1, 0] });
        Play(1);
        var (count, before) = (fountain.Count, GC.GetAllocatedBytesForCurrentThread());
        World.Step(seconds);
        // Playing the hour out birth by birth would mean 216 000 particles; the small allowance
        // shows that they are not all stored.
        Assert.InRange(GC.GetAllocatedBytesForCurrentThread() - before, 0, 20_000);
        // Forwards or backwards, the fountain must come out about as full as before and go on
        // running.
        Assert.InRange(fountain.Count, count - 15, count + 15);
        Play(1);
        Assert.InRange(fountain.Count, count - 15, count + 15);
        Assert.NotEmpty(Quads());
    }
}
