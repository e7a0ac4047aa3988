/*
 * Checks the quads that a sprite graphic makes of its sprite: placing by pivot, flipping,
 * stretched margins, tiling, partial filling and the passing shine. Each test makes one graphic,
 * changes its settings and reads the corners of the next picture. Expected places are in reference
 * pixels, with y growing upwards.
 */
using System.Numerics;

namespace LanternMarch.Engine.Tests;

public class SpriteGraphicTests : PaintedWorld
{
    SpriteGraphic Make(Sprite sprite) => new SceneObject("it").Add<SpriteGraphic>(g => g.Sprite = sprite);

    [Fact]
    public void The_pivot_lies_on_the_objects_place_also_when_flipped_turned_and_trimmed()
    {
        var graphic = Make(new Sprite
        {
            Name = "trimmed", Page = Page, Source = new(16, 32, 60, 120), Size = new(100, 100),
            TrimOffset = new(10, 20), TrimSize = new(30, 60), Pivot = new(10, 80),
        });
        // Trim and pivot are measured from the top left: the left edge is 10 - 10 = 0, the top 80
        // - 20 = 60 and the bottom 80 - (20 + 60) = 0. The source has twice the pixels, which
        // changes the texture places and not the size.
        Assert.Equal(["0,0,30,60"], Quads());
        Assert.Equal([new(16, 32), new(76, 32), new(76, 152), new(16, 152)], Painter.Vertices.ToArray().Select(v => v.Texture * 256));
        graphic.FlipX = true;
        Assert.Equal(["-30,0,0,60"], Quads());
        graphic.FlipY = true;
        // The half turn mirrors x about the object once more and so undoes FlipX, while FlipY
        // still holds.
        graphic.Object.LocalTurn = 180;
        Assert.Equal(["0,-60,30,0"], Quads());
        graphic.Size = new(200, 100);
        Assert.Equal(["0,-60,60,0"], Quads());
    }

    [Fact]
    public void Margins_keep_their_size_while_there_is_room()
    {
        var graphic = Make(MakeSprite("frame", 40, 40, slice: new Margins(16, 10, 12, 14)));
        Assert.Single(Quads());
        graphic.Size = new(100, 60);
        var quads = Quads();
        Assert.Equal(9, quads.Length);
        // Left 16, top 10, right 12 and bottom 14 stay as they are, and the middle takes up the
        // rest.
        Assert.Equal(("-50,20,-34,30", "-34,-16,38,20", "38,-30,50,-16"), (quads[0], quads[4], quads[8]));
        // Left and right need 28 but have 14, so both are halved to 8 and 6 and the middle column
        // is dropped. The height has room, so the top stays 10.
        graphic.Size = new(14, 60);
        Assert.Equal(["-7,20,1,30", "1,20,7,30"], Quads().Take(2));
    }

    [Fact]
    public void Tiles_roll_by_and_end_at_the_edges()
    {
        var graphic = Make(MakeSprite("tile", 40, 30));
        (graphic.Tiles, graphic.Size) = (true, new(80, 30));
        Assert.Equal(["-40,-15,0,15", "0,-15,40,15"], Quads());
        // Rolled by 50 with tiles of 40, the first tile has lost 10 pixels on its left: 30 remain,
        // then a whole one, then 10 at the edge. Its texture therefore starts at 10.
        graphic.Offset = new(-50, 0);
        Assert.Equal(["-40,-15,-10,15", "-10,-15,30,15", "30,-15,40,15"], Quads());
        Assert.Equal(10, Painter.Vertices[0].Texture.X * 256);
    }

    [Theory]
    [InlineData(FillFrom.Left, 0.25f, "-40,-40,-20,40")]
    [InlineData(FillFrom.Right, 0.25f, "20,-40,40,40")]
    [InlineData(FillFrom.Bottom, 0.75f, "-40,-40,40,20")]
    [InlineData(FillFrom.Top, 0.75f, "-40,-20,40,40")]
    [InlineData(FillFrom.Clockwise, 0.25f, "0,0,40,40")]
    [InlineData(FillFrom.Counterclockwise, 0.25f, "-40,0,0,40")]
    [InlineData(FillFrom.Clockwise, 0.5f, "0,-40,40,40")]
    [InlineData(FillFrom.Clockwise, 0.75f, "0,-40,40,40 -40,-40,0,0")]
    [InlineData(FillFrom.Left, 0f, "")]
    [InlineData(FillFrom.Left, 2f, "-40,-40,40,40")]
    public void Fillings_grow_from_their_side(FillFrom from, float amount, string expected)
    {
        Make(MakeSprite("bar")).Filling = new Filling(from, amount);
        Assert.Equal(expected, string.Join(" ", Quads()));
    }

    [Fact]
    public void A_soft_filling_pales_towards_its_edge()
    {
        Make(MakeSprite("coin")).Filling = new(FillFrom.Left, 0.5f) { Softness = 0.5f };
        Painter.Collect();
        // Takes one corner of each quad, the rightmost first. Alpha, the highest byte of the tint,
        // must rise from nearly nothing at the edge to full.
        var corners = Painter.Vertices.ToArray().Where((_, i) => i % 4 == 0).OrderByDescending(v => v.Position.X).ToArray();
        Assert.Equal(corners.OrderBy(v => v.Tint >> 24), corners);
        Assert.True(corners[0].Tint >> 24 < 20 && corners[^1].Tint >> 24 == 255);
    }

    [Fact]
    public void A_shine_passes_over_the_picture_from_left_to_right()
    {
        var graphic = Make(MakeSprite("coin"));
        var middles = new List<float>();
        foreach (var shine in (float[])[0, 0.2f, 0.5f, 0.8f, 1])
        {
            graphic.Shine = shine;
            Painter.Collect();
            // The first quad is the picture itself; what follows is the light. Its tint is zero,
            // so it adds brightness without covering anything.
            var light = Painter.Vertices[4..].ToArray();
            if (light.Length > 0) middles.Add(light.Average(v => v.Position.X));
            Assert.All(light, v => Assert.Equal(0u, v.Tint));
        }
        // Of the five values, 0 and 1 show no light, as the shine is then wholly off the picture.
        Assert.Equal(3, middles.Count);
        Assert.Equal(middles.Order(), middles);
    }
}
