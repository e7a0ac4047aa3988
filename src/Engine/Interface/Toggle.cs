namespace LanternMarch.Engine;

/// <summary>A switch: each click turns it on or off.</summary>
public sealed class Toggle : Control, IHearClick
{
    bool isOn;
    Component? onLook, offLook;

    /// <summary>Raised at every change, by the player or not.</summary>
    public event Action<bool>? Changed;

    /// <summary>Shows only while it is on: a tick, or the whole picture of a switch that is on.</summary>
    public Component? OnLook { get => onLook; set { onLook = value; Show(); } }

    /// <summary>Shows only while it is off.</summary>
    public Component? OffLook { get => offLook; set { offLook = value; Show(); } }

    public bool IsOn
    {
        get => isOn;
        set
        {
            if (isOn == value) return;
            isOn = value;
            Show();
            Changed?.Invoke(value);
        }
    }

    public void OnClick(Touch touch)
    {
        if (CanUse) IsOn = !IsOn;
    }

    void Show()
    {
        onLook?.Object.SetActive(isOn);
        offLook?.Object.SetActive(!isOn);
        if ((isOn ? onLook : offLook)?.Object.Find<Widget>() is { } look) Face = look;
    }
}
