namespace LanternMarch.UI;

/// <summary>Shows its objects while it is on. With an exclusive one, it shows that one while on, and the others while off.</summary>
public sealed class ActiveToggler : Toggler
{
    public List<SceneObject> group { get; init; } = [];
    public SceneObject? exclusive { get; set; }

    public override void Apply()
    {
        base.Apply();
        foreach (var thing in group) TogglerLooks.SetActive([thing], exclusive == null || thing == exclusive ? _Toggle : !_Toggle);
    }

    // SetToggle(int, bool) and SetToggleAll show objects without changing the toggler's own value.
    public void SetToggle(int idx, bool isOn) => GetElement(idx)?.SetActive(isOn);
    public bool GetToggle(int idx) => GetElement(idx) is { IsActive: true };
    public void SetToggleAll(bool isOn) => TogglerLooks.SetActive(group, isOn);

    public void SetToggleEx(int idx, bool isOn)
    {
        if (GetElement(idx) is { } target) SetToggleEx(target, isOn);
    }

    public void SetToggleEx(SceneObject target, bool isOn)
    {
        exclusive = target;
        SetToggle(isOn);
    }

    /// <summary>Null out of range.</summary>
    public SceneObject? GetElement(int idx) => idx >= 0 && idx < group.Count && group[idx].Alive() ? group[idx] : null;
    public void ClearGroup() => group.Clear();
}

/// <summary>Shows its value by a colour.</summary>
public sealed class ColorToggler : Toggler
{
    public Colour _disabledColor { get; set; } = TogglerLooks.Off;
    public Colour _enabledColor { get; set; } = TogglerLooks.Yellow;
    public IReadOnlyList<Graphic> _components { get; set; } = [];

    public override void Apply()
    {
        base.Apply();
        TogglerLooks.SetColour(_components, _Toggle ? _enabledColor : _disabledColor);
    }
}

/// <summary>Off, its texts and pictures are grey and its buttons can't be pressed. As a disabled component, it changes nothing.</summary>
public sealed class GrayToggler : Toggler
{
    public Colour colorDisabled { get; set; } = TogglerLooks.Off;
    public Colour colorEnabled { get; set; } = TogglerLooks.Yellow;
    public IReadOnlyList<Label> texts { get; set; } = [];
    public IReadOnlyList<Image> images { get; set; } = [];
    public IReadOnlyList<Image> imagesByColor { get; set; } = [];
    public IReadOnlyList<Button> buttons { get; set; } = [];

    public override void Apply()
    {
        base.Apply();
        if (!Enabled) return;
        TogglerLooks.SetColour([.. texts, .. imagesByColor], _Toggle ? colorEnabled : colorDisabled);
        TogglerLooks.SetGrey(images, !_Toggle);
        TogglerLooks.SetInteractable(buttons, _Toggle);
    }
}
