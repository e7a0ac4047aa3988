using System.Globalization;
using LanternMarch.Tables;

namespace LanternMarch.UI;

public static partial class Kit
{
    /// <summary>A caption of a view, in the player's language.</summary>
    public static string Say(string english, string korean) => Lang.activatedLanguage == SystemLanguage.Korean ? korean : english;

    /// <summary>A text of the tables, with values for its places {0}, {1} and so on.</summary>
    public static string Say(int id, params ReadOnlySpan<object?> args) =>
        args.Length == 0 ? StringTools.ToLang(id) : StringTools.ToLangForm(id, args);

    /// <summary>A day and its time: "4 Mar 2026, 21:05", "2026. 3. 4 21:05".</summary>
    public static string Say(DateTime moment) => moment.ToString(Say("d MMM yyyy, HH:mm", "yyyy. M. d HH:mm"), CultureInfo.InvariantCulture);

    /// <summary>What a button for an ad says while there is none to show.</summary>
    public static string NoAd => Say("No ad right now", "광고가 없어요");
}
