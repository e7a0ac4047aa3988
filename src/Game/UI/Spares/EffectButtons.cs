namespace LanternMarch;

/// <summary>Greys a button out while something costs more than there is.</summary>
public sealed class BtnActivation : Component
{
    public void SetActivation(int resource, int cost) => Object.GetAdd<S_EffectButton>().ToggleActivate(resource >= cost, true);
}

/// <summary>Greys a button out. Without switchInteractable, it can still be pressed.</summary>
public sealed class S_EffectButton : Component
{
    public void ToggleActivate(bool IsActive, bool switchInteractable)
    {
        var button = Object.GetAdd<Button>();
        if (Object.Find<Image>() is { } face) face.IsGrey = !IsActive;
        if (button is UI.PlateButton plate) plate.LooksOff = !IsActive;
        if (switchInteractable) button.Interactable = IsActive;
    }
}
