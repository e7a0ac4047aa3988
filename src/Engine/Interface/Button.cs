using System.Numerics;

namespace LanternMarch.Engine;

public class Button : Control, IHearClick
{
    public event Action? Clicked;

    /// <summary>How deep it goes in while it is pressed.</summary>
    public float Sink { get; set; } = 2;

    public void OnClick(Touch touch) => Click();

    /// <summary>Clicks if the player could.</summary>
    public void Click()
    {
        if (CanUse) Clicked?.Invoke();
    }

    protected override void StateChanged() => Object.Rect.Shift = new Vector2(0, State == ControlState.Pressed ? -Sink : 0);
}
