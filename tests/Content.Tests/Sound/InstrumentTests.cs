/*
 * Checks the instruments' tuning, the loudness measure and the reading of scores. For tuning, a
 * note is played into a wave, and Hz compares its phase with that of a steady tone at the wanted
 * pitch. The other tests use a computed sine and short score texts whose results can be worked out
 * by hand.
 */
namespace LanternMarch.Content.Tests.Sounds;

using LanternMarch.Content.Sounds;

public class InstrumentTests
{
    public static TheoryData<string, string> Pitches => new()
    {
        { "zither", "d3" }, { "zither", "a4" }, { "zither", "d6" }, { "deep zither", "d2" }, { "flute", "d4" }, { "flute", "f5" }, { "drone", "bb2" },
    };

    [Theory, MemberData(nameof(Pitches))]
    public void Instruments_are_in_tune(string name, string pitch)
    {
        IInstrument player = name switch { "zither" => PluckedString.Zither, "deep zither" => PluckedString.DeepZither, "flute" => Voice.Flute, _ => Voice.Drone };
        // Starts with no samples, so Play has to lengthen the wave to hold the two seconds.
        var sound = Wave.Silence(0);
        player.Play([new Note(0, 2, pitch)], sound, new Dice("tuning"));
        // An octave is 1200 cents. Five cents are about 0.3 percent, or 1.3 Hz at 440 Hz.
        var cents = 1200 * Math.Log2(Hz(sound, Note.Pitch(pitch)) / Note.Pitch(pitch));
        Assert.InRange(cents, -5, 5);
    }

    [Fact]
    public void A_full_sine_has_the_loudness_that_the_standard_gives_it()
    {
        var sine = Wave.Silence(3);
        for (var i = 0; i < sine.Length; i++) sine.Samples[i] = (float)Math.Sin(2 * Math.PI * 997 * i / Wave.Rate);
        Assert.Equal(-3.01, Loudness.Whole(sine), 0.05);
        // The same sine in two channels has twice the power, which adds 3.01 dB.
        Assert.Equal(0, Loudness.Whole(sine, sine), 0.05);
        Assert.Equal(-3.01, Loudness.Loudest(sine), 0.05);
    }

    [Fact]
    public void A_score_reads_lengths_and_marks_and_names_the_bar_that_does_not_add_up()
    {
        // A dot lengthens the note before it, even across a bar line: a4 starts at 4 and lasts 3.
        // A dash is silence, so d4 ends at 3.
        var notes = Score.Read("d4 . .  - a4~ . | . c5/! -  - - - |", 6);
        Assert.Equal([(0, 3, "d4"), (4, 3, "a4"), (7, 1, "c5")], notes.Select(note => ((int)note.At, (int)note.Seconds, note.Sound)));
        Assert.True(notes[1].Shaken && notes[2].Slide && notes[2].Force > notes[0].Force);

        // Bars should hold 3 steps; the second holds 4.
        var error = Assert.Throws<InvalidDataException>(() => Score.Read("d4 . . | d4 . . . | d4 . .", 3));
        Assert.Contains("Bar 2", error.Message);
    }

    /// <summary>From how far the tone's phase runs ahead of a steady one in a second.</summary>
    static double Hz(Wave wave, double about)
    {
        const double apart = 0.02;
        var turns = 0.0;
        var last = Phase(wave, about, 0.4);
        for (var at = 0.4 + apart; at < 1.4; at += apart)
        {
            var phase = Phase(wave, about, at);
            // Phase jumps by a whole turn at its limits, so the nearest equivalent step is taken:
            // from 0.45 to -0.48 counts as 0.07, not -0.93. This holds while the tone drifts less
            // than half a turn in 0.02 s, or 25 Hz.
            turns += Math.IEEERemainder(phase - last, 1);
            last = phase;
        }
        return about + turns;
    }

    static double Phase(Wave wave, double hz, double at)
    {
        var (cosine, sine, from) = (0.0, 0.0, Wave.At(at));
        for (var i = 0; i < 8820; i++)
        {
            // The angle counts from the start of the wave, not of the window, so the steady tone
            // runs on between calls and the phases can be compared.
            var (s, c) = Math.SinCos(2 * Math.PI * hz * (from + i) / Wave.Rate);
            // Fades the window in and out, so that cutting the wave there disturbs the phase less.
            var window = 1 - Math.Cos(2 * Math.PI * i / 8820);
            cosine += c * window * wave.Samples[from + i];
            sine -= s * window * wave.Samples[from + i];
        }
        return Math.Atan2(sine, cosine) / (2 * Math.PI);
    }
}
