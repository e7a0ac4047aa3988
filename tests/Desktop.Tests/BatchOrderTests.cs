namespace LanternMarch.Desktop.Tests;

public sealed class BatchOrderTests : TestWorld
{
    /// <summary>A crowd of pictures from three pages, each of which lies on some and under others.</summary>
    [Fact]
    public void Fewer_calls_leave_the_picture_as_it_was()
    {
        new SceneObject("Camera").Add<Camera>();
        var random = new Random(1);
        var pages = Enumerable.Range(0, 3).Select(i => new TexturePage(i, "", 64, 64)).ToArray();
        for (var i = 0; i < 300; i++)
        {
            var sprite = new Sprite
            {
                Name = $"{i}", Page = pages[random.Next(3)], Source = new(0, 0, 64, 64),
                Size = new(64), TrimSize = new(64), Pivot = new(32),
            };
            new SceneObject(sprite.Name) { LocalPosition = new(random.Next(-70, 70) * 0.1f, random.Next(-40, 40) * 0.1f, 0) }
                .Add<SpriteGraphic>(g => g.Sprite = sprite);
        }
        var painter = new Painter();
        painter.Collect();

        var arranged = new BatchOrder().Arrange(painter.Vertices, painter.Stretches).ToArray();
        var order = arranged.SelectMany(s => Enumerable.Range(s.First, s.Count)).ToArray();
        Assert.Equal(Enumerable.Range(0, 300), order.Order());
        for (var above = 0; above < order.Length; above++)
            for (var below = 0; below < above; below++)
                Assert.True(order[below] < order[above] || !Box(order[below]).Overlaps(Box(order[above])),
                    $"{order[above]} slipped under {order[below]}");
        Assert.True(Calls(arranged) < Calls(painter.Stretches.ToArray()) / 3);

        Box Box(int quad) => new(painter.Vertices[quad * 4 + 3].Position, painter.Vertices[quad * 4 + 1].Position);
    }

    static int Calls(Stretch[] stretches) => 1 + stretches.Zip(stretches.Skip(1)).Count(pair => pair.First.Page != pair.Second.Page);
}
