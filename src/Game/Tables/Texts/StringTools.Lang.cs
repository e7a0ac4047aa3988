using System.Globalization;
using LanternMarch.Tables;

namespace LanternMarch;

/// <summary>Texts by their ids, in the player's language.</summary>
public static partial class StringTools
{
    public static string ToLang(int id) => Lang.Get(id);
    public static string ToLangSys(int id) => SysLang.Get(id);
    public static string ToLangSys(int id, SystemLanguage language) => SysLang.Get(id, language);

    /// <summary>Sets the values into the text's places {0}, {1} and so on.</summary>
    public static string ToLangForm(int id, params ReadOnlySpan<object?> args) =>
        string.Format(CultureInfo.InvariantCulture, ToLang(id), args);
}
