namespace LanternMarch;

public static partial class ExtentionMethod
{
    /// <summary>A texture of that picture alone, or its own where it fills one. The pixels come from the disk.</summary>
    public static TexturePage TextureFromSprite(this Sprite sprite)
    {
        var (page, source) = (sprite.Page, sprite.Source);
        if (source.Width == page.Width) return page;
        var own = new LivePage(-1001, source.Width, source.Height) { Version = 1 };
        var (all, row) = (PageFile.ReadPixels(page), source.Width * 4);
        for (var y = 0; y < source.Height; y++)
            all.AsSpan(((source.Y + y) * page.Width + source.X) * 4, row).CopyTo(own.Pixels.AsSpan(y * row));
        return own;
    }
}
