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
    // A page is up to 10 MB. It gets there sooner in pieces that fit the processor's cache.
    const int PieceSize = 1 << 20;

    /// <summary>How many pictures a page may be out of sight: half a minute of them.</summary>
    const int Patience = 1800;

    /// <summary>Milliseconds of each picture that expected pages may take.</summary>
    const double Leisure = 3;

    readonly Dictionary<TexturePage, Entry> entries = [];
    readonly byte[] piece = new byte[PieceSize];
    int pictures;

    /// <summary>Bytes that all of them take.</summary>
    public long Size => entries.Keys.Sum(p => 4L * p.Width * p.Height);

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
            if (pictures - entry.LastUse <= Patience) continue;
            entry.Dispose();
            entries.Remove(page);
        }
    }

    void LoadAhead(IReadOnlyList<TexturePage> expected)
    {
        var begun = Stopwatch.GetTimestamp();
        foreach (var page in expected)
            // To make room for a large page takes a while by itself: the next one may have to wait.
            for (var entry = Find(page); !entry.IsLoaded; LoadPiece(entry))
                if (Stopwatch.GetElapsedTime(begun).TotalMilliseconds > Leisure) return;
    }

    Entry Find(TexturePage page)
    {
        if (!entries.TryGetValue(page, out var entry))
            entries[page] = entry = new Entry(page, new Texture2D(device, page.Width, page.Height));
        entry.LastUse = pictures;
        return entry;
    }

    void LoadPiece(Entry entry)
    {
        var (width, height) = (entry.Texture.Width, entry.Texture.Height);
        var part = new Rectangle(0, entry.LoadedRows, width, Math.Min(PieceSize / (width * 4), height - entry.LoadedRows));
        var size = part.Width * part.Height * 4;
        entry.File!.ReadExactly(piece, 0, size);
        entry.Texture.SetData(0, part, piece, 0, size);
        entry.LoadedRows += part.Height;
        if (entry.IsLoaded) entry.File.Dispose();
    }

    public void Dispose()
    {
        foreach (var entry in entries.Values) entry.Dispose();
    }

    sealed class Entry(TexturePage page, Texture2D texture) : IDisposable
    {
        public Texture2D Texture { get; } = texture;

        /// <summary>Where the next piece comes from; null for a page that is made while running.</summary>
        public Stream? File { get; } = page is LivePage ? null : PageFile.Open(page);
        public int LoadedRows { get; set; }
        public bool IsLoaded => File == null || LoadedRows == Texture.Height;
        public int Version { get; set; } = -1;
        public int LastUse { get; set; }

        public void Dispose()
        {
            Texture.Dispose();
            File?.Dispose();
        }
    }
}
