namespace LanternMarch;

public sealed partial class UICanvas
{
    public bool IsOpened(UIObject uio) => openedList.Contains(uio);
    public bool IsOpened(string? uiName) => GetLastOpened(uiName) != null;
    public bool IsOpened(UIID uiId) => IsOpened(UIDef.GetName(uiId));

    /// <summary>The newest screen of all, or of those made from one resource.</summary>
    public UIObject? GetLastOpened() => openedList is [.., var newest] ? newest : null;

    /// <summary>Leaves out screens that let touches through, such as notices: they close by themselves.</summary>
    public UIObject? GetLastToStay() => openedList.FindLast(uio => uio.Object.Find<CanvasGroup>() is not { BlocksTouches: false });

    public UIObject? GetLastOpened(string? uiName) => openedList.FindLast(uio => uio.uiName == uiName);
    public UIObject? GetLastOpened(UIID uiId) => GetLastOpened(UIDef.GetName(uiId));

    /// <summary>Those made from one resource, the newest last.</summary>
    public List<UIObject> GetOpenedList(string? uiName) => openedList.FindAll(uio => uio.uiName == uiName);
    public List<UIObject> GetOpenedList(UIID uiId) => GetOpenedList(UIDef.GetName(uiId));
    public List<UIObject> GetOpenedInstances(string? uiName) => GetOpenedList(uiName);
}
