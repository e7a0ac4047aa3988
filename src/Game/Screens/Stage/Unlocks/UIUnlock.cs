using LanternMarch.Tables;

namespace LanternMarch.UIStage;

/// <summary>
/// Locks something until the player has reached it: under a cover that says what unlocks it, or by switching it off. Its own object stays
/// active.
/// </summary>
public sealed class UIUnlock : Component
{
    List<IDisplayable> displays = [];

    public Unlock.UnlockID unlockID { get; set; }
    public SceneObject? cover { get; set; }

    /// <summary>Without a cover: the objects that are switched off until the unlock.</summary>
    public IReadOnlyList<SceneObject> locks { get; set; } = [];

    /// <summary>The button that is disabled until the unlock; by default that of its own object.</summary>
    public Button? button { get; set; }

    protected override void Awake()
    {
        displays = [.. locks.Prepend(Object).SelectMany(part => part.FindAllDown<IDisplayable>(inactiveToo: true))];
        button ??= Object.Find<Button>();
        foreach (var pressed in locks.Select(part => part.Find<Button>()).Append(button))
            if (pressed != null) pressed.Clicked += StopNoti;
        if (cover?.FindDown<Label>(inactiveToo: true) is { } condition) condition.Text = Unlock.GetConditionStr(unlockID);
    }

    public void ToggleLock(bool isUnlock)
    {
        cover?.SetActive(!isUnlock);
        if (cover == null)
            foreach (var part in locks) part.SetActive(isUnlock);
        if (button != null) button.Interactable = isUnlock;
    }

    public void ShowNoti()
    {
        foreach (var display in displays) display.Show();
    }

    public void StopNoti()
    {
        foreach (var display in displays) display.Stop();
    }
}
