using LanternMarch.UI;

namespace LanternMarch;

/// <summary>
/// A screen or popup. Build lays it out, once. OnOpen begins each visit and OnClose ends it: an instance may come back from its pool, so
/// whatever a visit changes is set anew in OnOpen.
/// </summary>
public abstract partial class UIObject : SortingLayerCanvas, ILoggable
{
    readonly HashSet<UIObject> _linked = [], _hidden = [];
    List<IUIChild> children = [];

    /// <summary>The canvas it is open on.</summary>
    public UICanvas? uiCanvas { get; private set; }
    public UIOpt uiOpt { get; private set; }
    public UIModelKind modelKind { get; private set; }

    /// <summary>The resource it was made from.</summary>
    public string uiName { get; private set; } = "";
    public bool pooling { get; private set; }

    public Blind? uiBlind { get; private set; }
    public Rect rt => Object.Rect;

    public bool isClosed { get; private set; }
    public bool isHidden { get; private set; }
    public bool hasLink => _linked.Count > 0;

    /// <summary>Called when this visit ends, and then forgotten.</summary>
    public event Action? onCloseOnce;
    public event Action? onOpen, onClose;

    public string LogPrefix() => Dbg.Prefix("UI", GetType().Name);

    protected override void Awake()
    {
        base.Awake();
        OnAwake();
    }

    protected virtual void OnAwake() { }

    protected override void OnDestroy() => hearing.Stop();

    /// <summary>Overrides call this first. The canvas counts the screen as open only afterwards: to close it from here, use CloseDelay(0).</summary>
    public virtual void OnOpen(object? param)
    {
        if (GetModel<IUIModel>() is { } model)
        {
            model.OnOpen();
            model.onRefreshView += RefreshOnModel;
        }
        onOpen?.Invoke();
        children = Object.FindAllDown<IUIChild>();
        foreach (var child in children) child.OnOpend();
    }

    /// <summary>Overrides call this last.</summary>
    public virtual void OnClose()
    {
        hearing.Stop();
        if (GetModel<IUIModel>() is { } model)
        {
            model.OnClose();
            model.onRefreshView -= RefreshOnModel;
        }
        foreach (var child in children) child.OnClosed();
        onClose?.Invoke();
        Tweens.Kill(Object, complete: true);
    }

    public virtual void OnHide() => isHidden = true;
    public virtual void OnUnhide() => isHidden = false;

    /// <summary>The screen's model asks it to draw itself anew.</summary>
    public virtual void RefreshOnModel() { }

    public virtual void PlayOpenAni()
    {
        Tweens.Kill(Object, complete: true);
        this.SwingIn();
    }

    public static IUIModel? GetModel(UIModelKind kind) => kind == UIModelKind.None ? null : UIModelMan.In.Get(kind);

    /// <summary>The screen's own model; null if it has none, or one of another class.</summary>
    public T? GetModel<T>() where T : class, IUIModel => GetModel(modelKind) as T;
}

/// <summary>A part of a screen that follows its visits, if it is there when they begin.</summary>
public interface IUIChild
{
    void OnOpend();
    void OnClosed();
}
