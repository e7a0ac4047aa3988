namespace LanternMarch;

/// <summary>The clock that every rule of the game reads: the world's own, put right by what the web says.</summary>
public sealed class TimeSvr : SingletonPure<TimeSvr>, ILoggable
{
    const long REFRESH_INTERVAL = 5 * TimeTools.ONE_MIN_MIL;

    // Counted with the world's clock and not with its frames, as none are played in a hidden window.
    long? ahead;
    double realtimeRefreshed;

    public event Action? onTimeRefreshed;

    public static bool initialized => In.ahead != null;

    /// <summary>Milliseconds since 1970. Asks the web anew, in the background, when it last did so too long ago.</summary>
    public static long NowJs
    {
        get
        {
            if (In.CheckNeedRefresh()) In.SyncTime(true);
            return DeviceJs + (In.ahead ?? 0);
        }
    }

    public static DateTime Now => ConvertJsTime.ToDateTime(NowJs);
    public static DateTime LocalNow => ConvertJsTime.ToLocalTime(NowJs);

    static long DeviceJs => ConvertJsTime.ToJsTime(Time.UtcNow);

    public bool isTimeQuerying { get; private set; }

    public string LogPrefix() => Dbg.Prefix("Time");

    /// <summary>Whether that time and the device's differ by a day at most. If not, the player is asked to set his clock first.</summary>
    public static bool CheckDiffTime(long t) => Math.Abs(t - DeviceJs) <= TimeTools.ONE_DAY_MIL;

    /// <summary>Asks the web for the time, and answers with it. If it can't tell, that is the device's time or else 0.</summary>
    public void SyncTime(bool useLocalTimeOnFailed, Action<long>? onRes = null)
    {
        isTimeQuerying = true;
        TimeQuery.QueryUTCTime(t =>
        {
            isTimeQuerying = false;
            if (t <= 0 && useLocalTimeOnFailed) t = DeviceJs;
            if (t > 0) Set(t);
            onRes?.Invoke(t);
        });
    }

    public void RequestTimeRefresh()
    {
        if (!isTimeQuerying) SyncTime(true);
    }

    public bool CheckNeedRefresh() => TimeQuery.Services != null && !isTimeQuerying && GetElapsedRefreshed() > REFRESH_INTERVAL;

    public long GetElapsedRefreshed() => (long)((Time.RealNow - realtimeRefreshed) * 1000);

    public void LogTime() => this.L("LocalNow: {0} ({1})", LocalNow, NowJs);

    void Set(long jsTime)
    {
        var found = jsTime - DeviceJs;
        // The web counts in seconds: less than that is no news, and would only make time jump.
        if (Math.Abs(found - (ahead ?? 0)) < TimeTools.ONE_SEC_MIL) found = ahead ?? 0;
        (ahead, realtimeRefreshed) = (found, Time.RealNow);
        onTimeRefreshed?.Invoke();
        LogTime();
    }
}
