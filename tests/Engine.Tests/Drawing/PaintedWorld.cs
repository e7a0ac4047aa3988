/*
 * Gives drawing tests a painter and short ways to ask what it would draw. Show puts a made-up
 * sprite into the world; Seen, WhereIs and Quads each collect a new picture first and then read
 * it. The painter's vertices and stretches stay those of the latest collection, so tests can look
 * at them after such a call.
 */
using System.Numerics;

namespace LanternMarch.Engine.Tests;

/// <summary>A world with a painter, and sprites made up on the spot.</summary>
public abstract class PaintedWorld : TestWorld
{
    protected static readonly TexturePage Page = new(0, "", 256, 256);

    protected Painter Painter { get; } = new();

    /// <summary>
    /// The pivot is the middle, so a sprite of 80 by 80 lies from -40 to 40 around its object.
    /// </summary>
    protected static Sprite MakeSprite(string name, float width = 80, float height = 80, TexturePage? page = null, Margins slice = default) => new()
    {
        Name = name, Page = page ?? Page, Source = new PixelRect(0, 0, (int)width, (int)height),
        Size = new(width, height), TrimSize = new(width, height), Pivot = new(width / 2, height / 2), Slice = slice,
    };

    protected static SpriteGraphic Show(string name, SceneObject? parent = null, float x = 0, float y = 0, TexturePage? page = null)
    {
        var thing = new SceneObject(name, parent) { LocalPosition = new(x, y, 0) };
        return thing.Add<SpriteGraphic>(g => g.Sprite = MakeSprite(name, page: page));
    }

    /// <summary>What the next picture shows, the rearmost first.</summary>
    protected string Seen()
    {
        Painter.Collect();
        return string.Join(" ", Painter.Seen().Select(s => s.Graphic.Shown));
    }

    protected Box WhereIs(Graphic graphic)
    {
        Painter.Collect();
        // Throws unless the graphic is seen exactly once, so a hidden one fails the test here.
        return Painter.Seen().Single(s => s.Graphic == graphic).Where;
    }

    /// <summary>The quads of the next picture, each as "left,bottom,right,top" in reference pixels.</summary>
    protected string[] Quads()
    {
        Painter.Collect();
        // Four vertices make a quad, and 80 reference pixels make a world unit. A turned quad
        // comes out as the upright box around it.
        return Painter.Vertices.ToArray().Chunk(4).Select(q => FormattableString.Invariant(
            $"{q.Min(v => v.Position.X) * 80:0.##},{q.Min(v => v.Position.Y) * 80:0.##},{q.Max(v => v.Position.X) * 80:0.##},{q.Max(v => v.Position.Y) * 80:0.##}")).ToArray();
    }
}
