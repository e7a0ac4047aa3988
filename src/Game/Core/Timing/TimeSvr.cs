namespace LanternMarch;

/// <summary>The clock that every rule of the game reads.</summary>
public sealed class TimeSvr : SingletonPure<TimeSvr>
{
    /// <summary>Milliseconds since 1970.</summary>
    public static long NowJs => ConvertJsTime.ToJsTime(Time.UtcNow);

    public static DateTime Now => ConvertJsTime.ToDateTime(NowJs);
    public static DateTime LocalNow => ConvertJsTime.ToLocalTime(NowJs);
}
