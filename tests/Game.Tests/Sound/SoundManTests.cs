/*
 * Tests SoundMan on the game's own client tables and clips, by looking at the voices that are
 * playing. Each test starts sounds, lets time pass with Play and then reads Heard or Gain. Voices
 * end by themselves as time passes, so the length given to Play decides what is still heard.
 */
using LanternMarch.Tables;

namespace LanternMarch.Game.Tests;

public class SoundManTests : TestWorld
{
    public SoundManTests() => TableMan.Load(RefKind.Client);

    static SoundMan Man => SoundMan.In;

    static string[] Heard => [.. Sounds.Current.Playing.Select(v => v.Clip.Name)];

    /// <summary>
    /// Fails unless exactly one voice is playing, so it also checks that nothing else is heard.
    /// </summary>
    static float Gain => Assert.Single(Sounds.Current.Playing).Gain;

    [Fact]
    public void Every_sound_of_the_game_has_a_clip_and_a_way_out()
    {
        // Walks through the whole table, so a new row with a misspelt clip, mixer or group fails
        // here with its id.
        foreach (var (id, row) in Tables.Sound.Db.data)
            Assert.True(Clips.Find(row.resource) != null && Man.GetMixerInfo(row.mixer).GetMixerGroup(row.mixerGroup) != null, $"{id}");
    }

    [Fact]
    public void Only_so_many_of_a_counted_sound_play_at_once()
    {
        Assert.NotNull(Man.PlaySfx(SoundId.Click, 2, false));
        Assert.NotNull(Man.PlaySfx(SoundId.Click, 2, false));
        // The second argument is the limit for this sound. Null means that it was not played, and
        // a place becomes free once a voice has ended.
        Assert.Null(Man.PlaySfx(SoundId.Click, 2, false));
        Assert.Equal(["click", "click"], Heard);
        Play(3);
        Assert.NotNull(Man.PlaySfx(SoundId.Click, 1, false));
        Play(3);

        // With a limit of 0 the result is null in both cases, but the sound without a loop is
        // played all the same, and the loop is not.
        Assert.Null(Man.PlaySfx(SoundId.Close, 0, false));
        Assert.Null(Man.PlaySfx(SoundId.Click, 0, true));
        Assert.Equal(["close"], Heard);
        Play(3);

        Man.PlaySfx(SoundId.Click, 2, true);
        Man.PlaySfx(SoundId.Click, 2, true);
        Play(3);
        // Ends one loop for each call, so the second goes on.
        Man.StopLoop(SoundId.Click);
        Assert.Equal(["click"], Heard);
    }

    [Fact]
    public void Music_changes_by_fading_and_stays_silent_once_stopped()
    {
        Man.PlayBgm(SoundId.Title);
        var voice = Sounds.Current.Playing[0];
        Man.PlayBgm(SoundId.Title);
        // Asking for the music that already plays neither restarts it nor adds a voice.
        Assert.Same(voice, Assert.Single(Sounds.Current.Playing));

        // Game time stands still from here on, and the fades have to go on regardless.
        World.Clock.Scale = 0;
        Man.PlayBgmFadeInOut(SoundId.March, 1, 1);
        Play(0.5);
        Assert.Equal(("music_title", 0.5f), (Heard[0], MathF.Round(Gain, 1)));
        Play(1);
        // After 1.5 seconds the old music has taken its one second to fade out, and the new one is
        // halfway in.
        Assert.Equal(("music_march", 0.5f), (Heard[0], MathF.Round(Gain, 1)));

        Man.FadeBgm(false, 0.5f, stopAfterOut: true);
        Play(0.6);
        Assert.Empty(Heard);
        Man.PlayBgm(SoundId.March);
        // Music started afresh is at full volume, whatever the last fade left behind.
        Assert.Equal(1, Gain);

        Man.PlayBgmFadeInOut(SoundId.Title, 1, 1);
        // Stopping in the middle of a change must also cancel the music that was to follow.
        Man.StopBgm();
        Play(2);
        Assert.Equal((0, 0), (Heard.Length, Man.playingBgmId));
    }

    [Fact]
    public void Important_sounds_play_at_full_volume_in_any_crowd()
    {
        // Counts through the ids until eight voices play at once.
        for (var id = 100_000; Sounds.Current.Playing.Count < 8; id++) Man.PlayOneshot(id);
        Man.PlayOneshot(SoundId.Boss);
        Assert.Equal(1, Sounds.Current.Playing[^1].Gain);
    }

    [Fact]
    public void Switches_are_remembered_and_held_until_switched_back()
    {
        // Despite its name the setting is a switch: 1 is silent and 0 is heard.
        Settings.Current.Set("SoundSfxVol", 1);
        Man.PlaySfx(SoundId.Click, 1, true);
        // A muted loop is still a playing voice, so it can be heard again as soon as the switch is
        // turned back.
        Assert.Equal(0, Gain);
        Man.MuteSfx(false);
        Play();
        Assert.Equal((1, 0), (Gain, Settings.Current.GetInt("SoundSfxVol")));
        Man.MuteBgm(true);
        Play();
        Assert.Equal((1, true), (Gain, SoundMan.muteBgm));
    }

    [Fact]
    public void Missing_sounds_are_logged_and_not_played()
    {
        Man.PlayOneshot(1);
        Assert.Null(Man.PlaySfx(1, 1, true));
        Assert.Null(Man.GetMixerInfo(SoundMan.MIXER_SFX).GetMixerGroup("Choir"));
        // An unknown mixer is not null but gives no groups. It is logged once, when it is looked
        // up, and not again for the group.
        Assert.Null(Man.GetMixerInfo("Voices").GetMixerGroup("Choir"));
        Assert.Empty(Heard);
        Assert.Equal(
            [
                "[Sound] 오디오 클립 로드 실패! - resource: , id: 1", "[Sound] 오디오 클립 로드 실패! - resource: , id: 1",
                "[Sound] Wrong MixerGroup Name! - Mixer:'Sfx', MixerName:'Choir'", "[Sound] Cannot found such a mixer! - Mixer:'Voices'",
            ],
            TakeErrors());
    }

    [Fact]
    public void An_object_is_heard_as_it_comes_and_goes()
    {
        // Starts inactive, so that the ids and the delay are set before the object is first
        // enabled.
        var box = new SceneObject("Box", active: false);
        box.Add<PlaySfx>(s => (s.sfxIdOnEnable, s.sfxIdOnDisable, s.delay) = (SoundId.Chest, SoundId.Close, 0.1f));
        box.SetActive(true);
        Assert.Empty(Heard);
        Play(0.2);
        Assert.Equal(["chest"], Heard);
        // The delay holds only for appearing; the sound of disappearing comes at once.
        box.SetActive(false);
        Assert.Equal(["chest", "close"], Heard);
    }
}
