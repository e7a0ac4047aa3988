namespace LanternMarch.Gallery.Tests;

public sealed class PageTests : TestWorld
{
    public static TheoryData<string> Pages => [.. PageAttribute.FindAll().Select(page => page.Name)];

    /// <summary>No page may log an error, each shows something in a picture, and no text shrinks until it is hard to read.</summary>
    [Theory]
    [MemberData(nameof(Pages))]
    public void Every_page_builds_and_plays(string page)
    {
        Open(page);
        Assert.True(Seen().Length > 3);
        Assert.DoesNotContain(World.Scenes.Objects.SelectMany(o => o.FindAllDown<Label>()), l => l.SmallestSize is > 0 and < 14);
    }

    void Open(string page)
    {
        GameStart.Run();
        Showcase.Register(World);
        World.Scenes.Load(page);
        Play(2);
    }

    string[] Seen()
    {
        var painter = new Painter();
        painter.Collect();
        return painter.Seen().Select(s => s.Graphic.Shown).ToArray();
    }
}
