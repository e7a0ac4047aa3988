namespace LanternMarch.UI;

// What scenes call. While no GameLoading is open, most of it does nothing.
public sealed partial class GameLoading
{
    static readonly WorldLocal<(GameLoading? Open, int Requested)> state = new();

    public static GameLoading? In => state.Value.Open.Alive() ? state.Value.Open : null;

    /// <summary>The player has pressed start.</summary>
    public static bool IsLoaded => In is { _isLoaded: true };

    /// <summary>The share that the bar shows. A value that is set is reached gradually.</summary>
    public static float progress
    {
        get => In == null ? 0 : Title.In.Progress;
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

    /// <summary>Runs the steps in which a scene begins, and ends when the bar is full.</summary>
    public static IEnumerator<Wait> Follow(SeqProc process, string? statusText = null)
    {
        ShowProgress(statusText ?? Kit.Say("Lighting the lanterns", "등불을 켜는 중"), gaugeOn: true);
        process.Play(static seq => progress = seq.progress);
        yield return Wait.For(static () => progress >= 1);
    }

    public static void ShowProgress(string statusText, bool gaugeOn) => In?.SetProgress(statusText, gaugeOn);
    public static void HideProgress() => ShowProgress("", false);

    public static void Clear()
    {
        CloseWebLoading();
        state.Value.Requested = 0;
    }
}
