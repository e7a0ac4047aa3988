namespace LanternMarch.Engine;

/// <summary>The beginnings of a text, cut between letters and never inside a tag such as "&lt;color=red&gt;".</summary>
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
            var tag = TagLength(text.AsSpan(i));
            if (tag == 0) ends.Add(i += char.IsSurrogatePair(text, i) ? 2 : 1);
            else i += tag;
        }
    }

    internal string Mix(string from, string to, float share)
    {
        var letters = Math.Clamp((int)MathF.Round(share * (ends.Count - 1)), 0, ends.Count - 1);
        if (letters == ends.Count - 1) return text;
        if (letters != shown) beginning = text[..ends[letters]];
        shown = letters;
        return beginning;
    }

    static int TagLength(ReadOnlySpan<char> text)
    {
        var end = text.IndexOf('>');
        if (text[0] != '<' || end < 0) return 0;
        return text[1..end] is "b" or "/b" or "/color" or "/size" || text.StartsWith("<color=") || text.StartsWith("<size=") ? end + 1 : 0;
    }
}
