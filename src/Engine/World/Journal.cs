namespace LanternMarch.Engine;

public enum RecordKind { Error, Assert, Warning, Info, Exception }

public readonly record struct LogRecord(RecordKind Kind, string Text, string Trace, SceneObject? Context);

/// <summary>A world's log. Records may come from any thread that the world's own thread set to work.</summary>
public sealed class Journal
{
    // Tasks that the game starts carry their game's journal with them.
    static readonly AsyncLocal<Journal?> flowing = new();

    readonly int thread = Environment.CurrentManagedThreadId;

    /// <summary>Raised for what is written on the world's own thread.</summary>
    public event Action<LogRecord>? Written;

    /// <summary>Raised for every record, on the thread that writes it.</summary>
    public event Action<LogRecord>? WrittenAnywhere;

    internal void Adopt()
    {
        if (flowing.Value != this) flowing.Value = this;
    }

    public static void Info(string text, SceneObject? context = null) => Write(RecordKind.Info, text, context);
    public static void Warn(string text, SceneObject? context = null) => Write(RecordKind.Warning, text, context);
    public static void Error(string text, SceneObject? context = null) => Write(RecordKind.Error, text, context);

    public static void Write(RecordKind kind, string text, SceneObject? context = null) =>
        Find()?.Add(new LogRecord(kind, text, "", context));

    /// <summary>Logs an exception that was caught at a callback's edge, with the object it happened to.</summary>
    public static void Failed(Exception exception, SceneObject? culprit = null)
    {
        var text = $"{exception.GetType().Name}: {exception.Message}" + (culprit == null ? "" : $" (in '{culprit.Name}')");
        Find()?.Add(new LogRecord(RecordKind.Exception, text, exception.ToString(), culprit));
    }

    static Journal? Find() => World.IsRunning ? World.Current.Journal : flowing.Value;

    void Add(LogRecord record)
    {
        Tell(WrittenAnywhere, record);
        if (Environment.CurrentManagedThreadId == thread) Tell(Written, record);
    }

    static void Tell(Action<LogRecord>? listeners, LogRecord record)
    {
        foreach (var listener in Delegate.EnumerateInvocationList(listeners))
            // A failure to listen can't go into the log: it would come back here.
            try { listener(record); }
            catch (Exception e) { Console.Error.WriteLine(e); }
    }
}
