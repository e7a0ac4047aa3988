using System.Numerics;

namespace LanternMarch;

/// <summary>Copies of templates by their component's type: two templates of one type share a pool. Inactive copies are free.</summary>
public sealed class ComponentPool : Component
{
    readonly Dictionary<Type, List<Component>> poolTypeDict = [];

    /// <summary>Makes a copy when none is free.</summary>
    public bool autoExpand { get; set; } = true;

    /// <summary>Adds inactive copies and gives the last one.</summary>
    public T? AddPrefab<T>(T template, int count) where T : Component
    {
        if (count < 1)
        {
            Journal.Error("Count cannot be <= 0");
            return null;
        }
        if (!poolTypeDict.TryGetValue(typeof(T), out var pool)) poolTypeDict[typeof(T)] = pool = [];
        for (var i = 0; i < count; i++)
        {
            var copy = template.Object.MakeInstance();
            copy.SetActive(false);
            pool.Add(copy.Find<T>()!);
        }
        return (T)pool[^1];
    }

    public T? GetAvailableObject<T>(T template) where T : Component
    {
        var free = poolTypeDict.GetValueOrDefault(typeof(T))?.Find(c => c.Alive() && !c.Object.IsActive) as T;
        if (free == null && autoExpand) free = AddPrefab(template, 1);
        free?.Object.SetActive(true);
        return free;
    }
}

public static class ExtensionMethod
{
    /// <summary>Frees an object of a <see cref="ComponentPool"/>.</summary>
    public static void RecyclePool(this Component component)
    {
        (component.Object.Position, component.Object.Turn, component.Object.Rotation) = (Vector3.Zero, 0, 0);
        component.Object.SetActive(false);
    }
}
