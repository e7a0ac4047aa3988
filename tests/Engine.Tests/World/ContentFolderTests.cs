namespace LanternMarch.Engine.Tests;

public sealed class ContentFolderTests
{
    [Fact]
    public void What_is_missing_is_named()
    {
        var folder = new ContentFolder(Path.Combine(Path.GetTempPath(), "nothing"));
        Assert.Contains(folder.PathOf("pictures"), Assert.Throws<InvalidDataException>(folder.Check).Message);
    }
}
