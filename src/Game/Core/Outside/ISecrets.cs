namespace LanternMarch;

/// <summary>Keeps texts that must not lie open on this device.</summary>
public interface ISecrets
{
    /// <summary>Empty if there is none.</summary>
    string Get(string name);

    /// <summary>An empty text removes it.</summary>
    void Set(string name, string secret);
}
