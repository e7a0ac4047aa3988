namespace LanternMarch.Engine;

/// <summary>Locks its object and all below it together.</summary>
public sealed class CanvasGroup : Component
{
    bool interactable = true;

    /// <summary>Off: buttons and the like show as disabled and do nothing, but still take the touch.</summary>
    public bool Interactable
    {
        get => interactable;
        set
        {
            if (interactable == value) return;
            interactable = value;
            foreach (var control in Object.FindAllDown<Control>()) control.Refresh();
        }
    }

    /// <summary>Off: touches go through to what lies behind.</summary>
    public bool BlocksTouches { get; set; } = true;
}
