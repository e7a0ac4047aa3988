using System.Buffers.Binary;
using System.Collections.Concurrent;
using System.Collections.Immutable;
using System.Globalization;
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
    readonly float perEm, thickness;

    // Filled 256 characters at a time as texts ask for them; filling one twice does no harm.
    readonly Letterform[]?[] forms = new Letterform[]?[256];

    FontFile(string path)
    {
        var file = File.ReadAllBytes(path);
        info = (IsWhole(file) ? CreateFont(file, 0) : null) ?? throw new EndOfStreamException($"'{path}' is no whole font.");
        perEm = stbtt_ScaleForMappingEmToPixels(info, 1);
        thickness = MeasureStroke();
    }

    /// <summary>Whether all tables lie within the file. The library doesn't ask, and would read on beyond its end: that ends the program.</summary>
    static bool IsWhole(ReadOnlySpan<byte> file)
    {
        const int HeaderSize = 12, EntrySize = 16;
        if (file.Length < HeaderSize) return false;
        var end = HeaderSize + EntrySize * BinaryPrimitives.ReadUInt16BigEndian(file[4..]);
        if (file.Length < end) return false;
        for (var entry = HeaderSize; entry < end; entry += EntrySize)
        {
            var (start, size) = (BinaryPrimitives.ReadUInt32BigEndian(file[(entry + 8)..]), BinaryPrimitives.ReadUInt32BigEndian(file[(entry + 12)..]));
            if ((long)start + size > file.Length) return false;
        }
        return true;
    }

    internal static FontFile Of(Weight weight) => At(World.Current.Content.PathOf(NameOf(weight)));
    internal static FontFile At(string path) => files.GetOrAdd(path, path => new Lazy<FontFile>(() => new FontFile(path))).Value;
    internal static string NameOf(Weight weight) => $"fonts/{names[(int)weight]}.ttf";

    internal Letterform this[char letter] => (forms[letter >> 8] ??= ReadForms(letter & 0xFF00))[letter & 0xFF];

    Letterform[] ReadForms(int first)
    {
        var read = new Letterform[256];
        for (var i = 0; i < read.Length; i++) read[i] = ReadForm((char)(first + i));
        return read;
    }

    Letterform ReadForm(char letter)
    {
        if (!Has(letter)) letter = StandIn(letter);
        if (letter == '\0') return default;
        int advance, bearing;
        var glyph = stbtt_FindGlyphIndex(info, letter);
        stbtt_GetGlyphHMetrics(info, glyph, &advance, &bearing);
        return new Letterform((ushort)glyph, advance * perEm);
    }

    internal bool Has(char letter) => stbtt_FindGlyphIndex(info, letter) != 0;

    /// <summary>What shows for a letter that the typeface lacks: a box, unless it is a space or never shows.</summary>
    static char StandIn(char letter) => char.GetUnicodeCategory(letter) switch
    {
        _ when char.IsWhiteSpace(letter) => ' ',
        UnicodeCategory.Control or UnicodeCategory.Format or UnicodeCategory.NonSpacingMark => '\0',
        // The second half of one that takes two characters.
        _ when char.IsLowSurrogate(letter) => '\0',
        _ => '□',
    };

    /// <summary>Draws a letter's coverage; shift, below 1, moves it right by a part of a pixel.</summary>
    internal Coverage Draw(int glyph, float pixelsPerEm, float shift)
    {
        int left, bottom, right, top;
        stbtt_vertex* points;
        var count = stbtt_GetGlyphShape(info, glyph, &points);
        if (count == 0) return new Coverage(0, 0, 0, 0);
        stbtt_GetGlyphBox(info, glyph, &left, &bottom, &right, &top);
        var outline = new Span<stbtt_vertex>(points, count);
        var fit = new StrokeFit(outline, 1 / perEm, bottom, top, pixelsPerEm, thickness);
        fit.Move(outline);

        var across = pixelsPerEm * perEm;
        var (from, to) = ((int)MathF.Floor(left * across + shift), (int)MathF.Ceiling(right * across + shift));
        var drawn = new Coverage(from, -fit.Edges.Top, to - from, fit.Edges.Top - fit.Edges.Bottom);
        fixed (byte* pixels = drawn.Pixels)
        {
            var picture = new stbtt__bitmap { w = drawn.Width, h = drawn.Height, stride = drawn.Width, pixels = pixels };
            stbtt_Rasterize(&picture, 0.35f, points, count, across, 1f / StrokeFit.Steps, shift, 0, drawn.Left, drawn.Top, 1, null, false);
        }
        stbtt_FreeShape(info, points);
        return drawn;
    }

    /// <summary>The thickness of its strokes in ems, measured on a vowel that is a single stroke.</summary>
    float MeasureStroke()
    {
        int left, bottom, right, top;
        stbtt_GetGlyphBox(info, stbtt_FindGlyphIndex(info, 'ㅡ'), &left, &bottom, &right, &top);
        return (top - bottom) * perEm;
    }
}

/// <summary>A character's shape in the font, and how far it moves the pen, in ems.</summary>
readonly record struct Letterform(ushort Glyph, float Advance);
