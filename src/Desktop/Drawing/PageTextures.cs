using LanternMarch.Engine;
using Microsoft.Xna.Framework.Graphics;

namespace LanternMarch.Desktop;

/// <summary>The pages' pixels on the graphics card. A page is loaded when first shown, or before that in the background.</summary>
sealed class PageTextures(GraphicsDevice device) : IDisposable
{
    readonly Dictionary<TexturePage, Entry> entries = [];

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
        var entry = new Entry(new Texture2D(device, page.Width, page.Height));
        if (page is not LivePage) entry.Texture.SetData(PageFile.ReadPixels(page));
        return entry;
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
