/*
 * Builds the sounds into a folder through a class fixture, then measures the written files. The
 * fixture runs once before the tests, and they all read its folder. xUnit runs the tests of one
 * class one after another, so the test that deletes a file and builds again does not disturb the
 * others. The helpers judge a wave's ends and how alike two waves are.
 */
using System.Collections.Concurrent;

namespace LanternMarch.Content.Tests.Sounds;

using LanternMarch.Content.Sounds;

/// <summary>The whole set as the build writes it.</summary>
public class BuiltSoundsTests(BuiltSoundsTests.Folder folder) : IClassFixture<BuiltSoundsTests.Folder>
{
    [Fact]
    public void Every_sound_is_as_loud_as_listed_and_neither_clips_nor_clicks_nor_hurts()
    {
        // Sounds are measured in parallel, hence a collection that many threads may add to. Faults
        // are gathered instead of asserted, so one run names them all.
        var faults = new ConcurrentBag<string>();
        Parallel.ForEach(SoundBuilder.ReadList(folder.Path), sound =>
        {
            var channels = Recording.Read(SoundBuilder.FileOf(folder.Path, sound.Name));
            var measure = Measure.Of(channels, sound.Loop);
            Check(Math.Abs(measure.Loudness - sound.Loudness) < 0.5, $"{measure.Loudness:0.0} LUFS, not {sound.Loudness}");
            Check(measure.Peak < -2, $"peak {measure.Peak:0.0} dB");
            Check(measure.Treble < -25, $"{measure.Treble:0} dB above 8 kHz");
            Check(measure.Offset < 0.001, $"centred on {measure.Offset}");
            // Loops are written in stereo, single sounds in mono.
            Check(channels.Length == (sound.Loop ? 2 : 1), $"{channels.Length} channels");
            Check(Math.Abs(channels[0].Seconds - sound.Seconds) < 0.001, $"{channels[0].Seconds} s, not {sound.Seconds}");
            // A loop is judged by the step from its end to its start; any other sound has to begin
            // and end near zero.
            Check(channels.All(channel => sound.Loop ? IsSeamless(channel) : EndsInSilence(channel)), "clicks where it begins or ends");

            void Check(bool holds, string fault)
            {
                if (!holds) faults.Add($"{sound.Name}: {fault}");
            }
        });
        Assert.Empty(faults);
    }

    [Fact]
    public void Takes_of_an_effect_differ_but_are_the_same_thing()
    {
        var faults = new List<string>();
        foreach (var effect in SoundList.Effects)
        {
            // Takes are numbered from 1, and only the first channel is compared.
            var takes = Enumerable.Range(1, SoundList.Takes).Select(take => Recording.Read(SoundBuilder.FileOf(folder.Path, $"{effect.Name}_{take}"))[0]).ToList();
            // The longest may last up to 1.35 times the shortest: 1.35 s beside 1 s passes.
            if (takes.Max(take => take.Seconds) > takes.Min(take => take.Seconds) * 1.35) faults.Add($"{effect.Name}: lengths differ too much");
            for (var i = 0; i < takes.Count; i++)
            {
                // The remainder leads from the last take back to the first, so that pair is
                // compared as well.
                if (Likeness(takes[i], takes[(i + 1) % takes.Count]) > 0.97) faults.Add($"{effect.Name}: take {i + 1} is nearly the next");
            }
        }
        Assert.Empty(faults);
    }

    [Fact]
    public void Building_again_plays_only_what_is_missing_and_plays_it_the_same()
    {
        var (lost, kept) = (SoundBuilder.FileOf(folder.Path, "click_1"), SoundBuilder.FileOf(folder.Path, "click_2"));
        // Both the bytes and the write time must be taken before the file is deleted and built
        // again.
        var before = File.ReadAllBytes(lost);
        var written = File.GetLastWriteTimeUtc(kept);
        File.Delete(lost);
        SoundBuilder.Build(folder.Path);
        // Equal bytes show that playing a sound anew gives the same result; the unchanged time
        // shows that a file already there is left alone.
        Assert.Equal(before, File.ReadAllBytes(lost));
        Assert.Equal(written, File.GetLastWriteTimeUtc(kept));
    }

    /// <summary>The step from the last sample to the first is no larger than those just before it.</summary>
    static bool IsSeamless(Wave wave)
    {
        // The largest step among the last 1000 samples is the measure, with half as much again
        // allowed: 0.02 lets the seam be 0.03. The wave needs more than 1000 samples.
        var usual = 0f;
        for (var i = wave.Length - 1000; i < wave.Length; i++) usual = Math.Max(usual, Math.Abs(wave.Samples[i] - wave.Samples[i - 1]));
        return Math.Abs(wave.Samples[0] - wave.Samples[^1]) <= usual * 1.5f;
    }

    /// <summary>
    /// The end must be far quieter than the start, where a sound may already be setting in.
    /// </summary>
    static bool EndsInSilence(Wave wave) => Math.Abs(wave.Samples[0]) < 0.02f && Math.Abs(wave.Samples[^1]) < 0.0005f;

    /// <summary>1 for the same wave, about 0 for strangers.</summary>
    static double Likeness(Wave a, Wave b)
    {
        // The sum of products is divided by the strength of both waves, so loudness does not
        // count: a wave against its double gives 2 / sqrt(4) = 1. Samples beyond the shorter wave
        // are ignored.
        var (ab, aa, bb) = (0.0, 0.0, 0.0);
        for (var i = 0; i < Math.Min(a.Length, b.Length); i++)
        {
            ab += a.Samples[i] * b.Samples[i];
            aa += a.Samples[i] * a.Samples[i];
            bb += b.Samples[i] * b.Samples[i];
        }
        return ab / Math.Sqrt(aa * bb);
    }

    /// <summary>Stays beside the tests, so that only a change to the sounds has them played again.</summary>
    public sealed class Folder
    {
        /// <summary>
        /// The property hides System.IO.Path within this class, hence the full name.
        /// </summary>
        public string Path { get; } = System.IO.Path.Combine(AppContext.BaseDirectory, "built");

        public Folder() => SoundBuilder.Build(Path);
    }
}
