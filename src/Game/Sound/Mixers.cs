namespace LanternMarch;

/// <summary>Makes the mixers: music and effects have one each, and both lead into the master.</summary>
public static class Mixers
{
    public static Mixer[] Make()
    {
        var master = new Mixer(SoundMan.MIXER_MASTER);
        master.AddSnapshot("Snapshot");
        master.AddSnapshot("Slow", (master.Root.Pitch, 0.7f));
        master.AddSnapshot("Fast", (master.Root.Pitch, 1.25f));
        return [master, Music(master.Root), Effects(master.Root)];
    }

    static Mixer Music(MixerGroup master)
    {
        var bgm = new Mixer(SoundMan.MIXER_BGM, into: master);
        bgm.AddGroup("Music");
        bgm.Expose(SoundMan.PARAM_BGMVOL, bgm.Root.Volume);
        return bgm;
    }

    static Mixer Effects(MixerGroup master)
    {
        var sfx = new Mixer(SoundMan.MIXER_SFX, into: master);
        sfx.AddGroup("Interface");
        var battle = sfx.AddGroup("Battle");
        battle.Crowd = new Crowd(QuieterEach: 1.5f);
        // Footsteps are many and quiet: in a group of their own they don't make the other sounds quieter.
        sfx.AddGroup("Steps", battle).Crowd = new Crowd();
        // Important sounds, such as a boss's arrival: they always play at full volume.
        sfx.AddGroup("Signals", battle);
        sfx.Expose(SoundMan.PARAM_SFXVOL, sfx.Root.Volume);
        sfx.AddSnapshot("Snapshot");
        sfx.AddSnapshot("Pause", (battle.Volume, Mixer.MIN_VOLUME));
        return sfx;
    }
}
