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
        SoundSource[] sources = [.. new[] { "old", "new" }.Select(name => new SceneObject(name).Add<SoundSource>(s => s.Clip = new("one", take)))];
        sources[0].Play();
        PlayUntil(() => Sounds.Current.Playing[0].Handle != null);
        var player = (SoundEffectInstance)Sounds.Current.Playing[0].Handle!;
        Wait(() => player.State == SoundState.Stopped);

        sources[1].Play();
        Assert.Same(player, Sounds.Current.Playing[1].Handle);
        sources[0].Stop();
        Assert.Equal(SoundState.Playing, player.State);
    }

    /// <summary>Hardly any time passes for the game.</summary>
    void PlayUntil(Func<bool> isDone) => Wait(() =>
    {
        World.Step(0.0001f);
        return isDone();
    });

    static void Wait(Func<bool> isDone) => Assert.True(SpinWait.SpinUntil(isDone, TimeSpan.FromSeconds(20)));
}
