using System.Numerics;

namespace LanternMarch.UI;

/// <summary>Shows and hides up to four groups of objects, each by a switch of its own.</summary>
public sealed class Activator : Component
{
    readonly bool[] _toggle = new bool[4];

    public IReadOnlyList<SceneObject>[] groups { get; init; } = [[], [], [], []];

    public bool this[int groupIdx] => _toggle[groupIdx];

    public void SetToggle(int groupIdx, bool isOn)
    {
        _toggle[groupIdx] = isOn;
        ApplyGroup(groupIdx);
    }

    public void ApplyGroup(int idx) => TogglerLooks.SetActive(groups[idx], _toggle[idx]);

    public void SetToggle(bool isOn)
    {
        for (var i = 0; i < groups.Length; i++) SetToggle(i, isOn);
    }

    /// <summary>The others get the opposite.</summary>
    public void SetToggleExclusive(int groupIdx, bool isOn)
    {
        SetToggle(!isOn);
        SetToggle(groupIdx, isOn);
    }

    public void Toggle(int groupIdx) => SetToggle(groupIdx, !_toggle[groupIdx]);

    public void Toggle()
    {
        for (var i = 0; i < groups.Length; i++) Toggle(i);
    }
}

/// <summary>Shows one picture while it is on, and another while it is off.</summary>
public sealed class ToggleImage : Component
{
    public Image imgOn { get; set; }
    public Image imgOff { get; set; }

    public void SetToggle(bool isOn)
    {
        (imgOn.Enabled, imgOff.Enabled) = (isOn, !isOn);
        (isOn ? imgOn : imgOff).Object.Punch(new Vector3(0.1f), 0.25f);
    }
}

/// <summary>Shows one of several objects.</summary>
public sealed class S_Toggle : Component
{
    public IReadOnlyList<SceneObject> groups { get; set; } = [];

    public void SetActiveTarget(int target)
    {
        for (var i = 0; i < groups.Count; i++) groups[i].SetActive(i == target);
    }
}

/// <summary>A button that is greyed out together with what belongs to it.</summary>
public sealed class S_EffectButtons : Component
{
    public IReadOnlyList<SceneObject> toggleTargets { get; set; } = [];

    public void ActivateButton() => SetActivate(true);
    public void DeActivateButton() => SetActivate(false);

    public void SetActivate(bool IsActive)
    {
        TogglerLooks.SetActive(toggleTargets, IsActive);
        Object.GetAdd<S_EffectButton>().ToggleActivate(IsActive, true);
    }
}
