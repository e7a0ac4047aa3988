namespace LanternMarch;

/// <summary>Draws nothing, but has the desktop load pictures that will soon be drawn: the first frame with them doesn't halt.</summary>
sealed class ExpectedPictures : Graphic
{
    public List<Sprite> Sprites { get; set; } = [];

    /// <summary>One part of a figure is enough to expect: all its parts lie on the same page.</summary>
    public static Sprite PartOf(string figure)
    {
        var content = World.Current.Content;
        return content.Sprites.Find(content.Skeletons[figure].Slots[0].Own[0].Sprite)!;
    }

    protected override void Paint(Painter painter)
    {
        foreach (var sprite in Sprites) painter.Expect(sprite);
    }
}
