namespace LanternMarch;

/// <summary>Keeps texts on this device that nobody else may read.</summary>
public interface ISecrets
{
    /// <summary>Empty if there is none.</summary>
    string Get(string name);

    /// <summary>An empty text removes it.</summary>
    void Set(string name, string secret);
}
