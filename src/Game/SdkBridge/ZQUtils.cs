using System.Text;
using System.Text.RegularExpressions;

namespace LanternMarch.ZorbePlus.Vakt;

/// <summary>The bridge's log. The values of tokens, keys and secrets never stand in it.</summary>
public static partial class ZQUtils
{
    const int Indent = 3;

    public static void Log(string msg) => Journal.Info(Mask(msg));
    public static void Log(string label, string json) => Log($"{label}\n{ArrangeJSON(json)}");
    public static void LogWarning(string msg) => Journal.Warn(Mask(msg));
    public static void LogError(string msg) => Journal.Error(Mask(msg));
    public static void LogError(Exception error) => LogError(error.Message);

    /// <summary>A text that may hold JSON, with stars for what nobody should read.</summary>
    public static string Mask(string text) => SecretValue().Replace(text, "$1\"***\"");

    [GeneratedRegex("""("\w*(?:token|secret|password|pwd|_key)\w*"\s*:\s*)("(?:[^"\\]|\\.)*"|[^\s,}\]]+)""", RegexOptions.IgnoreCase)]
    private static partial Regex SecretValue();

    /// <summary>JSON with a line for each member.</summary>
    public static string ArrangeJSON(string? text)
    {
        var lines = new StringBuilder();
        var level = 0;
        foreach (var letter in text ?? "")
        {
            if (letter is '}' or ']') Break(--level);
            lines.Append(letter);
            if (letter is '{' or '[') Break(++level);
            else if (letter == ',') Break(level);
        }
        return lines.ToString();

        void Break(int level) => lines.Append('\n').Append(' ', Indent * Math.Max(0, level));
    }
}
