namespace LanternMarch.Content.Sounds;

/// <summary>Buttons, windows and equipment: mostly wood.</summary>
static class Interface
{
    public static Wave Click(Take t) => t.Strike(Solid.Wood, 620).Low(2600)
        .With(t.Noise(0.02).Band(1500, 1).Struck(0.001, 0.02), db: -12);

    public static Wave Close(Take t) => t.Strike(Solid.Wood, 520).Low(2200)
        .With(t.Strike(Solid.Wood, 390).Low(1800), at: t.Near(0.075), db: -2);

    /// <summary>A strap is pulled, and its buckle closes.</summary>
    public static Wave Equip(Take t) => t.Noise(0.12).Band(Curve.From(500).To(1100, 0.1), 1.2).Swell(0.05, 0.05).Full().Gain(-5)
        .With(t.Strike(Solid.Steel, 900).Low(3000).Struck(0.001, 0.16), at: t.Near(0.11), db: -5)
        .With(t.Strike(Solid.Wood, 300).Low(1200), at: 0.11);
}
