namespace LanternMarch.Engine;

/// <summary>A world's clocks. The host moves them frame by frame; tests may set any of them.</summary>
public sealed class Clock
{
    /// <summary>Seconds of this frame, slowed or stopped by <see cref="Scale"/>.</summary>
    public float Delta { get; private set; }
    public float RealDelta { get; private set; }
    public float Scale { get; set; } = 1;

    /// <summary>Scaled seconds since the start.</summary>
    public double Now { get; private set; }
    public double RealNow { get; private set; }
    public int Frame { get; private set; }

    public DateTime UtcNow { get; set; } = DateTime.UnixEpoch;
    public TimeZoneInfo Zone { get; set; } = TimeZoneInfo.Utc;
    public DateTime LocalNow => ToLocal(UtcNow);

    /// <summary>The wall clock's time in <see cref="Zone"/>, always of the local kind.</summary>
    public DateTime ToLocal(DateTime utc)
    {
        var local = TimeZoneInfo.ConvertTimeFromUtc(utc, Zone);
        return local.Kind == DateTimeKind.Local ? local : DateTime.SpecifyKind(local, DateTimeKind.Local);
    }

    /// <summary>
    /// The moment when the wall clock shows that time, or would have shown it where it skips an hour. Of an hour that it
    /// shows twice, a date-time remembers which one it is only in the machine's own zone; elsewhere it is the second.
    /// </summary>
    public DateTime ToUtc(DateTime local)
    {
        if (ReferenceEquals(Zone, TimeZoneInfo.Local)) return local.ToUniversalTime();
        var offset = Zone.GetUtcOffset(DateTime.SpecifyKind(local, DateTimeKind.Unspecified));
        return DateTime.SpecifyKind(local - offset, DateTimeKind.Utc);
    }

    internal void Advance(float seconds)
    {
        // Some machines' clocks go back at times.
        RealDelta = seconds = Math.Max(0, seconds);
        Delta = seconds * Scale;
        RealNow += RealDelta;
        Now += Delta;
        UtcNow = UtcNow.AddSeconds(seconds);
        Frame++;
    }
}

/// <summary>The running world's clocks, by their short names.</summary>
public static class Time
{
    public static float Delta => World.Current.Clock.Delta;
    public static float RealDelta => World.Current.Clock.RealDelta;
    public static float Scale { get => World.Current.Clock.Scale; set => World.Current.Clock.Scale = value; }
    public static double Now => World.Current.Clock.Now;
    public static double RealNow => World.Current.Clock.RealNow;
    public static int Frame => World.Current.Clock.Frame;
    public static DateTime UtcNow => World.Current.Clock.UtcNow;
    public static DateTime LocalNow => World.Current.Clock.LocalNow;
}
