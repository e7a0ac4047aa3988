namespace LanternMarch.Engine;

/// <summary>
/// The letters drawn so far for the window's present size, on pages that are added as texts need them. Those of the size before are
/// wiped and used again: a window that is pulled larger asks for new letters in every picture.
/// </summary>
sealed class GlyphAtlas(float density, IReadOnlyList<LivePage> oldPages)
{
    // No larger: making a page delays the picture, and each new letter sends its whole page to the graphics card again.
    const int PageWidth = 1024, PageHeight = 512;

    /// <summary>Steps of a pixel in which letters stand, so that they are sharp and yet evenly spaced.</summary>
    internal const int Steps = 4;

    static readonly WorldLocal<GlyphAtlas?> running = new();

    readonly Dictionary<(FontFile, float Size, float Outline), GlyphSheet> sheets = [];
    readonly List<LivePage> pages = [];
    int x, y, rowHeight;

    internal static GlyphAtlas Running
    {
        get
        {
            ref var atlas = ref running.Value;
            var density = PixelGrid.Current.PerReferencePixel;
            if (atlas?.Density != density) atlas = new GlyphAtlas(density, atlas?.Pages ?? []);
            return atlas;
        }
    }

    /// <summary>Pixels of the window in a reference pixel. With another size of the window all letters are drawn anew.</summary>
    float Density { get; } = density;

    internal IReadOnlyList<LivePage> Pages => pages;

    internal GlyphPicture Blank { get; } = new(null, default, 0, 0);

    /// <summary>Size and outline are in pixels of the window.</summary>
    internal GlyphSheet Sheet(FontFile font, float size, float outline)
    {
        if (sheets.TryGetValue((font, size, outline), out var sheet)) return sheet;
        return sheets[(font, size, outline)] = new GlyphSheet(this, font, size, outline);
    }

    internal GlyphPicture Place(Coverage drawn)
    {
        // One empty pixel around each letter keeps its neighbours out when it is drawn scaled.
        if (x + drawn.Width + 1 > PageWidth) (x, y, rowHeight) = (1, y + rowHeight + 1, 0);
        if (pages.Count == 0 || y + drawn.Height + 1 > PageHeight) AddPage();
        var page = pages[^1];
        var source = new PixelRect(x, y, Math.Min(drawn.Width, PageWidth - 2), Math.Min(drawn.Height, PageHeight - 2));
        Copy(drawn, page, source);
        x += source.Width + 1;
        rowHeight = Math.Max(rowHeight, source.Height);
        return new GlyphPicture(page, source, drawn.Left, drawn.Top);
    }

    void AddPage()
    {
        if (pages.Count < oldPages.Count) Array.Clear(oldPages[pages.Count].Pixels);
        pages.Add(pages.Count < oldPages.Count ? oldPages[pages.Count] : new LivePage(-1 - pages.Count, PageWidth, PageHeight));
        (x, y, rowHeight) = (1, 1, 0);
    }

    static void Copy(Coverage drawn, LivePage page, PixelRect to)
    {
        for (var row = 0; row < to.Height; row++)
            for (var column = 0; column < to.Width; column++)
                page.Pixels.AsSpan(((to.Y + row) * PageWidth + to.X + column) * 4, 4).Fill(drawn.Pixels[row * drawn.Width + column]);
        page.Version++;
    }
}
