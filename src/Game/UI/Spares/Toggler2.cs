namespace LanternMarch.UI;

/// <summary>
/// A switch in a tree of switches: it hands its value on to its children or, exclusive, keeps at most one of them on. The template's own look
/// stands until a value is first set.
/// </summary>
public class Toggler2 : Component
{
    readonly List<Toggler2> _children = [];
    bool _isOn = true;
    bool? appliedValue;

    public event Action<bool>? onValueChanged;

    /// <summary>It shows the opposite of what is set.</summary>
    public bool inverseSelf { get; set; }
    public bool exclusiveChild { get; set; }
    public Toggler2? parent { get; private set; }

    /// <summary>What it shows. Setting it sets the value, of which inverseSelf shows the opposite.</summary>
    public bool isOn { get => _isOn != inverseSelf; set => SetValue(value); }

    public IReadOnlyList<Toggler2> children => _children;
    public int childCount => _children.Count;

    public virtual void SetValue(bool isOn)
    {
        _isOn = isOn;
        Apply();
    }

    public void Toggle() => SetValue(!_isOn);

    public void Apply()
    {
        if (appliedValue != isOn)
        {
            appliedValue = isOn;
            ApplyChanged();
        }
        if (!exclusiveChild) NotifyChild();
    }

    /// <summary>Also if nothing has changed.</summary>
    public void ApplyForce()
    {
        appliedValue = null;
        Apply();
    }

    /// <summary>Overrides call this first, and then show the value.</summary>
    protected virtual void ApplyChanged()
    {
        parent?.OnChildChanged(this, isOn);
        onValueChanged?.Invoke(isOn);
    }

    protected virtual void NotifyChild()
    {
        foreach (var child in _children)
            if (child.Alive()) child.SetValue(isOn);
    }

    protected virtual void OnChildChanged(Toggler2 toggler, bool isOn)
    {
        if (isOn) OnChildValueOn(toggler);
        else OnChildValueOff(toggler);
    }

    protected virtual void OnChildValueOn(Toggler2 toggler)
    {
        if (!exclusiveChild) return;
        foreach (var child in _children)
            if (child != toggler && child.Alive()) child.SetValue(false);
    }

    protected virtual void OnChildValueOff(Toggler2 toggler) { }

    public virtual void SetChild(int childIdx, bool isOn) => GetChild(childIdx)?.SetValue(isOn);

    /// <summary>Gives one child the value and all others its opposite.</summary>
    public virtual void SetChildEx(int childIdx, bool isOn)
    {
        if (exclusiveChild)
        {
            Object.logW("Don't use for exclusive mode!");
            return;
        }
        for (var i = 0; i < childCount; i++) SetChild(i, i == childIdx ? isOn : !isOn);
    }

    /// <summary>Null out of range.</summary>
    public Toggler2? GetChild(int idx) => idx >= 0 && idx < childCount && _children[idx].Alive() ? _children[idx] : null;

    public T? GetChild<T>(int idx) where T : class => GetChild(idx)?.Object.Get<T>();

    public virtual void AddChild(Toggler2 toggler)
    {
        toggler.parent = this;
        _children.Add(toggler);
    }

    public virtual void RemoveChild(Toggler2 toggler)
    {
        toggler.parent = null;
        _children.Remove(toggler);
    }

    public virtual void RemoveAllChild()
    {
        foreach (var child in _children.ToArray()) RemoveChild(child);
    }

    /// <summary>Takes the togglers on the direct children of its object.</summary>
    public virtual void CollectChildren()
    {
        RemoveAllChild();
        foreach (var child in Object.Children)
            if (child.Find<Toggler2>() is { } toggler) AddChild(toggler);
        ApplyForce();
    }

    public Toggler2 SetExclusive(bool exclusive)
    {
        exclusiveChild = exclusive;
        return this;
    }
}
