namespace LanternMarch;

/// <summary>Marks the way out of a full page, or of what lies over it: the back key presses its button.</summary>
public sealed class AndroidBackReceiver : Component
{
    /// <summary>If none is set, the first one on or below its object.</summary>
    public Button? button { get; set; }

    public event Action? onReceived;

    protected override void Awake() => button ??= Object.FindDown<Button>(inactiveToo: true);

    public void OnClickBack()
    {
        button?.Click();
        onReceived?.Invoke();
    }
}
