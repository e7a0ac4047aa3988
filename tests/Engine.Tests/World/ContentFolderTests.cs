/*
 * Checks that missing or incomplete content is refused with an exception that fits: a folder
 * without its contents by the path it lacks, a typeface by the end of its file.
 */
namespace LanternMarch.Engine.Tests;

public sealed class ContentFolderTests
{
    [Fact]
    public void What_is_missing_is_named()
    {
        var folder = new ContentFolder(Path.Combine(Path.GetTempPath(), "nothing"));
        Assert.Contains(folder.PathOf("pictures"), Assert.Throws<InvalidDataException>(folder.Check).Message);
    }

    /// <summary>Reading on beyond its end would end the program without a word.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(100)]
    [InlineData(1_000_000)]
    public void A_typeface_that_was_cut_off_is_refused(int kept)
    {
        var path = Path.GetTempFileName();
        // Keeps the first bytes of a real typeface, which must be longer than the largest count
        // here, or the range itself would throw.
        File.WriteAllBytes(path, ContentFolder.Nearest.Read(FontFile.NameOf(Weight.Regular))[..kept]);
        Assert.Throws<EndOfStreamException>(() => FontFile.At(path));
        File.Delete(path);
    }
}
