namespace LanternMarch;

public sealed partial class AppSettings
{
    /// <summary>A language's place among the supported ones, -1 if it is none of them.</summary>
    public static int GetSupportedLanguageIndex(SystemLanguage sl) => Array.IndexOf(In.supportedLanguages, sl);

    public static bool CheckSupportedLanguage(SystemLanguage sl) => GetSupportedLanguageIndex(sl) >= 0;
    public static SystemLanguage GetSupportLanguage(int index) => In.supportedLanguages[index];
    public static IReadOnlyList<SystemLanguage> GetSupportedLanguages() => In.supportedLanguages;

    public static string GetSupportedLanguageName(SystemLanguage sl) => GetSupportedLanguageName(GetSupportedLanguageIndex(sl));
    public static string GetSupportedLanguageName(int index) => In.supportedLanguageNames[index];

    /// <summary>The hoped-for language if the game speaks it, else the default one.</summary>
    public static SystemLanguage ConvertSupportLanguage(SystemLanguage hopeLanguage) =>
        CheckSupportedLanguage(hopeLanguage) ? hopeLanguage : In.defaultLanguage;

    public static string MakeLangAssetName(SystemLanguage sl) => $"{sl}".ToLowerInvariant();

    public static SystemLanguage ConvertSupportLanguage() => ConvertSupportLanguage(World.Current.Language);
}
