using System.Text.Json;

namespace LanternMarch.Services;

/// <summary>Stands in for analytics: writes the events to a file beside the saved game, and sends nothing.</summary>
sealed class EventLog(string? folder) : IEventLog
{
    public void Write(string service, string eventName, IReadOnlyDictionary<string, string>? values)
    {
        if (folder == null) return;
        var line = JsonSerializer.Serialize(new { time = Time.UtcNow, service, eventName, values });
        try { File.AppendAllText(Path.Combine(folder, "events.log"), line + "\n"); }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException) { Journal.Warn($"An event can't be written: {e.Message}"); }
    }
}
