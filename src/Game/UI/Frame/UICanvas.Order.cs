namespace LanternMarch;

public sealed partial class UICanvas
{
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
}
