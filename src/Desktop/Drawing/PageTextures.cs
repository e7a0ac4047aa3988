using LanternMarch.Engine;
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;

namespace LanternMarch.Desktop;

/// <summary>The pages' pixels on the graphics card, loaded when first shown.</summary>
sealed class PageTextures(GraphicsDevice device) : IDisposable
{
    // A page is up to 60 MB. It gets there sooner in pieces that fit the processor's cache.
    const int PieceSize = 1 << 20;

    readonly Dictionary<TexturePage, Entry> entries = [];
    readonly byte[] piece = new byte[PieceSize];

    /// <summary>Bytes that all of them take.</summary>
    public long Size => entries.Keys.Sum(p => 4L * p.Width * p.Height);

    public Texture2D Get(TexturePage page)
    {
        if (!entries.TryGetValue(page, out var entry)) entries[page] = entry = Load(page);
        if (page is LivePage live && live.Version != entry.Version)
        {
            entry.Texture.SetData(live.Pixels);
            entry.Version = live.Version;
        }
        return entry.Texture;
    }

    Entry Load(TexturePage page)
    {
        var texture = new Texture2D(device, page.Width, page.Height);
        if (page is LivePage) return new Entry(texture);
        using var file = PageFile.Open(page);
        var rows = PieceSize / (page.Width * 4);
        for (var y = 0; y < page.Height; y += rows)
        {
            var part = new Rectangle(0, y, page.Width, Math.Min(rows, page.Height - y));
            var size = part.Width * part.Height * 4;
            file.ReadExactly(piece, 0, size);
            texture.SetData(0, part, piece, 0, size);
        }
        return new Entry(texture);
    }

    public void Dispose()
    {
        foreach (var entry in entries.Values) entry.Texture.Dispose();
    }

    sealed class Entry(Texture2D texture)
    {
        public Texture2D Texture { get; } = texture;
        public int Version { get; set; } = -1;
    }
}
