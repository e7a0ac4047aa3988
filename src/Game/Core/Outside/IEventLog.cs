namespace LanternMarch;

/// <summary>Reports what players do to the analytics service of that name.</summary>
public interface IEventLog
{
    void Write(string service, string eventName, IReadOnlyDictionary<string, string>? values);
}
