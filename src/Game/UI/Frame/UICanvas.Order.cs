namespace LanternMarch;

public sealed partial class UICanvas
{
    /// <summary>Parts of a screen have orders of their own, all below this.</summary>
    const int ROOM_FOR_PARTS = 20;

    readonly Dictionary<SceneObject, int> alwaysOnTop = [];

    public void BringToFront(UIObject uio) => BringToFront(uio.Object);

    public void BringToFront(SceneObject go)
    {
        go.SiblingIndex = int.MaxValue;
        ReorderAlwaysOnTops();
    }

    public void SetAlwaysOnTop(UIObject uio, bool isOn, int order) => SetAlwaysOnTop(uio.Object, isOn, order);

    /// <summary>Keeps it above all others; the lowest order is nearest. One that stays there keeps its first order.</summary>
    public void SetAlwaysOnTop(SceneObject go, bool isOn, int order)
    {
        if (isOn) alwaysOnTop.TryAdd(go, order);
        else alwaysOnTop.Remove(go);
        ReorderAlwaysOnTops();
    }

    public void ReorderAlwaysOnTops()
    {
        foreach (var (go, _) in alwaysOnTop.OrderByDescending(entry => entry.Value)) go.SiblingIndex = int.MaxValue;
    }

    /// <summary>
    /// Puts each screen on the layer after that of the one behind it. All of them anew: one that stays while others come and go would
    /// climb to the last layer. Those that meet there lie apart by their orders. Notices with a layer of their own don't count.
    /// </summary>
    void AdjustSortingLayers()
    {
        SortingLayerCanvas behind = this;
        foreach (var uio in openedList)
        {
            if (uio.uiOpt.HasVal(UIOpt.FixedLayer)) continue;
            var layer = behind.GetNextSortingLayerName();
            uio.SetSortingVal(layer, layer == behind.sortingLayerName ? behind.sortingOrder + ROOM_FOR_PARTS : 0);
            uio.SetSortingLayer(layer, includeChild: true);
            behind = uio;
        }
    }
}
