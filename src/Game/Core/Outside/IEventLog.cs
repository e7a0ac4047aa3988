namespace LanternMarch;

/// <summary>Takes down what players do, for each service that counts it.</summary>
public interface IEventLog
{
    void Write(string service, string eventName, IReadOnlyDictionary<string, string>? values);
}
