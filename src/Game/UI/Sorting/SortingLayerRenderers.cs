namespace LanternMarch;

/// <summary>Sorts all that is drawn on its object and below it.</summary>
public class SortingLayerRenderers : SortingLayerBase
{
    protected Sorting? sorting { get; private set; }

    protected override void SetMandatory()
    {
        base.SetMandatory();
        sorting ??= Object.GetAdd<Sorting>();
    }

    // The orders above are added by the painter.
    protected override void RefreshComponents() => SortingLayerEx.SetSortingVal(sorting, sortingLayerName, _sortingOrder);
}

/// <summary>The same for an object with a single picture.</summary>
public sealed class SortingLayerRenderer : SortingLayerRenderers;

/// <summary>Sorts its object and all below it as one: nothing from outside comes between.</summary>
public sealed class SortingLayerSortingGroup : SortingLayerRenderers
{
    protected override void SetMandatory()
    {
        base.SetMandatory();
        sorting!.AsOne = true;
    }
}

public static class SortingLayerEx
{
    public static void SetSortingVal(Sorting? renderer, string sortingLayerName, int sortingOrder)
    {
        if (renderer != null) (renderer.Layer, renderer.Order) = (sortingLayerName, sortingOrder);
    }
}
