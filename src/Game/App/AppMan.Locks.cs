using LanternMarch.DirizuroCommon;

namespace LanternMarch;

// Pauses and locks are counted, since several may hold at once.
public sealed partial class AppMan
{
    int pausedCount, lockInputCount;
    bool _pausedGamePlay, _canvasLocked;

    /// <summary>Whether play is paused. Use <see cref="PauseGamePlay"/>: setting this ignores the count.</summary>
    public bool pausedGamePlay
    {
        get => _pausedGamePlay;
        set
        {
            if (_pausedGamePlay == value) return;
            _pausedGamePlay = value;
            Broadcaster<bool>.SendEvent(Constant.EVENT.PAUSE_GAME, value);
        }
    }

    /// <summary>Screens take no input. Dialogs still do.</summary>
    public bool canvasLocked
    {
        get => _canvasLocked;
        set
        {
            _canvasLocked = value;
            UICanvas.SetInteractable(!value);
        }
    }

    public void PauseGamePlay(bool isOn)
    {
        pausedCount = Math.Max(0, pausedCount + (isOn ? 1 : -1));
        pausedGamePlay = pausedCount > 0;
    }

    public void LockInputUI(bool isOn)
    {
        lockInputCount = Math.Max(0, lockInputCount + (isOn ? 1 : -1));
        canvasLocked = lockInputCount > 0;
    }

    public void PauseGameAndLockInput(bool isOn)
    {
        PauseGamePlay(isOn);
        LockInputUI(isOn);
    }

    /// <summary>Ends all pauses and locks. For a new login, as those who asked for them are gone with the scene before.</summary>
    internal void ReleaseAll()
    {
        (pausedCount, lockInputCount) = (0, 0);
        (pausedGamePlay, canvasLocked) = (false, false);
        Tweens.ResumeAll();
    }
}
