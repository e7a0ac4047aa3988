namespace LanternMarch.UI;

/// <summary>Its object is active while it is on.</summary>
public sealed class ActiveToggler2 : Toggler2
{
    protected override void ApplyChanged()
    {
        base.ApplyChanged();
        Object.SetActive(isOn);
    }
}

/// <summary>Shows its objects while it is on. They can also be shown one by one, whatever its value.</summary>
public sealed class Activator2 : Toggler2
{
    public List<SceneObject> objectList { get; init; } = [];

    protected override void ApplyChanged()
    {
        base.ApplyChanged();
        TogglerLooks.SetActive(objectList, isOn);
    }

    public void SetActive(int idx, bool isOn) => GetObject(idx)?.SetActive(isOn);
    public new bool IsActive(int idx) => GetObject(idx) is { IsActive: true };

    /// <summary>One gets the value, all others its opposite.</summary>
    public void SetActiveEx(int idx, bool isOn) => SetActiveEx(objectList[idx], isOn);

    public void SetActiveEx(SceneObject target, bool isOn)
    {
        foreach (var thing in objectList) TogglerLooks.SetActive([thing], thing == target == isOn);
    }

    /// <summary>Null out of range.</summary>
    public SceneObject? GetObject(int idx) => idx >= 0 && idx < objectList.Count && objectList[idx].Alive() ? objectList[idx] : null;
    public T? GetObject<T>(int idx) where T : class => GetObject(idx)?.Get<T>();

    public void AddObject(SceneObject thing) => objectList.Add(thing);
    public void RemoveObject(SceneObject thing) => objectList.Remove(thing);
    public void RemoveAll() => objectList.Clear();
}

/// <summary>Shows its value by a colour.</summary>
public sealed class ColorToggler2 : Toggler2
{
    public Colour disabledColor { get; set; } = TogglerLooks.Off;
    public Colour enabledColor { get; set; } = TogglerLooks.Yellow;
    public IReadOnlyList<Graphic> components { get; set; } = [];

    protected override void ApplyChanged()
    {
        base.ApplyChanged();
        TogglerLooks.SetColour(components, isOn ? enabledColor : disabledColor);
    }
}

/// <summary>Off, its texts and pictures are grey and its buttons can't be pressed.</summary>
public class GrayToggler2 : Toggler2
{
    public Colour colorDisabled { get; set; } = TogglerLooks.Off;
    public Colour colorEnabled { get; set; } = Colour.White;
    public IReadOnlyList<Label> texts { get; set; } = [];
    public IReadOnlyList<Image> images { get; set; } = [];
    public IReadOnlyList<Image> imagesByColor { get; set; } = [];
    public IReadOnlyList<Button> buttons { get; set; } = [];

    protected override void ApplyChanged()
    {
        base.ApplyChanged();
        TogglerLooks.SetColour([.. texts, .. imagesByColor], isOn ? colorEnabled : colorDisabled);
        TogglerLooks.SetGrey(images, !isOn);
        TogglerLooks.SetInteractable(buttons, isOn);
    }
}

/// <summary>The same for the button on its own object, which gets the usual sound.</summary>
public class ButtonToggler2 : GrayToggler2
{
    public event Action? onClick;

    protected override void Build()
    {
        var button = Object.GetAdd<Button>();
        Object.GetAdd<ButtonSfx>();
        button.Colours = new ControlColours { Disabled = Colour.White };
        button.Clicked += () => onClick?.Invoke();
        buttons = [button];
    }
}
