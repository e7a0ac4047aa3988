using LanternMarch.Tables;

namespace LanternMarch.UserData;

public partial class StageInfo
{
    /// <summary>Without a theme, that of the current hell. Asking for a hell that was never entered adds it to the record with 0.</summary>
    public int GetMaxStage(string? theme = null) => maxStages.GetAdd(string.IsNullOrEmpty(theme) ? this.theme : theme);

    public int GetMaxStageAllTheme() => maxStages.Values.DefaultIfEmpty().Max();

    /// <summary>Whether this run came just as far as the best one.</summary>
    public bool IsMaxStage() => GetMaxStage() == maxStage;

    public bool IsMaxStageOver(string theme, int reachStage) => GetMaxStage(theme) < reachStage;
    public void UpdateMaxStage(string theme, int reachStage) => maxStages[theme] = reachStage;

    /// <summary>Records the stage if it is the best so far.</summary>
    public void CheckMaxStageOver(string theme, int reachStage)
    {
        if (IsMaxStageOver(theme, reachStage))
            UpdateMaxStage(theme, reachStage);
    }

    /// <summary>Whether this run came further than any before.</summary>
    public bool IsNewRecording() => maxStage > GetMaxStage();

    /// <summary>Whether the team's rank opens that hell.</summary>
    public bool IsOpen(string theme) => rank >= Unlock.GetRequire(theme);

    public int GetSamsaraPossibleStage() => Themes.Get(theme)?.samsaraPossibleStage ?? 0;

    /// <summary>Whether the run came so many stages past the one from which a rebirth is possible.</summary>
    public bool IsSamPossibleStage(int ofs) => maxStage >= ofs + GetSamsaraPossibleStage();

    public Sprite? GetThemeIcon() => DynamicResourceManager.GetThemeIcon(theme);
    public string GetThemeName() => Themes.Get(theme) is { } row ? StringTools.ToLang(row.nameLang) : "";
}
