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
        var rich = new RichText(text);
        while (rich.Next(out var character))
            if (!char.IsHighSurrogate(character)) ends.Add(text.Length - rich.Left);
    }

    internal string Mix(string from, string to, float share)
    {
        var letters = Math.Clamp((int)MathF.Round(share * (ends.Count - 1)), 0, ends.Count - 1);
        if (letters == ends.Count - 1) return text;
        if (letters != shown) beginning = text[..ends[letters]];
        shown = letters;
        return beginning;
    }
}
