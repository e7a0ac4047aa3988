namespace LanternMarch.Workshop;

/// <summary>Starts the crash reports as the game does, and sends those of earlier runs. Who gets them is a setting of the device.</summary>
sealed class TestCrashReporter : Component
{
    protected override void Start()
    {
        var reporter = CrashReporter.StartCrashReporter(
            Object, AppSettings.In.appTitle, CrashReporter.eCrashWriteType.EWRITEFILE, AppSettings.In.version, "", "",
            Settings.Current.GetText("workshop.crashRecipients"),
            CrashReporter.eExceptionType.Exception | CrashReporter.eExceptionType.Assert)!;
        if (Settings.Current.GetText("crashreporter") is { Length: > 0 } config) reporter.SetCrashReporter(config);
        reporter.SendUnreportedCrashReport();
    }

    public void OnClick() { }
}
