namespace LanternMarch;

/// <summary>
/// Holds an element's sorting layer and its order. Orders add up from one sorting element to the next below it; the layer
/// is that of the element above unless it is set.
/// </summary>
public abstract class SortingLayerBase : Component
{
    public const string DEFAULT_SORTINGLAYER = "Default";
    public const string DEFAULT_UI_SORTINGLAYER = "UI_0";

    public SortingLayerBase? parent { get; private set; }
    public string sortingLayerName { get; private set; } = "";

    /// <summary>The element's own order.</summary>
    protected int _sortingOrder { get; private set; }

    public int sortingParentOrder => parent == null ? 0 : parent.sortingOrder;
    public int sortingOrder => sortingParentOrder + _sortingOrder;

    public string GetNextSortingLayerName() => GetSortingLayerName(sortingLayerName, 1);

    /// <summary>The layer so many places nearer, within the list; the rearmost of all for the default layer or an unknown one.</summary>
    public static string GetSortingLayerName(string baseSortingLayerName, int offset)
    {
        var place = GetLayerId(baseSortingLayerName);
        return Layers.Names[place == 0 ? 0 : Math.Clamp(place + offset, 0, Layers.Names.Length - 1)];
    }

    public static int GetLayerId(string sortingLayerName) => Layers.Find(sortingLayerName);

    /// <summary>Sets what is given, and applies both.</summary>
    public virtual void SetSortingVal(string? sortingLayerName, int? sortingOrder = null)
    {
        if (!string.IsNullOrEmpty(sortingLayerName)) this.sortingLayerName = sortingLayerName;
        _sortingOrder = sortingOrder ?? _sortingOrder;
        RefreshComponents();
    }

    public virtual void SetSortingLayer(string sortingLayerName, bool includeChild)
    {
        SetSortingVal(sortingLayerName);
        if (!includeChild) return;
        foreach (var below in Object.FindAllDown<SortingLayerBase>(inactiveToo: true)) below.SetSortingVal(sortingLayerName);
    }

    protected override void Awake()
    {
        SetMandatory();
        if (sortingLayerName == "") sortingLayerName = parent?.sortingLayerName ?? DEFAULT_UI_SORTINGLAYER;
        RefreshComponents();
    }

    /// <summary>Finds what the element needs: the sorting element above it and, in derived classes, what it sorts.</summary>
    protected virtual void SetMandatory() => parent ??= Object.Parent?.FindUp<SortingLayerBase>();

    /// <summary>Hands layer and order to what the element sorts, once that is known.</summary>
    protected virtual void RefreshComponents() { }
}
