using System.Text;

namespace LanternMarch.Engine;

/// <summary>The beginnings of a text, cut between letters and never inside a mark such as "&lt;color=red&gt;".</summary>
sealed class TypedText
{
    readonly string text;

    // Where each letter ends in the text.
    readonly List<int> ends = [0];
    int shown;
    string beginning = "";

    internal TypedText(string text)
    {
        this.text = text;
        for (var i = 0; i < text.Length;)
        {
            var mark = MarkLength(text.AsSpan(i));
            if (mark == 0) ends.Add(i += char.IsSurrogatePair(text, i) ? 2 : 1);
            else i += mark;
        }
    }

    internal string Mix(string from, string to, float share)
    {
        var letters = Math.Clamp((int)MathF.Round(share * (ends.Count - 1)), 0, ends.Count - 1);
        if (letters == ends.Count - 1) return text;
        if (letters != shown) beginning = Close(text[..ends[letters]]);
        shown = letters;
        return beginning;
    }

    static int MarkLength(ReadOnlySpan<char> text)
    {
        if (text.Length < 3 || text[0] != '<' || text[1] != '/' && !char.IsAsciiLetter(text[1])) return 0;
        var end = text[1..].IndexOfAny('<', '>') + 1;
        return end > 0 && text[end] == '>' ? end + 1 : 0;
    }

    /// <summary>Closes the marks that are still open.</summary>
    static string Close(string cut)
    {
        var open = new Stack<string>();
        for (var i = 0; i < cut.Length; i++)
        {
            var length = MarkLength(cut.AsSpan(i));
            if (length == 0) continue;
            if (cut[i + 1] != '/') open.Push(cut.Substring(i + 1, length - 2).Split('=', ' ')[0]);
            else open.TryPop(out _);
            i += length - 1;
        }
        var closed = new StringBuilder(cut);
        foreach (var name in open) closed.Append("</").Append(name).Append('>');
        return closed.ToString();
    }
}
