using LanternMarch.UI;
using static LanternMarch.Tables.Unlock;

namespace LanternMarch.UIHunters;

/// <summary>A round button with its name below. Until it is unlocked, it bears a lock, and says when pressed what unlocks it.</summary>
public sealed class UnlockButton : Component
{
    UnlockID unlock;
    Action clicked = () => { };

    Opacity look;
    Image cover;

    bool IsUnlocked => UnlockMan.In.IsUnlocked(unlock);

    internal void Set(UnlockID unlock, string icon, string name, Action clicked)
    {
        (this.unlock, this.clicked) = (unlock, clicked);
        this.With(
            Kit.NamedButton(icon, name, Press).Also<Component, Opacity>(o => look = o),
            cover = Kit.Icon("lock", 26).At(Align.TopRight, 0, 32));
    }

    /// <summary>Turned off, the button is faded: there is nothing to do behind it now.</summary>
    public void Refresh(bool isOn = true)
    {
        cover.Object.SetActive(!IsUnlocked);
        look.Value = IsUnlocked && isOn ? 1 : 0.5f;
        Object.GetAdd<CanvasGroup>().Interactable = isOn || !IsUnlocked;
    }

    void Press()
    {
        if (IsUnlocked) clicked();
        else ShortMsg.ShowLocked(unlock);
    }
}
