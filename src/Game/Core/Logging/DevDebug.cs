namespace LanternMarch.DirizuroCommon;

/// <summary>The older log of the utility library. Its plain lines are silent; warnings and errors are coloured.</summary>
public static class DevDebug
{
    static readonly WorldLocal<FileInfo?> logFile = new();

    public static void Log(string log_message_format, params ReadOnlySpan<object?> args) { }
    public static void LogColor(string color, string log_format, params ReadOnlySpan<object?> args) { }

    public static void LogWarning(string log) => Journal.Warn(log);
    public static void LogWarning(string log_message_format, params ReadOnlySpan<object?> args) =>
        Journal.Warn(Coloured("#ff00ffff", log_message_format, args));

    public static void LogError(string log) => Journal.Error(log);
    public static void LogError(string log_message_format, params ReadOnlySpan<object?> args) =>
        Journal.Error(Coloured("#ff0000ff", log_message_format, args));

    /// <summary>Stops in the debugger if the condition fails; writes nothing.</summary>
    public static void Assert(bool shouldbe, string log_message_format = "", params ReadOnlySpan<object?> args) => Dbg.A(shouldbe);

    public static void LogDevice(string log_message_format, params ReadOnlySpan<object?> args) =>
        Journal.Info("### DeviceVaktLog : " + Dbg.Fill(log_message_format, args));

    /// <summary>Nothing writes it: the log is the <see cref="Journal"/>.</summary>
    public static FileInfo? _system_log_file { get => logFile.Value; set => logFile.Value = value; }

    public static void SetupLogFile(string folder) => _system_log_file = new(Path.Combine(folder, "log_output.log"));

    public static void SetupUnhandledException() { }

    /// <summary>A handler for the log's own records.</summary>
    public static void HandleException(string condition, string stack_trace, RecordKind log_type)
    {
        if (log_type == RecordKind.Exception) LogError($"######## Unhandled Exception: {condition}\n{stack_trace}");
    }

    static string Coloured(string color, string format, ReadOnlySpan<object?> args) => $"<color={color}>{Dbg.Fill(format, args)}</color>";
}
