namespace LanternMarch;

// In the background, the game stands still. When it returns, handlers are told how long it was away.
public sealed partial class AppMan
{
    public delegate void SleepHandler(SleepRec rec);

    SleepHandler? sleepInHandlers, sleepOutHandlers;
    SleepRec? sleepRec;
    bool ignoreSleep, ignoreSleepOneshot;

    /// <summary>The game is in the background.</summary>
    public static bool isAppSleeping { get => In._isAppSleeping; set => In._isAppSleeping = value; }
    bool _isAppSleeping;

    /// <summary>From when it goes to the background until all have heard of its return.</summary>
    public static bool isAppSleepingOut => In.sleepRec != null;

    /// <summary>The handler is called when the game goes to the background.</summary>
    public static void AddSleepInHandler(SleepHandler handler) => In.sleepInHandlers += handler;
    public static void RemoveSleepInHandler(SleepHandler handler) => In.sleepInHandlers -= handler;

    /// <summary>The handler is called when the game is back and its clock is right, with the time that it was away.</summary>
    public static void AddSleepOutHandler(SleepHandler handler) => In.sleepOutHandlers += handler;
    public static void RemoveSleepOutHandler(SleepHandler handler) => In.sleepOutHandlers -= handler;

    /// <summary>Nothing greets the player after the next stay in the background: the game itself is about to open what covers it.</summary>
    public static void SetIgnoreSleep()
    {
        (In.ignoreSleepOneshot, In.ignoreSleep) = (true, true);
        In.L("IgnorePause(Auto): {0}", true);
    }

    public static void SetIgnoreSleep(bool isOn)
    {
        (In.ignoreSleepOneshot, In.ignoreSleep) = (false, isOn);
        In.L("IgnorePause: {0}", isOn);
    }

    protected override void OnBackground(bool isHidden)
    {
        if (isHidden) FallAsleep();
        else if (_isAppSleeping) WakeUp();
    }

    void FallAsleep()
    {
        this.L("applicationSleep: {0}", true);
        _isAppSleeping = true;
        sleepRec = new(TimeSvr.NowJs, ignoreSleep);
        Tell(sleepInHandlers, sleepRec);
        Time.Scale = 0;
    }

    void WakeUp()
    {
        _isAppSleeping = false;
        if (sleepRec == null) return;
        this.L("applicationSleep: {0}", false);
        Time.Scale = 1;
        TimeSvr.In.SyncTime(useLocalTimeOnFailed: true, OnSynced);
    }

    void OnSynced(long now)
    {
        if (sleepRec is not { } rec) return;
        rec.SetSleptOut(now, ignoreSleep);
        this.L("applicationSleep duration: {0} sec", rec.GetDuration() / 1000f);
        Tell(sleepOutHandlers, rec);
        sleepRec = null;
        if (ignoreSleepOneshot) SetIgnoreSleep(false);
    }

    static void Tell(SleepHandler? handlers, SleepRec rec) => Listeners.Tell(handlers, rec, static (handler, slept) => handler(slept));

    /// <summary>One stay in the background. Its times are the game's, in milliseconds since 1970.</summary>
    public sealed class SleepRec(long t, bool ignorePause)
    {
        /// <summary>Up to so many seconds, a stay counts as no absence.</summary>
        public const int IGNORABLE_DURATION_SEC = 10;

        public long tsSleptIn { get; } = t;

        /// <summary>When the game came back; null until its clock is right again.</summary>
        public long? tsSleptOut { get; private set; }

        /// <summary>A page that the game itself had opened covered it, such as the store's: nothing greets the player after that.</summary>
        public bool ignoreSleep { get; private set; } = ignorePause;

        public void SetSleptOut(long t, bool ignorePause) => (tsSleptOut, ignoreSleep) = (t, ignorePause);

        public long GetDuration() => tsSleptOut!.Value - tsSleptIn;
        public long GetDurationSec() => GetDuration() / TimeTools.ONE_SEC_MIL;
        public TimeSpan GetSpan() => ConvertJsTime.ToTimeSpan(GetDuration());
        public bool Ignorable(int minSec) => ignoreSleep || GetDurationSec() <= minSec;
    }
}
