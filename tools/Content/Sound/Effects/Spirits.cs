namespace LanternMarch.Content.Sounds;

/// <summary>Ghosts and beasts, bells and talismans, healing and summoning.</summary>
static class Spirits
{
    /// <summary>Lost souls that sigh: sad rather than frightening.</summary>
    public static Wave Ghosts(Take t) => Sigh(t, "a4", "f4").With(Sigh(t, "d5", "c5"), at: t.Near(0.18), db: -9);

    /// <summary>The exorcist's hand bell.</summary>
    public static Wave Bell(Take t) => t.Strike(Solid.HandBell, 698).Low(3600)
        .With(t.Strike(Solid.HandBell, 698).Low(3000), at: t.Near(0.13), db: -4)
        .With(t.Strike(Solid.Wood, 700).Low(1800), db: -14);

    public static Wave Talisman(Take t) => t.Noise(0.2).Band(Curve.From(1900).To(1000, 0.2), 1.2).Low(3000).Tremble(t.Near(42), 0.8).Swell(0.015, 0.15).Full()
        .With(t.Strike(Solid.HandBell, 1047).Low(3000).Struck(0.001, 0.6), at: 0.12, db: -9)
        .With(Weapons.Thud(t, 180, 0.09), at: 0.12, db: -5);

    public static Wave Heal(Take t) => Rewards.Strum(t, t.Near(0.1), "f4", t.Either("a4", "g4"), "c5", t.Either("f5", "d5"))
        .With(t.Sing(Voice.Flute, new Note(0, 0.9, "c5", 0.45)), at: 0.15, db: -9)
        .With(t.Noise(0.8).Band(Curve.From(700).To(1400, 0.7), 1.5).Low(2000).Swell(0.4, 0.4).Full(), db: -24);

    public static Wave Shield(Take t) => t.Tone(0.6, Curve.From(147).To(220, 0.12), 0.5, 0.35, 0.12)
        .Low(Curve.From(500).To(1400, 0.1).To(400, 0.5)).Swell(0.05, 0.5).Full().Gain(-4)
        .With(t.Strike(Solid.Gong, 440).Low(2200).Struck(0.003, 0.9), at: t.Near(0.09), db: -6)
        .With(Weapons.Thud(t, 120, 0.15), at: 0.09, db: -5);

    /// <summary>
    /// A drum beat, and bones that rattle under the ground. The beat comes first, as the strings do below: at triple speed, what is raised
    /// stands within half a second.
    /// </summary>
    public static Wave Summon(Take t) => t.Strike(Skin.Barrel).Gain(-2)
        .With(t.Noise(0.6).Low(Curve.From(420).To(120, 0.5)).Swell(0.05, 0.5).Full(), db: -3)
        .With(t.Strew(12, 0.45, 1.2, () => t.Strike(Solid.Bone, t.Between(450, 950)).Low(2300)), at: 0.04, db: -5)
        .With(t.Sing(Voice.Ghost, new Note(0, 0.25, "d4", 0.5), new Note(0.25, 0.4, "a4", 0.6)), db: -12);

    public static Wave Revive(Take t) => Rewards.Strum(t, t.Near(0.06), "d4", "a4", "d5")
        .With(t.Sing(Voice.Flute, new Note(0, 0.15, "d4", 0.5), new Note(0.15, 0.15, "a4", 0.6), new Note(0.3, 0.6, "d5", 0.7)), db: -5);

    /// <summary>A low and rough voice, as of something very large.</summary>
    public static Wave Roar(Take t) => t.Tone(0.95, Curve.From(t.Near(85)).To(t.Near(128), 0.2).To(66, 0.75), Throat)
        .Tremble(Curve.From(t.Near(31)).To(22, 0.9), 0.7).Full()
        .With(t.Noise(0.95).Low(1500).Tremble(t.Near(27), 0.6).Full(), db: -6)
        .Body(t.Near(420), 2.5, 10).Body(850, 3, 7).Low(1900).Swell(0.1, 0.55).Full().Drive(1.8);

    static readonly double[] Throat = [0.9, 0.8, 0.7, 0.6, 0.5, 0.4, 0.35, 0.3, 0.25];

    /// <summary>A banshee's wail, heard through a wall.</summary>
    public static Wave Wail(Take t) => Cry(t, "c5", "f4").With(Cry(t, "bb4", "e4"), at: t.Near(0.03), db: -4).Body(620, 2, 8).Low(2200);

    static Wave Sigh(Take t, string from, string to) => t
        .Sing(Voice.Ghost, new Note(0, 0.45, from, 0.6, Slide: true), new Note(0.45, 0.65, to, 0.6, Shaken: true))
        .Body(750, 2, 6).Low(2200).Full();

    static Wave Cry(Take t, string top, string end) => t
        .Sing(Voice.Ghost, new Note(0, 0.3, "d4", 0.7), new Note(0.3, 0.45, top, 0.9, Shaken: true), new Note(0.75, 0.45, end, 0.6))
        .Full();
}
