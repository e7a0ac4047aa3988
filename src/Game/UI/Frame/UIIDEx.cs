namespace LanternMarch;

/// <summary>Opens screens by their ids, and asks for them. This is how the game opens a screen.</summary>
public static class UIIDEx
{
    public static string? GetName(this UIID uiId) => UIDef.GetName(uiId);
    public static UICanvas? GetCanvas(this UIID uiId) => UIDef.GetCanvas(uiId);

    /// <summary>Whether it can be opened: not every screen is built yet.</summary>
    public static bool IsBuilt(this UIID uiId) => ResourceMan.In.Has($"{UICanvas.RESOURCE_ROOT}/{GetName(uiId)}");

    /// <summary>Null if it isn't built yet, or there is no canvas for it.</summary>
    public static UIObject? Open(this UIID uiId, object? param = null) => OpenOnCanvas(uiId, GetCanvas(uiId), param);

    public static UIObject? OpenOnCanvas(this UIID uiId, UICanvas? uiCanvas, object? param = null) => uiCanvas?.Open(uiId, param);

    /// <summary>Null, too, if one is open already.</summary>
    public static UIObject? OpenOnce(this UIID uiId, object? param = null) => GetCanvas(uiId)?.OpenOnce(uiId, param);

    /// <summary>Opens it after some seconds, with the next frame at the earliest.</summary>
    public static void OpenInterval(this UIID uiId, object? param, float interval, Action<UIObject>? onOpen = null) =>
        GetCanvas(uiId)?.OpenInterval(uiId, param, interval, onOpen);

    public static UIObject? GetLastOpened(this UIID uiId) => GetCanvas(uiId)?.GetLastOpened(uiId);
    public static bool IsOpened(this UIID uiId) => GetCanvas(uiId)?.IsOpened(uiId) ?? false;

    /// <summary>All that are open under the id, the newest first.</summary>
    public static void CloseAll(this UIID uiId) => GetCanvas(uiId)?.CloseAll(uiId);
}
