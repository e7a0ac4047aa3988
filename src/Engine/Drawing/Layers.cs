using System.Collections.Immutable;

namespace LanternMarch.Engine;

/// <summary>The sorting layers by name, the rearmost first. Within a layer the order decides, then the place in the tree.</summary>
public static class Layers
{
    public const string Default = "Default";

    public static ImmutableArray<string> Names { get; } =
        [Default, .. Ten("Object"), .. Ten("Effect"), .. Ten("UI")];

    /// <summary>The layer's place in the list; that of the default layer for a name that isn't there.</summary>
    public static int Find(string name) => Math.Max(0, Names.IndexOf(name));

    static IEnumerable<string> Ten(string family) => Enumerable.Range(0, 10).Select(i => $"{family}_{i}");
}
