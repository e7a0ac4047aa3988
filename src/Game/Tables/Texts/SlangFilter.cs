namespace LanternMarch;

/// <summary>Finds banned words in any case, at each place the longest that starts there.</summary>
public sealed class SlangFilter
{
    readonly SlangNode root = new();

    public void AddSlang(string? slang)
    {
        if (StringTools.IsEmpty(slang)) return;
        var node = root;
        foreach (var ch in ConversionString(slang)) node = node.AddChild(ch);
        node.IsLeafNode = true;
    }

    /// <summary>The text with every banned word starred out.</summary>
    public string Filter(string original)
    {
        var upper = ConversionString(original);
        var masked = original;
        for (var i = 0; i < upper.Length;)
        {
            var length = Match(upper.AsSpan(i));
            if (length > 0) masked = Replace(masked.ToCharArray(), i, length);
            i += Math.Max(length, 1);
        }
        return masked;
    }

    public static string Replace(char[] charArray, int start, int count)
    {
        charArray.AsSpan(start, count).Fill('*');
        return new string(charArray);
    }

    public bool CheckSlang(string original)
    {
        var upper = ConversionString(original);
        for (var i = 0; i < upper.Length; i++)
            if (Match(upper.AsSpan(i)) > 0) return true;
        return false;
    }

    /// <summary>Banned words are kept so, and a text is compared so.</summary>
    public static string ConversionString(string text) => text.ToUpperInvariant();

    /// <summary>The length of the longest banned word at the start of an upper-case text, 0 if there is none.</summary>
    public int Match(ReadOnlySpan<char> text)
    {
        var longest = 0;
        var node = root;
        for (var i = 0; i < text.Length && node.FindChild(text[i]) is { } child; i++)
        {
            node = child;
            if (node.IsLeafNode) longest = i + 1;
        }
        return longest;
    }
}

/// <summary>The words that share a beginning.</summary>
sealed class SlangNode
{
    readonly Dictionary<char, SlangNode> children = [];

    /// <summary>A word ends here, though longer ones may go on.</summary>
    public bool IsLeafNode { get; set; }

    public SlangNode AddChild(char ch) => FindChild(ch) ?? (children[ch] = new SlangNode());
    public SlangNode? FindChild(char ch) => children.GetValueOrDefault(ch);
}
