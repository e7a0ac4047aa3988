namespace LanternMarch.Tables;

/// <summary>Every text of the game. Most callers use <see cref="StringTools.ToLang"/>.</summary>
public sealed class Lang : TableBase<Lang, Lang.DataSet>
{
    public const string LANG_PREF = "app.lang";

    // The place of the active language in each row. Cached, because every label asks for it.
    static readonly WorldLocal<int> column = new(FindColumn);

    public sealed class DataSet : TextSet
    {
        protected override string Missing(int id) => $"Wrong Id[{id}]";
    }

    public static SystemLanguage activatedLanguage => AppSettings.GetSupportLanguage(column.Value);
    internal static int ActiveColumn => column.Value;

    public static string Get(int id) => Db.Get(id, column.Value);

    /// <summary>A language's column, -1 if it is not supported.</summary>
    public static int GetIdx(SystemLanguage sl) => AppSettings.GetSupportedLanguageIndex(sl);

    /// <summary>Speaks this language from now on, and in the player's next games.</summary>
    public static void Choose(SystemLanguage sl)
    {
        Settings.Current.Set(LANG_PREF, (int)sl);
        Settings.Current.Flush();
        column.Value = FindColumn();
    }

    // The player's choice, else the device's language; the default for one that is not, or no longer, supported.
    static int FindColumn()
    {
        var hope = (SystemLanguage)Settings.Current.GetInt(LANG_PREF, (int)World.Current.Language);
        return GetIdx(AppSettings.ConvertSupportLanguage(hope));
    }
}
