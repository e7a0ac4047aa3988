namespace LanternMarch.Content.Sounds;

/// <summary>What fingers do: wood and paper, never metal.</summary>
static class Interface
{
    public static Wave Click(Take t) => t.Strike(Solid.Wood, 620).Low(2600)
        .With(t.Noise(0.02).Band(1500, 1).Struck(0.001, 0.02), db: -12);

    public static Wave Close(Take t) => t.Strike(Solid.Wood, 520).Low(2200)
        .With(t.Strike(Solid.Wood, 390).Low(1800), at: t.Near(0.075), db: -2);

    /// <summary>A scroll unrolls and its rod comes to rest.</summary>
    public static Wave Panel(Take t) => Paper(t, t.Near(0.3)).Full()
        .With(t.Strike(Solid.Wood, 330).Low(1300), at: t.Near(0.24), db: -5);

    /// <summary>Knocking at a door that stays shut.</summary>
    public static Wave Denied(Take t) => t.Strike(Solid.Wood, 233).Low(900)
        .With(t.Strike(Solid.Wood, 220).Low(800), at: t.Near(0.12, 0.04), db: -1);

    /// <summary>A small bell on a string: the crier has news.</summary>
    public static Wave Notice(Take t) => t.Strike(Solid.HandBell, 880).Low(3200)
        .With(t.Strike(Solid.HandBell, 880).Low(2600), at: t.Near(0.16), db: -5);

    /// <summary>Strap pulled, buckle shut.</summary>
    public static Wave Equip(Take t) => t.Noise(0.12).Band(Curve.From(500).To(1100, 0.1), 1.2).Swell(0.05, 0.05).Full().Gain(-5)
        .With(t.Strike(Solid.Steel, 900).Low(3000).Struck(0.001, 0.16), at: t.Near(0.11), db: -5)
        .With(t.Strike(Solid.Wood, 300).Low(1200), at: 0.11);

    static Wave Paper(Take t, double seconds) => t.Noise(seconds)
        .Band(Curve.From(700).To(t.Near(2000), seconds * 0.6).To(1100, seconds * 0.4), 0.9)
        .Low(3500).Tremble(Curve.From(t.Near(30)).To(55, seconds), 0.55)
        .Swell(seconds * 0.3, seconds * 0.5);
}
