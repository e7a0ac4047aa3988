namespace LanternMarch;

/// <summary>Sorts a canvas: the base of screens and popups.</summary>
public class SortingLayerCanvas : SortingLayerBase
{
    protected Canvas? canvas { get; private set; }

    protected override void SetMandatory()
    {
        base.SetMandatory();
        canvas ??= Object.GetAdd<Canvas>();
    }

    protected override void RefreshComponents()
    {
        if (canvas != null) (canvas.Layer, canvas.Order) = (sortingLayerName, sortingOrder);
    }
}
