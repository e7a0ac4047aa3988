namespace LanternMarch.UI;

public interface IToggler
{
    void Apply();
    bool SetToggle(bool isOn);
    bool Toggle();
}

/// <summary>An older switch: it hands its value on to its children or, with an exclusive child, to that one, and its opposite to the rest.</summary>
public class Toggler : Component, IToggler
{
    bool _toggle;

    /// <summary>It shows the opposite of the value that is set. Its children get the value itself.</summary>
    public bool _inverseSelf { get; set; }
    public Toggler? _exclusiveChild { get; set; }
    public List<Toggler> child { get; } = [];

    /// <summary>What it shows.</summary>
    public bool _Toggle => _toggle != _inverseSelf;

    /// <summary>Overrides call this first, and then show the value.</summary>
    public virtual void Apply()
    {
        foreach (var toggler in child)
            if (toggler.Alive()) toggler.SetToggle(_exclusiveChild == null || toggler == _exclusiveChild ? _toggle : !_toggle);
    }

    public virtual bool SetToggle(bool isOn)
    {
        _toggle = isOn;
        Apply();
        return isOn;
    }

    public virtual bool Toggle() => SetToggle(!_toggle);

    public virtual void AddTogglersInChildren()
    {
        child.Clear();
        AddTogglersInChildren<Toggler>();
    }

    public virtual void AddTogglersInChildren<T>() where T : Toggler =>
        child.AddRange(Object.FindAllDown<T>(inactiveToo: true).Where(toggler => toggler != this));

    public virtual void SetToggleChild(int childIdx, bool isOn) => child[childIdx].SetToggle(isOn);
    public virtual void SetToggleChildEx(int childIdx, bool isOn) => SetToggleChildEx(child[childIdx], isOn);

    public virtual void SetToggleChildEx(Toggler target, bool isOn)
    {
        _exclusiveChild = target;
        SetToggle(isOn);
    }
}
