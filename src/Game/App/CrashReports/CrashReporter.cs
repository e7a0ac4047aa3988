namespace LanternMarch;

/// <summary>
/// Listens to the log. After an exception that nobody caught, it writes a report with the last records, and ends the game. If it is
/// configured so, it also mails the report or posts it to a host.
/// </summary>
public sealed partial class CrashReporter : Component
{
    public enum eCrashWriteType { EWRITEOFF = 0, EWRITEMAIL = 1, EWRITEFILE = 2, EWRITESERVER = 3, EWRITEGAv3 = 4 }

    /// <summary>The kinds of log records that cause a report.</summary>
    [Flags]
    public enum eExceptionType { None = 0, Log = 1, Warning = 2, Assert = 4, Error = 8, Exception = 16 }

    /// <summary>A record of the log: buffer is its text in a report, condition its original text.</summary>
    public readonly record struct LogStruct(RecordKind type, string buffer, string stacktrace, string condition);

    const int m_iMaxLogCount = 30;

    readonly World world = World.Current;
    readonly Clock clock = World.Current.Clock;

    // Records come from any thread.
    readonly Lock listening = new();
    readonly List<LogStruct> m_listLogBuffer = [];
    int m_iExceptionCount;
    bool isFatal;

    /// <summary>A report is being written or sent: the next one waits for its end.</summary>
    bool m_bCrashCatched;

    public eCrashWriteType m_eWriteMode { get; private set; }
    public eExceptionType m_tCrashReporterLevel { get; private set; }

    /// <summary>
    /// Null for the type EWRITEOFF. Replaces a reporter that is on the object already. An empty gmailID stands for no account.
    /// </summary>
    public static CrashReporter? StartCrashReporter(
        SceneObject go, string projectname, eCrashWriteType type, string clientVersion, string gmailID, string gmailPWD, string mailingList,
        eExceptionType level)
    {
        go.Find<CrashReporter>()?.Destroy();
        if (type == eCrashWriteType.EWRITEOFF) return null;
        var reporter = go.Add<CrashReporter>();
        (reporter.m_eWriteMode, reporter.m_tCrashReporterLevel) = (type, level);
        (reporter.m_strProjectName, reporter.m_strBuild_version, reporter.m_strMailingList) = (projectname, clientVersion, mailingList);
        if (gmailID != "") reporter.smtpList.Add(new(gmailID, gmailPWD));
        Journal.Info($"CrashReporter Start!!! Mode:{type}");
        return reporter;
    }

    protected override void Awake()
    {
        World.Current.Journal.WrittenAnywhere += HandleException;
        AppDomain.CurrentDomain.UnhandledException += EndOfProgram;
        StartRoutine(UpdateCrashRepoter());
    }

    protected override void OnDestroy()
    {
        World.Current.Journal.WrittenAnywhere -= HandleException;
        AppDomain.CurrentDomain.UnhandledException -= EndOfProgram;
    }

    void EndOfProgram(object sender, UnhandledExceptionEventArgs failed) => WriteLast((Exception)failed.ExceptionObject);

    void HandleException(LogRecord record)
    {
        var text = $"{Line}Type : {FlagOf(record.Kind)}\r\nTime : {(long)(clock.RealNow * 1000)}\r\nCondition : {record.Text}";
        lock (listening)
        {
            m_listLogBuffer.Add(new(record.Kind, text, record.Trace, record.Text));
            // The oldest information or warning goes first, so that a failure stays until it is reported.
            if (m_listLogBuffer.Count > m_iMaxLogCount)
                m_listLogBuffer.RemoveAt(Math.Max(0, m_listLogBuffer.FindIndex(static old => old.type is RecordKind.Warning or RecordKind.Info)));
            if (!m_tCrashReporterLevel.HasFlag(FlagOf(record.Kind))) return;
            m_iExceptionCount++;
            isFatal |= record.Kind == RecordKind.Exception;
        }
    }

    static eExceptionType FlagOf(RecordKind kind) => kind switch
    {
        RecordKind.Exception => eExceptionType.Exception,
        RecordKind.Error => eExceptionType.Error,
        RecordKind.Assert => eExceptionType.Assert,
        RecordKind.Warning => eExceptionType.Warning,
        _ => eExceptionType.Log,
    };

    /// <summary>One report for all that goes wrong within a second. The game may stand still meanwhile.</summary>
    IEnumerator<Wait> UpdateCrashRepoter()
    {
        while (true)
        {
            yield return Wait.RealSeconds(1);
            if (m_bCrashCatched || Interlocked.Exchange(ref m_iExceptionCount, 0) == 0) continue;
            Journal.Info("CrashReporter Exception Catched");
            if (m_eWriteMode == eCrashWriteType.EWRITEOFF) continue;
            StartRoutine(Report(FindCulprit(), ""));
        }
    }

    /// <summary>The latest thing that went wrong.</summary>
    LogStruct FindCulprit()
    {
        lock (listening)
        {
            var latest = m_listLogBuffer.FindLastIndex(record => record.type is not (RecordKind.Warning or RecordKind.Info));
            return m_listLogBuffer[Math.Max(0, latest)];
        }
    }
}
