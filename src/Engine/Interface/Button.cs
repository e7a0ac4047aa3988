namespace LanternMarch.Engine;

public sealed class Button : Control, IHearClick
{
    public event Action? Clicked;

    public void OnClick(Touch touch) => Click();

    /// <summary>Clicks if the player could.</summary>
    public void Click()
    {
        if (CanUse) Clicked?.Invoke();
    }
}
