namespace LanternMarch.UI;

/// <summary>What a kind of screen remembers from one opening to the next.</summary>
public interface IUIModel
{
    UIModelKind kind { get; }

    /// <summary>Asks the open screens of its kind to draw themselves anew.</summary>
    event Action? onRefreshView;

    void Init(UIModelInfo info);
    void OnOpen();
    void OnClose();
}

public abstract class UIModel : IUIModel
{
    public UIModelKind kind { get; private set; }

    public event Action? onRefreshView;

    public virtual void Init(UIModelInfo info) => kind = info.kind;
    public virtual void OnOpen() { }
    public virtual void OnClose() { }
    public virtual void RefreshUI() => onRefreshView?.Invoke();
}
