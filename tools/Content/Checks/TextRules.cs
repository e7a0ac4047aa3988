/*
 * Checks the texts of the Lang and SysLang tables: a row needs two texts that aren't blank, or a
 * single blank for both, and the two must name the same places to fill in. Each rule filters the
 * rows of Texts and turns those left into faults.
 */
using System.Text.RegularExpressions;
using LanternMarch.Tables;

namespace LanternMarch.Content.Checks;

static partial class TextRules
{
    /// <summary>A text may be a single blank where code joins several and this one stays empty.</summary>
    public static IEnumerable<Fault> TextsSpeakBothLanguages(WrittenTables t) => Texts(t)
        .Where(row => row.Data.Length != 2 || row.Data.Any(string.IsNullOrWhiteSpace) && row.Data is not [" ", " "])
        .Select(row => row.Wrong("needs an English and a Korean text"));

    public static IEnumerable<Fault> TextsHaveTheSamePlacesInBothLanguages(WrittenTables t) => Texts(t)
        .Where(row => row.Data.Select(PlacesOf).Distinct().Count() > 1)
        .Select(row => row.Wrong($"\"{row.Data[0]}\" and \"{row.Data[^1]}\" have different places to fill in"));

    static IEnumerable<Row<string[]>> Texts(WrittenTables t) => t.Rows<string[]>(TableKind.Lang).Concat(t.Rows<string[]>(TableKind.SysLang));

    /// <summary>
    /// Order, repeats and formats don't count: "{1} {0} {1:N0}" gives "{0 {1", just like "{0} {1}".
    /// </summary>
    static string PlacesOf(string text) =>
        string.Join(' ', Place().Matches(text).Select(place => place.Value).Distinct().Order(StringComparer.Ordinal));

    [GeneratedRegex(@"\{\d+")]
    private static partial Regex Place();
}
