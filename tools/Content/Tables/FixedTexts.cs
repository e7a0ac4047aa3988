using System.Globalization;
using System.Text.RegularExpressions;

namespace LanternMarch.Content;

/// <summary>
/// The texts that code asks for by number, from content/texts. A line is "21010 | Cancel | 취소": \n breaks it, and a text
/// that begins or ends with a blank stands in quotes.
/// </summary>
static partial class FixedTexts
{
    /// <summary>The file of system texts, which are numbered apart from the others.</summary>
    const string SystemFile = "system.txt";

    public static void Fill(TableBook book)
    {
        foreach (var file in Directory.GetFiles(Sources.File("texts"), "*.txt").Order(StringComparer.Ordinal))
            Read(file, Path.GetFileName(file) == SystemFile ? book.SaySystem : book.Say);
    }

    static void Read(string file, Action<int, string, string> say)
    {
        foreach (var (i, line) in File.ReadLines(file).Index())
        {
            if (string.IsNullOrWhiteSpace(line) || line.StartsWith('#')) continue;
            if (Form().Match(line) is not { Success: true } text)
                throw new InvalidDataException($"{Path.GetFileName(file)} line {i + 1}: a line is \"number | English | Korean\", not \"{line}\"");
            say(int.Parse(text.Groups[1].Value, CultureInfo.InvariantCulture), Unquote(text.Groups[2].Value),
                Unquote(text.Groups[3].Value));
        }
    }

    // "{0}", then? is no quoted text: only quotes around the whole of it go.
    static string Unquote(string text) =>
        (text.Length > 1 && text.IndexOf('"', 1) == text.Length - 1 && text[0] == '"' ? text[1..^1] : text).Replace("\\n", "\n");

    [GeneratedRegex(@"^(\d+) +\| +([^|]*[^| ]) +\| +([^|]*[^| ]) *$")]
    private static partial Regex Form();
}
