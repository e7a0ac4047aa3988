namespace LanternMarch.Content;

/// <summary>One control through an animation: from key to key, each reached in its own way.</summary>
sealed class Timeline(Animation animation, string control, Func<string, IReadOnlyDictionary<string, float[]>> pose)
{
    /// <summary>Value is null where the figure is as drawn.</summary>
    readonly List<(int Frame, float[]? Value, string Arrival)> keys = [.. animation.Keys
        .Where(k => k.Pose != null || k.Controls.ContainsKey(control))
        .Select(k => (k.Frame, k.Controls.GetValueOrDefault(control) ?? pose(k.Pose ?? "").GetValueOrDefault(control), k.Arrival))
        .OrderBy(k => k.Frame)];

    readonly List<Wave> waves = [.. animation.Waves.Where(w => w.Control == control)];

    /// <summary>The value at a frame; drawn is what holds where no key says otherwise.</summary>
    public float[] At(float frame, float[] drawn)
    {
        var value = new float[drawn.Length];
        for (var i = 0; i < value.Length; i++) value[i] = Keyed(frame, i, drawn[i]) + Swung(frame, i);
        return value;
    }

    float Swung(float frame, int part)
    {
        var sum = 0f;
        foreach (var wave in waves)
            if (part < wave.Amounts.Length)
                sum += wave.Amounts[part] * MathF.Sin(MathF.Tau * (wave.Times * frame / animation.Frames - wave.Phase));
        return sum;
    }

    float Keyed(float frame, int part, float drawn)
    {
        if (keys.Count == 0) return drawn;
        var next = keys.FindIndex(k => k.Frame > frame);
        if (!animation.Loops && next <= 0) return Value(next == 0 ? 0 : keys.Count - 1, part, drawn);
        if (next < 0) next = keys.Count;
        var (from, to) = (Frame(next - 1), Frame(next));
        var t = (frame - from) / (to - from);
        var (a, b) = (Value(next - 1, part, drawn), Value(next, part, drawn));
        float Slope(int key) => Arrival(key) != "flow" ? 0
            : (Value(key + 1, part, drawn) - Value(key - 1, part, drawn)) / (Frame(key + 1) - Frame(key - 1)) * (to - from);
        return Arrival(next) == "flow" || Arrival(next - 1) == "flow" && Arrival(next) == "soft"
            ? Through(a, b, Slope(next - 1), Slope(next), t)
            : a + (b - a) * Eased(Arrival(next), t);
    }

    // In a loop the keys go round; otherwise the first and the last stand for all before and after.
    int Key(int key) => animation.Loops ? (key % keys.Count + keys.Count) % keys.Count : Math.Clamp(key, 0, keys.Count - 1);

    string Arrival(int key) => keys[Key(key)].Arrival;

    float Value(int key, int part, float drawn) => keys[Key(key)].Value is { } v && part < v.Length ? v[part] : drawn;

    float Frame(int key) =>
        animation.Loops ? keys[Key(key)].Frame + MathF.Floor((float)key / keys.Count) * animation.Frames
        : key < 0 ? keys[0].Frame - 1 : key >= keys.Count ? keys[^1].Frame + 1 : keys[key].Frame;

    static float Through(float a, float b, float slopeA, float slopeB, float t)
    {
        var (t2, t3) = (t * t, t * t * t);
        return (2 * t3 - 3 * t2 + 1) * a + (t3 - 2 * t2 + t) * slopeA + (3 * t2 - 2 * t3) * b + (t3 - t2) * slopeB;
    }

    static float Eased(string arrival, float t) => arrival switch
    {
        "fast" => t * t * t,
        "snap" => 1 - MathF.Pow(1 - t, 3),
        "line" => t,
        "over" => 1 + 2.7f * MathF.Pow(t - 1, 3) + 1.7f * MathF.Pow(t - 1, 2),
        "jump" => t < 1 ? 0 : 1,
        _ => .5f - MathF.Cos(MathF.PI * t) / 2,
    };
}
