namespace LanternMarch.Content.Sounds;

static class Noise
{
    public static Wave White(double seconds, Dice dice)
    {
        var wave = Wave.Silence(seconds);
        for (var i = 0; i < wave.Length; i++) wave.Samples[i] = (float)(dice.Next() * 2 - 1);
        return wave;
    }
}
