using System.Text.Json;

namespace LanternMarch.Network;

/// <summary>The backend's own code, which changes the record that counts.</summary>
public interface IFunctions
{
    Task<JsonElement> Call(string name, IReadOnlyDictionary<string, object> body);

    /// <summary>Waits until all calls so far are stored and answered. It blocks the game, whose window is being hidden or closed.</summary>
    void Settle();
}
