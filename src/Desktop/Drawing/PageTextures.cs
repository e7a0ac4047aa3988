using System.Diagnostics;
using LanternMarch.Engine;
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;

namespace LanternMarch.Desktop;

/// <summary>
/// The pages' pixels on the graphics card: there as long as they are shown, and a while longer. One that is shown without notice
/// is loaded at once, which the player may see; one that is expected comes in pieces, a few with each picture.
/// </summary>
sealed class PageTextures(GraphicsDevice device) : IDisposable
{
    /// <summary>For how many pictures a page stays after it was last shown: half a minute of them.</summary>
    const int PicturesKept = 1800;

    /// <summary>How long expected pages may load during each picture.</summary>
    const double LoadingMilliseconds = 3;

    readonly Dictionary<TexturePage, Entry> entries = [];
    readonly List<Entry> loading = [];
    int pictures;

    /// <summary>Bytes that all of them take.</summary>
    public long Size => entries.Keys.Sum(p => 4L * p.Width * p.Height);

    /// <summary>
    /// Loads what a picture is about to show, a piece of each page in turn: while one gets to the graphics card, those of the others are
    /// unpacked.
    /// </summary>
    public void Load(ReadOnlySpan<Stretch> picture)
    {
        // Left over if a page of the last picture couldn't be read.
        loading.Clear();
        foreach (ref readonly var part in picture)
            // Pages without a file are made while running.
            if (part.Page.File != "" && Find(part.Page) is { IsLoaded: false } entry && !loading.Contains(entry)) loading.Add(entry);
        for (; loading.Count > 0; loading.RemoveAll(entry => entry.IsLoaded))
            foreach (var entry in loading) LoadPiece(entry);
    }

    public Texture2D Get(TexturePage page)
    {
        var entry = Find(page);
        while (!entry.IsLoaded) LoadPiece(entry);
        if (page is LivePage live && live.Version != entry.Version)
        {
            entry.Texture.SetData(live.Pixels);
            entry.Version = live.Version;
        }
        return entry.Texture;
    }

    /// <summary>To be called after each picture, with the pages that the next ones may need.</summary>
    public void EndPicture(IReadOnlyList<TexturePage> expected)
    {
        pictures++;
        LoadAhead(expected);
        foreach (var (page, entry) in entries)
        {
            if (pictures - entry.LastUse <= PicturesKept) continue;
            entry.Dispose();
            entries.Remove(page);
        }
    }

    void LoadAhead(IReadOnlyList<TexturePage> expected)
    {
        var begun = Stopwatch.GetTimestamp();
        foreach (var page in expected)
            // Find makes the texture: for a large page, that alone may take up the time.
            for (var entry = Find(page); !entry.IsLoaded; LoadPiece(entry))
                if (Stopwatch.GetElapsedTime(begun).TotalMilliseconds > LoadingMilliseconds) return;
    }

    Entry Find(TexturePage page)
    {
        if (!entries.TryGetValue(page, out var entry))
            entries[page] = entry = new Entry(page, new Texture2D(device, page.Width, page.Height));
        entry.LastUse = pictures;
        return entry;
    }

    static void LoadPiece(Entry entry)
    {
        var (pixels, rows) = entry.Reader!.Take();
        var part = new Rectangle(0, entry.LoadedRows, entry.Texture.Width, rows);
        entry.Texture.SetData(0, part, pixels, 0, part.Width * rows * 4);
        entry.LoadedRows += rows;
        if (entry.LoadedRows == entry.Texture.Height) entry.EndReading();
    }

    public void Dispose()
    {
        foreach (var entry in entries.Values) entry.Dispose();
    }

    sealed class Entry(TexturePage page, Texture2D texture) : IDisposable
    {
        public Texture2D Texture { get; } = texture;

        /// <summary>Where the next piece comes from; null once all is there, and for a page that is made while running.</summary>
        public PageReader? Reader { get; private set; } = page is LivePage ? null : new(page);
        public int LoadedRows { get; set; }
        public bool IsLoaded => Reader == null;
        public int Version { get; set; } = -1;
        public int LastUse { get; set; }

        public void EndReading()
        {
            Reader?.Dispose();
            Reader = null;
        }

        public void Dispose()
        {
            Texture.Dispose();
            EndReading();
        }
    }
}
