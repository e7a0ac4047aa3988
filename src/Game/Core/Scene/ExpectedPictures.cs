namespace LanternMarch;

/// <summary>Draws nothing, but has pictures loaded that will soon be drawn.</summary>
sealed class ExpectedPictures : Graphic
{
    public List<Sprite> Sprites { get; set; } = [];

    /// <summary>Any part of a figure stands for all of them.</summary>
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
