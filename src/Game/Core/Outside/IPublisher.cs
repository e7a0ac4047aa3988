namespace LanternMarch;

/// <summary>The publisher's SDK behind its one door.</summary>
public interface IPublisher
{
    /// <summary>Begins to send its messages, whole ones to the first and parts of long ones to the second.</summary>
    void Initialize(Action<string> onEvent, Action<string> onEvent2);

    /// <summary>Null from a method that answers later, or never.</summary>
    object? Call(string method, params ReadOnlySpan<object?> args);
}
