namespace LanternMarch;

/// <summary>Calls back once a moment has passed on the game's clock, within a second of play.</summary>
public sealed class AlarmMan : SingletonMono<AlarmMan>, ILoggable
{
    const float CHECK_TERM_SEC = 1;

    readonly Dictionary<string, Alarm> alarms = [];
    int idSn;

    public string LogPrefix() => Dbg.Prefix("Alarm");

    /// <summary>Forgets all alarms, for a new scene. Their ids don't come again, so a late removal hits nobody else's.</summary>
    public void Init() => alarms.Clear();

    /// <summary>Gives the id to remove it by. It rings once; a moment that is past already rings at the next check.</summary>
    public string AddAlarm(long ts, Action onTime)
    {
        var id = StringTools.ToIdStr(++idSn);
        alarms.Add(id, new Alarm(ts, onTime));
        return id;
    }

    /// <summary>At the next midnight where the player sits.</summary>
    public string AddAlarmMidnight(Action onTime) =>
        AddAlarm(ConvertJsTime.ToJsTime(TimeTools.GetNextMidnight(TimeSvr.LocalNow)), onTime);

    /// <summary>Ignores an id whose alarm has rung already, or never existed.</summary>
    public void RemoveAlarm(string id) => alarms.Remove(id);

    /// <summary>Rings all alarms now, due or not: after the clock was set back, their owners must set new ones.</summary>
    public void RingAll() => Ring(static _ => true);

    protected override void OnAwake() => StartRoutine(Check());

    IEnumerator<Wait> Check()
    {
        while (true)
        {
            yield return Wait.Seconds(CHECK_TERM_SEC);
            var now = TimeSvr.NowJs;
            Ring(alarm => alarm.ts < now);
        }
    }

    /// <summary>Alarms may add others and remove them.</summary>
    void Ring(Func<Alarm, bool> isDue)
    {
        foreach (var id in alarms.Where(alarm => isDue(alarm.Value)).Select(alarm => alarm.Key).ToArray())
            if (alarms.Remove(id, out var due)) Ring(due);
    }

    void Ring(Alarm alarm)
    {
        try { alarm.onTime(); }
        catch (Exception e) { Journal.Failed(e, Object); }
    }

    readonly record struct Alarm(long ts, Action onTime);
}
