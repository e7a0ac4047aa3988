namespace LanternMarch.Content.Sounds;

/// <summary>The air round a sound: a soft, dark echo without a pattern (eight delays that feed one another).</summary>
sealed class Room
{
    /// <summary>Samples from wall to wall and between the things that scatter the sound before; none is a multiple of another.</summary>
    static readonly int[] Walls = [1889, 2357, 2803, 3301, 3767, 4219, 4703, 5167];
    static readonly int[] Smears = [151, 263, 419, 661];
    const int Span = 8192;
    const double Sway = 14;

    readonly double[] _ways;
    readonly int[] _whole = new int[8];
    readonly double[] _rest = new double[8];
    readonly double[] _keep;
    readonly double[] _dark = new double[8];
    readonly double[] _walls = new double[8 * Span];
    readonly double[] _smears = new double[4 * Span];
    readonly double _softness;
    int _now;
    double _time;

    /// <param name="seconds">until a sound has died away (60 dB)</param>
    /// <param name="size">1 is a hall, 0.25 a chamber</param>
    /// <param name="softness">what each wall swallows of the treble, 0 to 1</param>
    public Room(double seconds, double size = 1, double softness = 0.45)
    {
        _ways = [.. Walls.Select(way => way * size)];
        _keep = [.. _ways.Select(way => Math.Pow(0.001, way / (seconds * Wave.Rate)))];
        _softness = softness;
    }

    /// <summary>The echo of a whole sound, without the sound itself.</summary>
    public (Wave Left, Wave Right) Answer(Wave sound)
    {
        var (left, right) = (new Wave(sound.Length), new Wave(sound.Length));
        for (var i = 0; i < sound.Length; i++)
        {
            var (l, r) = Step(sound.Samples[i]);
            (left.Samples[i], right.Samples[i]) = ((float)l, (float)r);
        }
        return (left, right);
    }

    (double Left, double Right) Step(double input)
    {
        if (_now % 64 == 0) Drift();
        _now = (_now + 1) & (Span - 1);
        var sum = 0.0;
        for (var i = 0; i < 8; i++)
        {
            var (line, from) = (i * Span, _now - _whole[i]);
            var (near, far) = (_walls[line + (from & (Span - 1))], _walls[line + ((from - 1) & (Span - 1))]);
            var back = (near + (far - near) * _rest[i]) * _keep[i];
            _dark[i] = back + _softness * (_dark[i] - back);
            sum += _dark[i];
        }
        // Each wall sends on what it heard, less its share of the whole: nothing is lost and nothing stays alone.
        var fresh = Smear(input) * 0.35 - sum / 4;
        for (var i = 0; i < 8; i++) _walls[i * Span + _now] = _dark[i] + fresh;
        return (_dark[0] - _dark[2] + _dark[4] - _dark[6], _dark[1] - _dark[3] + _dark[5] - _dark[7]);
    }

    /// <summary>The walls sway a little, each at its own pace, or a held tone would swell wherever it fits between them.</summary>
    void Drift()
    {
        _time += 64.0 / Wave.Rate;
        for (var i = 0; i < 8; i++)
        {
            var way = _ways[i] + Sway * (1 + Math.Sin(_time * (2.1 + 0.37 * i) + i));
            _whole[i] = (int)way;
            _rest[i] = way - _whole[i];
        }
    }

    double Smear(double sound)
    {
        for (var i = 0; i < 4; i++)
        {
            var old = _smears[i * Span + ((_now - Smears[i]) & (Span - 1))];
            var inside = sound - 0.6 * old;
            _smears[i * Span + _now] = inside;
            sound = 0.6 * inside + old;
        }
        return sound;
    }
}
