using LanternMarch.Engine;

namespace LanternMarch.Desktop.Tests;

public sealed class PageReaderTests
{
    [Theory]
    [InlineData(0)]
    [InlineData(4)]
    [InlineData(500)]
    public void A_page_that_is_missing_or_damaged_is_named(int kept)
    {
        var page = new TexturePage(0, Path.GetTempFileName(), 32, 32);
        var pixels = new byte[32 * 32 * 4];
        Random.Shared.NextBytes(pixels);
        PageFile.Write(page.File, page.Width, page.Height, pixels);
        using (var file = File.OpenWrite(page.File)) file.SetLength(kept);
        if (kept == 0) File.Delete(page.File);
        using var reader = new PageReader(page);
        Assert.Contains(page.File, Assert.Throws<InvalidDataException>(() => reader.Take()).Message);
        // Windows keeps a file that is open.
        if (!OperatingSystem.IsWindows()) File.Delete(page.File);
    }

    /// <summary>A folder is refused like a file without the right to it.</summary>
    [Fact]
    public void A_page_that_may_not_be_read_is_named()
    {
        var folder = Directory.CreateTempSubdirectory();
        using var reader = new PageReader(new TexturePage(0, folder.FullName, 32, 32));
        Assert.Contains(folder.FullName, Assert.Throws<InvalidDataException>(() => reader.Take()).Message);
        folder.Delete();
    }
}
