namespace LanternMarch.UI;

// How scenes ask for it. Without an open one, most of this does nothing.
public sealed partial class GameLoading
{
    static readonly WorldLocal<(GameLoading? Open, int Requested)> state = new();

    public static GameLoading? In => state.Value.Open.Alive() ? state.Value.Open : null;

    /// <summary>The player has pressed start.</summary>
    public static bool IsLoaded => In is { _isLoaded: true };

    /// <summary>What the bar shows; it follows what is set.</summary>
    public static float progress
    {
        get => In?.progressBar.Value ?? 0;
        set => In?.SetProgressVal(value);
    }

    public static void Show(bool isOn)
    {
        state.Value.Requested += isOn ? 1 : -1;
        if (isOn) OpenGameLoading();
        else if (state.Value.Requested == 0)
        {
            HideProgress();
            CloseWebLoading();
        }
    }

    public static void OpenGameLoading()
    {
        if (In == null) state.Value.Open = UIID.GameLoading.Open() as GameLoading;
    }

    public static void CloseWebLoading()
    {
        In?.Close();
        state.Value.Open = null;
    }

    public static void ShowProgress(string statusText, bool gaugeOn) => In?.SetProgress(statusText, gaugeOn);
    public static void HideProgress() => ShowProgress("", false);

    public static void Clear()
    {
        CloseWebLoading();
        state.Value.Requested = 0;
    }
}
