using System.Collections.Concurrent;
using System.Collections.Immutable;
using StbTrueTypeSharp;
using static StbTrueTypeSharp.StbTrueType;

namespace LanternMarch.Engine;

public enum Weight { Regular, Bold, ExtraBold }

/// <summary>One weight of the typeface. Read once and never changed, so all worlds share it.</summary>
sealed unsafe class FontFile
{
    static readonly ConcurrentDictionary<string, Lazy<FontFile>> files = new();
    static readonly ImmutableArray<string> names = ["NanumGothic_400Regular", "NanumGothic_700Bold", "NanumGothic_800ExtraBold"];

    readonly stbtt_fontinfo info;
    readonly float perEm;

    // Filled 256 characters at a time as texts ask for them; filling one twice does no harm.
    readonly Letterform[]?[] forms = new Letterform[]?[256];

    FontFile(string path)
    {
        if (!File.Exists(path)) throw new FileNotFoundException($"The typeface '{path}' is missing: build the content.");
        info = CreateFont(File.ReadAllBytes(path), 0) ?? throw new InvalidDataException($"'{path}' is no font.");
        perEm = stbtt_ScaleForMappingEmToPixels(info, 1);
    }

    internal static FontFile Of(Weight weight) => files.GetOrAdd(
        World.Current.Content.PathOf($"fonts/{names[(int)weight]}.ttf"), path => new Lazy<FontFile>(() => new FontFile(path))).Value;

    internal Letterform this[char letter] => (forms[letter >> 8] ??= ReadForms(letter & 0xFF00))[letter & 0xFF];

    Letterform[] ReadForms(int first)
    {
        var read = new Letterform[256];
        for (var i = 0; i < read.Length; i++)
        {
            int advance, bearing;
            var glyph = stbtt_FindGlyphIndex(info, first + i);
            stbtt_GetGlyphHMetrics(info, glyph, &advance, &bearing);
            read[i] = new Letterform((ushort)glyph, advance * perEm, Lift((char)(first + i), glyph));
        }
        return read;
    }

    /// <summary>Some Latin letters of this typeface lie below their line and count on hinting to raise them.</summary>
    float Lift(char letter, int glyph)
    {
        if (!char.IsAsciiLetter(letter) || "Qgjpqy".Contains(letter)) return 0;
        int left, bottom, right, top;
        stbtt_GetGlyphBox(info, glyph, &left, &bottom, &right, &top);
        return bottom * perEm < -0.03f ? -bottom * perEm : 0;
    }

    /// <summary>Draws a letter's coverage; shift, below 1, moves it right by a part of a pixel.</summary>
    internal Coverage Draw(int glyph, float pixelsPerEm, float shift)
    {
        int left, top, right, bottom;
        var scale = pixelsPerEm * perEm;
        stbtt_GetGlyphBitmapBoxSubpixel(info, glyph, scale, scale, shift, 0, &left, &top, &right, &bottom);
        var drawn = new Coverage(left, top, right - left, bottom - top);
        if (drawn.Pixels.Length > 0)
            fixed (byte* pixels = drawn.Pixels)
                stbtt_MakeGlyphBitmapSubpixel(info, pixels, drawn.Width, drawn.Height, drawn.Width, scale, scale, shift, 0, glyph);
        return drawn;
    }
}

/// <summary>A character's shape in the font, how far it moves the pen, and how much it is raised, in ems.</summary>
readonly record struct Letterform(ushort Glyph, float Advance, float Lift);
