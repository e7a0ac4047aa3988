namespace LanternMarch;

/// <summary>The publisher's SDK. All its methods are called by their names.</summary>
public interface IPublisher
{
    /// <summary>Begins to send its messages: whole ones to onEvent, and long ones in parts to onEvent2.</summary>
    void Initialize(Action<string> onEvent, Action<string> onEvent2);

    /// <summary>Null from a method that answers later, or never.</summary>
    object? Call(string method, params ReadOnlySpan<object?> args);
}
