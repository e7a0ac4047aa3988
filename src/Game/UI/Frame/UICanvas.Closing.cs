/*
 * Takes screens off the canvas: one, those of an id, or all. Each way leads to Close, where
 * CloseObject raises the events, finishes the screen and takes it out of openedList. Only if that
 * succeeds is the object pooled or destroyed.
 */
namespace LanternMarch;

public sealed partial class UICanvas
{
    /// <summary>Screens close themselves through this; everybody else calls their Close.</summary>
    public void Close(UIObject uio)
    {
        if (!CloseObject(uio)) return;
        if (uio.pooling) Pool(uio);
        else uio.Object.Destroy();
    }

    /// <summary>The newest first. A backdrop closes with its popup: when the loop then comes to it, a warning is logged.</summary>
    public void CloseAll(bool exceptConst)
    {
        foreach (var uio in Enumerable.Reverse(openedList).ToArray())
            if (!exceptConst || !uio.uiOpt.HasVal(UIOpt.Const)) Close(uio);
    }

    public void CloseAll(UIID uiId)
    {
        while (GetLastOpened(uiId) is { } uio) Close(uio);
    }

    public static void CloseAllCanvases(bool exceptConst)
    {
        // A copy, since a handler that destroys a canvas takes it out of the map meanwhile.
        foreach (var canvas in registry.Value.Map.Values.ToArray()) canvas.CloseAll(exceptConst);
    }

    bool CloseObject(UIObject uio)
    {
        if (uio.isClosed)
        {
            this.W("Trying to close already closed UI - '{0}'", uio.uiName);
            return false;
        }
        var isView = uio.uiOpt.HasVal(UIOpt.HideBack);
        onCloseUI?.Invoke(uio);
        if (isView) onCloseView?.Invoke(uio);
        // Asked after the events above, as a handler may have closed this screen itself; false
        // then keeps Close from pooling or destroying it twice.
        if (!IsOpened(uio))
        {
            this.E("Trying to close not opened (or already closed) UI - '{0}'", uio.uiName);
            return false;
        }
        uio.__FinishUI();
        UnregisterOpened(uio);
        onClosedUI?.Invoke(uio);
        if (isView) onClosedView?.Invoke(uio);
        return true;
    }

    void UnregisterOpened(UIObject uio)
    {
        // A pooled screen keeps its object, so an entry left here would hold it on top at its next
        // opening.
        alwaysOnTop.Remove(uio.Object);
        openedList.Remove(uio);
        if (uio.uiOpt.HasVal(UIOpt.HideBack)) openedViewCount--;
    }
}
