using System.Globalization;

namespace LanternMarch.Engine;

/// <summary>A character as it will stand in a text, with what its tags say of it.</summary>
struct Letter
{
    internal char Char;
    internal FontFile Font;
    internal Letterform Form;
    internal float Size;
    internal Colour? Colour;

    /// <summary>The pen's way from the start of the line.</summary>
    internal float X;

    internal readonly float Advance => Form.Advance * Size;
}

/// <summary>
/// Takes a text with its tags apart: color (a name or #rrggbb), size and b, each closed again. What only looks like a tag
/// is shown as it stands.
/// </summary>
ref struct RichText(ReadOnlySpan<char> text, float size = 1, Weight weight = Weight.Regular, bool takesTags = true)
{
    record struct Look(char Tag, float Size, Weight Weight, Colour? Colour);

    ReadOnlySpan<char> rest = text;
    Look look = new('\0', size, weight, null);
    Stack<Look>? outer;

    /// <summary>Characters that are still to be read, tags included.</summary>
    internal readonly int Left => rest.Length;

    internal bool Next(out char character)
    {
        while (takesTags && rest.Length > 0 && rest[0] == '<' && TakeTag()) { }
        character = rest.Length > 0 ? rest[0] : default;
        if (rest.Length == 0) return false;
        rest = rest[1..];
        return true;
    }

    /// <summary>A character in the look that now holds.</summary>
    internal readonly Letter Make(char c)
    {
        var font = FontFile.Of(look.Weight);
        return new Letter { Char = c, Font = font, Form = c < ' ' ? default : font[c], Size = look.Size, Colour = look.Colour };
    }

    bool TakeTag()
    {
        var end = rest.IndexOf('>');
        if (end < 0 || !Apply(rest[1..end])) return false;
        rest = rest[(end + 1)..];
        return true;
    }

    bool Apply(ReadOnlySpan<char> tag) => tag switch
    {
        "b" => Open(look with { Tag = 'b', Weight = look.Weight == Weight.Regular ? Weight.Bold : Weight.ExtraBold }),
        "/b" => Close('b'),
        "/color" => Close('c'),
        "/size" => Close('s'),
        _ when tag.StartsWith("color=") => Colours.TryRead(Value(tag), out var colour) && Open(look with { Tag = 'c', Colour = colour }),
        _ when tag.StartsWith("size=") =>
            float.TryParse(Value(tag), CultureInfo.InvariantCulture, out var size) && size > 0 &&
            Open(look with { Tag = 's', Size = Math.Min(size, Canvas.ScreenSize.Y) }),
        _ => false,
    };

    static ReadOnlySpan<char> Value(ReadOnlySpan<char> tag) => tag[(tag.IndexOf('=') + 1)..].Trim('"');

    bool Open(Look inner)
    {
        (outer ??= []).Push(look);
        look = inner;
        return true;
    }

    bool Close(char tag)
    {
        if (look.Tag != tag) return false;
        look = outer!.Pop();
        return true;
    }
}
