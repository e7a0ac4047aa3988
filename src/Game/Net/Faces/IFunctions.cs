using System.Text.Json;

namespace LanternMarch.Network;

/// <summary>The backend's own code, which changes the record that counts.</summary>
public interface IFunctions
{
    Task<JsonElement> Call(string name, IReadOnlyDictionary<string, object> body);

    /// <summary>
    /// Waits until all that was called so far is safe, and whoever asked has its answers. The game stands still meanwhile, several times in a
    /// row whenever its window is hidden or closed: a backend far away gives up after a moment.
    /// </summary>
    void Settle();
}
