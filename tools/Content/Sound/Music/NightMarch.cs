using static LanternMarch.Content.Sounds.Phrases;

namespace LanternMarch.Content.Sounds;

/// <summary>For the stages: a procession that walks through the night at ease. The bridge turns warm, as if the lantern flared up.</summary>
static class NightMarch
{
    const string Further = """
        d3+d4 . .  . . f4  g4 . .  a4 . c5 |
        d5~ . .  . . .  c5 . a4  g4 . . |
        a4 . g4  f4 . .  g4/ . f4  d4 . c4 |
        d4~ . .  . . .  . . .  - - - |
        """;

    const string RippleD = "d3 . a3,  . d4, .  f4, . .  . . . |";
    const string RippleF = "f3 . c4,  . f4, .  a4, . .  . . . |";
    const string RippleG = "g3 . d4,  . g4, .  . . .  . . . |";
    const string RippleC = "c3 . g3,  . c4, .  e4, . .  . . . |";
    const string Ripples = RippleD + RippleF + RippleG + "d3 . a3,  . . .  - - -  - - - |";

    const string RippleBack = """
        f4, . d4,  . a3, .  d3 . .  . . . |
        - - -  a3, . c4,  f4, . .  . . . |
        g3 . d4,  . g4, .  bb4, . .  . . . |
        d3 . a3,  . d4, .  . . .  - - - |
        """;

    const string Zither = $"""
        {Rest2}
        {March}
        {Further}
        - - -  - - -  d4, . f4,  g4, . . |
        a4,~ . .  . . .  - - -  - - - |
        {Ripples}
        {RippleBack}
        {RippleC}
        - - -  - - -  g4 . a4  c5~ . . |
        {RippleC}
        d3 . a3,  . d4, .  a4, . .  . . . |
        {March}
        {RippleD}
        {RippleF}
        d4, . .  . . f4,  g4,~ . .  . . . |
        {Rest}
        """;

    const string Flute = $"""
        {Rest4}{Rest4}{Rest4}
        a4/ . .  . . .  . . .  g4 . a4 |
        c5~ . .  . . .  a4 . .  . . . |
        g4 . .  . . a4  g4 . f4  d4 . . |
        d4~ . .  . . .  - - -  - - - |
        d5/ . .  . . .  . . c5  a4 . . |
        c5 . .  a4 . g4  a4~ . .  . . . |
        g4 . a4  g4 . f4  . . .  d4 . c4 |
        d4~ . .  . . .  . . .  - - - |
        e5/ . .  . . .  d5 . .  c5 . . |
        d5~ . .  . . .  - - -  - - - |
        c5 . .  . . a4  g4 . .  e4 . . |
        d4 . .  . . .  a4~ . .  . . - |
        {Rest3}
        - - -  a4, . c5,  d5~ . .  . . . |
        . . .  - - -  c5, . a4,  g4 . . |
        a4,~ . .  . . .  . . .  - - - |
        {Rest2}
        """;

    const string DeepD = "d2 . .  . . .  a2, . .  . . . |";
    const string DeepF = "f2 . .  . . .  c3, . .  . . . |";
    const string DeepG = "g2 . .  . . .  d3, . .  . . . |";
    const string DeepC = "c3 . .  . . .  g2, . .  . . . |";
    const string DeepHome = "d2 . .  . . .  a2, . .  c3, . . |";
    const string DeepRound = DeepD + DeepF + DeepG + DeepHome;
    const string Deep = $"""
        {DeepD}{DeepHome}
        {DeepRound}{DeepRound}
        d2 . .  . . .  . . .  . . . | a2, . .  . . .  . . .  . . . |
        {DeepRound}{DeepRound}
        {DeepC}{DeepG}{DeepC} a2 . .  . . .  d3, . .  . . . |
        {DeepRound}
        {DeepD}{DeepF}{DeepD} d2, . .  . . .  . . .  . . . |
        """;

    const string Step = "D . .  . . g,  K . .  r . r |";
    const string StepOn = "D . .  d, . r  K . g,  r . . |";
    const string Turn = "D . .  . . g,  K . r  r r r |";
    const string Faint = "K, . .  . . .  . . r,  . . . |";
    const string Walk = Step + StepOn + Step + Turn;
    const string Drum = $"{Step}{StepOn}{Walk}{Walk}{Faint}{Faint}{Walk}{Walk}{Step}{Faint}{Step}{Faint}{Walk}{Step}{StepOn}{Faint}{Faint}";

    const string Stroke = "B . .  . . .  . . .  . . . |";
    const string Barrel = $"{Stroke}{Rest}{Stroke}{Rest3}{Stroke}{Rest3}{Rest2}{Stroke}{Rest3}{Stroke}{Rest3}{Stroke}{Rest3}{Stroke}";
    const string Toll = "o . .  . . .  . . .  . . . |";

    const string Haze = $"""
        {Rest4}{Rest4}{Rest2} d3, . .  . . .  . . .  . . . | . . .  . . .  . . .  - - - |
        d3, . .  . . .  . . .  . . . |{Hold3} a2, . .  . . .  . . .  . . . |{Hold3}
        c3, . .  . . .  . . .  . . . |{Hold} d3, . .  . . .  . . .  . . . | . . .  . . .  - - -  - - - |
        {Rest4} d3, . .  . . .  . . .  . . . |{Hold3}
        """;

    public static Tune Tune => new(Pace: 64, Bars: 32, StepsInBar: 12, Echo: 3.2,
    [
        new(PluckedString.Zither, -3, -0.25, -11, Zither),
        new(Voice.Flute, -11, 0.25, -8, Flute),
        new(PluckedString.DeepZither, -4, 0.05, -16, Deep),
        new(Voice.Drone, -15, -0.1, -6, Haze),
        new(Percussion.HandDrum, -3, 0.15, -12, Drum),
        new(Percussion.BarrelDrum, -2, 0, -10, Barrel),
        new(Percussion.Bell(147), -14, -0.5, -3, $"{Toll}{Rest4}{Rest4}{Rest3}{Toll}{Rest4}{Rest3}{Toll}"),
    ]);
}
