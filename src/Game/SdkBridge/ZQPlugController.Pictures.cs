namespace LanternMarch.ZorbePlus.Vakt;

public sealed partial class ZQPlugController
{
    /// <summary>The largest width and height of a picture for the SDK, in pixels.</summary>
    public const int TEXTURE_LIMIT = 300;

    /// <summary>The same picture in another size, within the limit.</summary>
    public static TexturePage ScaleTexture(TexturePage source, int targetWidth, int targetHeight)
    {
        var scaled = new LivePage(-1002, Math.Min(targetWidth, TEXTURE_LIMIT), Math.Min(targetHeight, TEXTURE_LIMIT)) { Version = 1 };
        var pixels = (source as LivePage)?.Pixels ?? PageFile.ReadPixels(source);
        for (var i = 0; i < scaled.Pixels.Length; i++)
        {
            var (row, column) = Math.DivRem(i / 4, scaled.Width);
            var (x, y) = ((float)column / scaled.Width * source.Width, (float)row / scaled.Height * source.Height);
            scaled.Pixels[i] = (byte)MathF.Round(float.Lerp(Between(x, (int)y, i % 4), Between(x, (int)y + 1, i % 4), y % 1));
        }
        return scaled;

        float Between(float x, int y, int channel) => float.Lerp(At((int)x, y, channel), At((int)x + 1, y, channel), x % 1);

        // Beyond the edge, its last pixel is repeated.
        byte At(int x, int y, int channel) =>
            pixels[(Math.Min(y, source.Height - 1) * source.Width + Math.Min(x, source.Width - 1)) * 4 + channel];
    }
}
