using System.Runtime.InteropServices;
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Audio;

namespace LanternMarch.Desktop.Tests;

/// <summary>On a sound card that nobody hears: see Silent.runsettings.</summary>
public sealed class SpeakersTests : TestWorld
{
    [Fact]
    public void A_sound_that_ended_during_a_standstill_leaves_the_next_one_alone()
    {
        Speakers.Connect(World);
        PlayUntil(() => Sounds.Current.Device != null);
        var take = World.Content.Clips.Values.SelectMany(clip => clip.Takes).Where(take => take.Seconds > 0.3f).MinBy(take => take.Seconds);
        // The new one loops, so that it still sounds however late a busy machine looks.
        SoundSource[] sources =
            [.. new[] { "old", "new" }.Select(name => new SceneObject(name).Add<SoundSource>(s => (s.Clip, s.Loops) = (new("one", take), name == "new")))];
        sources[0].Play();
        PlayUntil(() => Sounds.Current.Playing[0].Handle != null);
        var player = (SoundEffectInstance)Sounds.Current.Playing[0].Handle!;
        Wait(() => player.State == SoundState.Stopped);

        sources[1].Play();
        Assert.Same(player, Sounds.Current.Playing[1].Handle);
        sources[0].Stop();
        Assert.Equal(SoundState.Playing, player.State);
    }

    [Fact]
    public void What_sounds_stands_still_with_the_game_and_goes_on_with_it()
    {
        Speakers.Connect(World);
        PlayUntil(() => Sounds.Current.Device != null);
        new SceneObject("music").Add<SoundSource>(s => (s.Clip, s.Loops) = (World.Content.Clips.Values.First(), true)).Play();
        PlayUntil(() => Sounds.Current.Playing[0].Handle != null);
        var player = (SoundEffectInstance)Sounds.Current.Playing[0].Handle!;
        Speakers.Pause(true);
        Assert.Equal(SoundState.Paused, player.State);
        Speakers.Pause(false);
        Assert.Equal(SoundState.Playing, player.State);
    }

    [Fact]
    public void Another_card_can_take_the_place_of_one_that_is_gone()
    {
        Speakers.Connect(World);
        PlayUntil(() => Sounds.Current.Device != null);
        Assert.True(SoundCard.IsThere && SoundCard.Replace());
    }

    [Fact]
    public void Music_goes_on_where_it_was_stopped_and_falls_silent_where_it_is_damaged()
    {
        var path = Path.GetTempFileName();
        var samples = new short[4 * SoundFile.Rate];
        Random.Shared.NextBytes(MemoryMarshal.AsBytes(samples.AsSpan()));
        SoundFile.Write(path, samples, channels: 1);
        using (var file = File.OpenWrite(path)) file.SetLength(file.Length / 4);
        var music = new LongRecording(path);
        var player = music.TakePlayer(loops: true);
        player.Play();
        Wait(() => IsSilent(player));

        Assert.Same(player, music.TakePlayer(loops: true));
        player.Play();
        Assert.True(IsSilent(player), "It began anew.");
        // Windows keeps a file that is open.
        if (!OperatingSystem.IsWindows()) File.Delete(path);
    }

    static bool IsSilent(SoundEffectInstance player)
    {
        FrameworkDispatcher.Update();
        return player.State == SoundState.Stopped;
    }

    /// <summary>Hardly any time passes for the game.</summary>
    void PlayUntil(Func<bool> isDone) => Wait(() =>
    {
        World.Step(0.0001f);
        return isDone();
    });

    static void Wait(Func<bool> isDone) => Assert.True(SpinWait.SpinUntil(isDone, TimeSpan.FromSeconds(20)));
}
