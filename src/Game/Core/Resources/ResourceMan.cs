namespace LanternMarch;

/// <summary>Every template by its name.</summary>
public sealed class ResourceMan : SingletonPure<ResourceMan>
{
    readonly Dictionary<string, Template> _prefabs = [];

    /// <summary>Null if there is none.</summary>
    public Template? GetPrefab(string name) => _prefabs.GetValueOrDefault(name);

    /// <summary>Takes in a folder's recipes, and gives their number. A name can be taken only once.</summary>
    public int LoadAllPrefabs(params IReadOnlyCollection<Template> folder)
    {
        foreach (var template in folder) _prefabs.Add(template.Name, template);
        return folder.Count;
    }
}
