using System.Text.Json.Serialization.Metadata;

namespace LanternMarch.Tables;

/// <summary>Every text of the game. Most callers use <see cref="StringTools.ToLang"/>.</summary>
public sealed class Lang : TableBase<Lang, Lang.DataSet>
{
    // Kept, because every label on the screen asks for it.
    static readonly WorldLocal<int> column = new(() => GetIdx(AppSettings.ConvertSupportLanguage()));

    public sealed class DataSet : TextSet
    {
        protected override string Missing(int id) => $"Wrong Id[{id}]";
    }

    public static SystemLanguage activatedLanguage => AppSettings.GetSupportLanguage(column.Value);
    internal static int ActiveColumn => column.Value;

    /// <summary>The typeface of all labels.</summary>
    public static string font => AppSettings.In.developFont;

    public static string Get(int id) => Db.Get(id, column.Value);

    /// <summary>A language's column, -1 if it is not supported.</summary>
    public static int GetIdx(SystemLanguage sl) => AppSettings.GetSupportedLanguageIndex(sl);

    /// <summary>
    /// Speaks the player's language from now on; until then it is the device's. One that is no longer supported gives
    /// the default.
    /// </summary>
    public static void Choose(SystemLanguage sl) => column.Value = GetIdx(AppSettings.ConvertSupportLanguage(sl));

    protected override JsonTypeInfo<DataSet> Reader => TableJson.Default.Lang;
}
