namespace LanternMarch;

public abstract partial class UIObject
{
    bool closingInProgress;

    /// <summary>Does nothing while it is closed or closing.</summary>
    public virtual void Close()
    {
        if (!isClosed && !closingInProgress) uiCanvas?.Close(this);
    }

    /// <summary>Closes, then calls back. If it is closed already, the call waits until it has been opened and closed again.</summary>
    public void Close(Action onCloseCB)
    {
        onCloseOnce += onCloseCB;
        Close();
    }

    /// <summary>Closes it after some seconds, with the next frame at the earliest; not if something hides it before.</summary>
    public virtual void CloseDelay(float delay)
    {
        StartRoutine(CloseThen());

        IEnumerator<Wait> CloseThen()
        {
            yield return delay > 0 ? Wait.Seconds(delay) : Wait.NextFrame;
            if (IsOpened()) Close();
        }
    }

    public bool IsOpened() => uiCanvas?.IsOpened(this) ?? false;

    public void SetAlwaysOnTop(bool isOn, int order) => uiCanvas?.SetAlwaysOnTop(this, isOn, order);

    /// <summary>The other one closes with this one.</summary>
    public void AddLink(UIObject uio) => _linked.Add(uio);

    /// <summary>For one that closed before this one did: from the pool it may serve another screen by now.</summary>
    public void RemoveLink(UIObject uio) => _linked.Remove(uio);

    /// <summary>The other one comes back into sight when this one closes.</summary>
    public void AddHidden(UIObject uio)
    {
        uio.OnHide();
        uio.Object.SetActive(false);
        _hidden.Add(uio);
    }

    public void ReleaseHidden()
    {
        foreach (var uio in _hidden)
        {
            if (uiCanvas?.IsOpened(uio) != true) continue;
            uio.Object.SetActive(true);
            uio.OnUnhide();
        }
        _hidden.Clear();
    }

    public virtual void OpenBlind() => uiBlind = UI.Blind.Set(this).Open(uiCanvas);

    // ---- For the canvas alone

    internal void __InitInstance(string uiName, bool pooling) => (this.uiName, this.pooling) = (uiName, pooling);

    internal void __InitUI(UICanvas uiCanvas, UIOpt opt, UIModelKind modelKind)
    {
        (this.uiCanvas, uiOpt, this.modelKind) = (uiCanvas, opt, modelKind);
        (closingInProgress, isClosed) = (false, false);
        _linked.Clear();
    }

    internal void __FinishUI()
    {
        closingInProgress = true;
        Guard(OnClose);
        foreach (var uio in _linked.ToArray())
            if (uiCanvas!.IsOpened(uio)) uiCanvas.Close(uio);
        _linked.Clear();
        var heard = onCloseOnce;
        onCloseOnce = null;
        if (heard != null) Guard(heard);
        ReleaseHidden();
        (uiCanvas, closingInProgress, isClosed) = (null, false, true);
    }

    /// <summary>A screen that fails as it opens shows all the same, and one that fails as it closes must still go.</summary>
    internal void Guard(Action call)
    {
        try { call(); }
        catch (Exception e) { Journal.Failed(e, Object); }
    }
}
