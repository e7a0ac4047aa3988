namespace LanternMarch;

/// <summary>A tab: while it is chosen, the objects that belong to it show, and its text is bright.</summary>
public sealed class S_ToggleButton : Component
{
    public Button btn { get; set; }
    public Label? txt { get; set; }
    public bool isTxtFade { get; set; } = true;
    public IReadOnlyList<SceneObject> toggleTargets { get; set; } = [];

    /// <summary>Lets a click call both, with the tab's number.</summary>
    public void SetAction(Action<int>? act_pannel, Action<int>? act_group, int btn_index)
    {
        btn ??= Object.GetAdd<Button>();
        btn.Clicked += () =>
        {
            act_pannel?.Invoke(btn_index);
            act_group?.Invoke(btn_index);
        };
    }

    public void ActivateButton() => Show(true);
    public void DeActivateButton() => Show(false);

    void Show(bool isOn)
    {
        UI.TogglerLooks.SetActive(toggleTargets, isOn);
        if (isTxtFade && txt != null) txt.Colour = isOn ? Colour.White : UI.TogglerLooks.Off;
    }
}

/// <summary>Tabs of which one is chosen.</summary>
public sealed class S_ToggleButtonGroup : Component
{
    public IReadOnlyList<S_ToggleButton> buttons { get; set; } = [];

    public void SetButtonAction(Action<int>? onToggleButton)
    {
        for (var i = 0; i < buttons.Count; i++) buttons[i].SetAction(onToggleButton, SetActiveTarget, i);
    }

    public void SetActiveTarget(int target)
    {
        for (var i = 0; i < buttons.Count; i++)
            if (i == target) buttons[i].ActivateButton();
            else buttons[i].DeActivateButton();
    }
}
