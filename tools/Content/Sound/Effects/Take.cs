namespace LanternMarch.Content.Sounds;

/// <summary>One of the versions of an effect: the same recipe, with slightly different values.</summary>
sealed class Take(string name, int number)
{
    readonly Dice _dice = new($"{name} {number}");

    /// <summary>A value that strays a little from take to take.</summary>
    public double Near(double value, double share = 0.07) => _dice.Near(value, share);

    /// <summary>Another of these in each take.</summary>
    public string Either(params string[] choices) => choices[number % choices.Length];

    public Wave Noise(double seconds) => Sounds.Noise.White(seconds, _dice).Low(7000);

    /// <summary>A tone that may glide, with overtones by level from the root up.</summary>
    public Wave Tone(double seconds, Curve hz, params double[] overtones)
    {
        var wave = Wave.Silence(seconds);
        var turn = 0.0;
        for (var i = 0; i < wave.Length; i++)
        {
            turn += hz.At((double)i / Wave.Rate) / Wave.Rate;
            var sum = Math.Sin(2 * Math.PI * turn);
            for (var k = 0; k < overtones.Length; k++) sum += overtones[k] * Math.Sin(2 * Math.PI * (k + 2) * turn);
            wave.Samples[i] = (float)sum;
        }
        return wave;
    }

    public Wave Strike(Solid solid, double hz) => solid.Strike(Near(hz, 0.025), _dice);

    public Wave Strike(Skin skin, double force = 0.9) => skin.Strike(Near(force, 0.08), _dice);

    public Wave Pluck(string pitch, double force = 0.8, double seconds = 1.2) => Play(PluckedString.Zither, new Note(0, seconds, pitch, force));

    public Wave Sing(Voice voice, params Note[] phrase) => Play(voice, phrase);

    /// <summary>Many small sounds strewn over a time; a lean above 1 crowds them at the start, below 1 at the end.</summary>
    public Wave Strew(int count, double seconds, double lean, Func<Wave> grain)
    {
        var wave = Wave.Silence(seconds);
        for (var i = 0; i < count; i++)
        {
            wave.With(grain(), seconds * Math.Pow((i + _dice.Next()) / count, lean), _dice.Between(-9, 0));
        }
        return wave;
    }

    public double Between(double low, double high) => _dice.Between(low, high);

    Wave Play(IInstrument player, params Note[] notes)
    {
        var wave = Wave.Silence(0);
        player.Play([.. notes.Select(note => note with { Force = Near(note.Force, 0.1) })], wave, _dice);
        return wave;
    }
}
