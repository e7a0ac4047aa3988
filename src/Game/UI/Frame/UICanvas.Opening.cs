using LanternMarch.UI;

namespace LanternMarch;

public sealed partial class UICanvas
{
    /// <summary>Null, with a line in the log, if no template stands behind the id yet.</summary>
    public UIObject? Open(UIID uiId, object? param) => OpenManual(param, UIDef.Get(uiId));

    /// <summary>By the exact name of its id.</summary>
    public UIObject? Open(string uiId, object? param) => OpenManual(param, UIDef.Get(uiId));

    /// <summary>Null, too, if one is open already.</summary>
    public UIObject? OpenOnce(UIID uiId, object? param) => IsOpened(uiId) ? null : Open(uiId, param);

    /// <summary>Opens it after some seconds, with the next frame at the earliest.</summary>
    public void OpenInterval(UIID uiId, object? param, float interval, Action<UIObject>? onOpen)
    {
        StartRoutine(OpenThen());

        IEnumerator<Wait> OpenThen()
        {
            yield return interval > 0 ? Wait.Seconds(interval) : Wait.NextFrame;
            if (Open(uiId, param) is { } uio) onOpen?.Invoke(uio);
        }
    }

    public UIObject? OpenManual(object? param, UIInfo? info) =>
        info == null ? null : OpenManual(param, info.resource, info.pooling, info.option, info.modelKind, info.order);

    public UIObject? OpenManual(object? param, string resource, bool pooling, UIOpt option, UIModelKind modelKind, int? order)
    {
        if (OpenInstance(resource, pooling) is not { } uio) return null;
        OpenObject(uio, param, option, modelKind);
        if (order is { } place) SetAlwaysOnTop(uio, true, place);
        return uio;
    }

    void OpenObject(UIObject uio, object? param, UIOpt option, UIModelKind modelKind)
    {
        var isView = option.HasVal(UIOpt.HideBack);
        onOpenUI?.Invoke(uio);
        uio.__InitUI(this, option, modelKind);
        if (isView) onOpenView?.Invoke(uio);
        if (isView) HideAllOpened(uio);
        if (option.HasVal(UIOpt.BlindClose)) uio.OpenBlind();
        BringToFront(uio);
        uio.Guard(() => uio.OnOpen(param));
        if (option.HasVal(UIOpt.PopAni)) uio.PlayOpenAni();
        RegisterOpened(uio);
        AdjustSortingLayers();
        onOpenedUI?.Invoke(uio);
        if (isView) onOpenedView?.Invoke(uio);
    }

    void HideAllOpened(UIObject by)
    {
        foreach (var uio in openedList)
            if (uio.Object.IsActive && !uio.uiOpt.HasVal(UIOpt.Const)) by.AddHidden(uio);
    }

    /// <summary>Puts it behind those that it opened itself in its OnOpen.</summary>
    void RegisterOpened(UIObject uio)
    {
        var above = openedList.FindIndex(other => other.Object.SiblingIndex > uio.Object.SiblingIndex);
        openedList.Insert(above < 0 ? openedList.Count : above, uio);
        if (uio.uiOpt.HasVal(UIOpt.HideBack)) openedViewCount++;
    }
}
