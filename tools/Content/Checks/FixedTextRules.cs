using System.Text.RegularExpressions;
using LanternMarch.Tables;

namespace LanternMarch.Content.Checks;

/// <summary>The texts that the game's code asks for by number, read from the code itself.</summary>
static partial class FixedTextRules
{
    static readonly Lazy<string[]> askingFiles = new(() =>
    [
        .. Directory.EnumerateFiles(Path.Combine(Sources.Folder, "..", "src", "Game"), "*.cs", SearchOption.AllDirectories)
            .Select(File.ReadAllText).Where(code => SystemText().IsMatch(code) || AsksForText().IsMatch(code)),
    ]);

    public static IEnumerable<Fault> TextsOfTheCodeAreThere(WrittenTables t) => t.Demand(TableKind.Lang,
        askingFiles.Value.SelectMany(code => Text().Matches(code)).Select(number => number.Value));

    public static IEnumerable<Fault> SystemTextsOfTheCodeAreThere(WrittenTables t) => t.Demand(TableKind.SysLang,
        askingFiles.Value.SelectMany(code => SystemText().Matches(code)).Select(call => call.Groups[1].Value));

    [GeneratedRegex(@"\b(ToLang|ToLangForm|Say)\(")]
    private static partial Regex AsksForText();

    /// <summary>A text's number stands in the call, or as a constant in the same file. Other numbers of that size are written as 10_000.</summary>
    [GeneratedRegex(@"(?<=\b(?:ToLang|ToLangForm|Say)\(|\bconst int [^;]*)\b[1-9]\d{4,}\b")]
    private static partial Regex Text();

    [GeneratedRegex(@"\b(?:ToLangSys\(|SYSLANG_\w+ = )(\d+)")]
    private static partial Regex SystemText();
}
