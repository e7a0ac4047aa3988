namespace LanternMarch;

/// <summary>Shows nothing yet, but says what will be shown.</summary>
sealed class Herald : Graphic
{
    public List<Sprite> Sprites { get; set; } = [];

    protected override void Paint(Painter painter)
    {
        foreach (var sprite in Sprites) painter.Expect(sprite);
    }
}
