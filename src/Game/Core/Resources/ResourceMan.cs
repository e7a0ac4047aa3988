namespace LanternMarch;

/// <summary>Every template by its name.</summary>
public sealed class ResourceMan : SingletonPure<ResourceMan>, ILoggable
{
    readonly Dictionary<string, Template> _prefabs = [];
    readonly HashSet<string> missing = [];

    /// <summary>Templates are recipes: there is nothing to wait for.</summary>
    public bool AsyncLoadReady => true;

    public string LogPrefix() => Dbg.Prefix("Resource");

    public bool Has(string name) => _prefabs.ContainsKey(name);

    /// <summary>Null if there is none, which is logged the first time.</summary>
    public Template? GetPrefab(string name)
    {
        if (_prefabs.TryGetValue(name, out var template)) return template;
        if (missing.Add(name)) this.W("Loading failed! - {0}", name);
        return null;
    }

    /// <summary>Null if there is none.</summary>
    public SkeletonData? GetSkeletonData(string name) => World.Current.Content.Skeletons.GetValueOrDefault(name);

    /// <summary>Takes in a folder's recipes, and gives their number. A name can be taken only once.</summary>
    public int LoadAllPrefabs(params IReadOnlyCollection<Template> folder)
    {
        foreach (var template in folder) _prefabs.Add(template.Name, template);
        return folder.Count;
    }
}
