using System.Collections.Immutable;
using System.Numerics;

namespace LanternMarch.Engine;

/// <summary>
/// A picture on a page of the atlas. All sizes are in reference pixels (the 1280 x 720 screen),
/// measured from the upper left corner of the whole picture; the page may hold it finer.
/// </summary>
public sealed class Sprite
{
    /// <summary>Eighty reference pixels are one unit of the world.</summary>
    public const float PixelsPerUnit = 80;

    public required string Name { get; init; }
    public required TexturePage Page { get; init; }

    /// <summary>The part of the page that holds the picture's visible part, in the page's own pixels.</summary>
    public required PixelRect Source { get; init; }

    public required Vector2 Size { get; init; }

    /// <summary>Where the visible part lies within the picture, and how large it is.</summary>
    public Vector2 TrimOffset { get; init; }
    public required Vector2 TrimSize { get; init; }

    /// <summary>The point that is laid on the drawing position: a joint, a grip, the feet; the middle if the source names none.</summary>
    public required Vector2 Pivot { get; init; }

    /// <summary>What does not stretch when the picture is drawn larger; zero for pictures that are scaled whole.</summary>
    public Margins Slice { get; init; }

    /// <summary>
    /// Of a wide picture that tiles: how far each of its columns is clear from the whole picture's top. What is clear needn't be drawn,
    /// and that is half of a range of hills. Empty for others.
    /// </summary>
    public ImmutableArray<float> Skyline { get; init; } = [];
}

public readonly record struct PixelRect(int X, int Y, int Width, int Height);

public readonly record struct Margins(float Left, float Top, float Right, float Bottom);

/// <summary>One texture. The host loads its pixels when it draws; logic knows only its size.</summary>
public class TexturePage(int index, string file, int width, int height)
{
    public int Index { get; } = index;
    public string File { get; } = file;
    public int Width { get; } = width;
    public int Height { get; } = height;
}

/// <summary>A texture whose pixels (premultiplied, four bytes each) are made while running, such as a page of letters.</summary>
public sealed class LivePage(int index, int width, int height) : TexturePage(index, "", width, height)
{
    public byte[] Pixels { get; } = new byte[width * height * 4];

    /// <summary>Counts up with every change, so that the host knows when to take the pixels anew.</summary>
    public int Version { get; set; }
}
