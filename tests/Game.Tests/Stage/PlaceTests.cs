/*
 * Tests that the scenery of every place and variant fills the picture, and that backgrounds are
 * drawn as they should be. The constructor sets up a camera, which the tests move before they let
 * a frame pass with Play; a Painter then collects what would be drawn. Looks feeds each pair of
 * place and variant to the first two tests, so a new place is covered without further work.
 */
namespace LanternMarch.Game.Tests.Stage;

public class PlaceTests : TestWorld
{
    static readonly string[] layers = ["far", "middle", "ground", "front"];

    readonly SceneObject camera;

    public PlaceTests()
    {
        Tables.TableMan.Load(Tables.RefKind.Client);
        (camera = new SceneObject("Camera")).Add<Camera>();
    }

    public static IEnumerable<object[]> Looks =>
        from place in Place.All from variant in place.Variants select new object[] { place.Name, variant.Name };

    /// <summary>Looks for gaps between two tiles: at the start, after an hour, after a night, and where a tile ends.</summary>
    [Theory]
    [MemberData(nameof(Looks))]
    public void A_place_rolls_by_without_gaps(string name, string variant)
    {
        var scenery = Scenery.Make(Place.Get(name), Place.Get(name).Variant(variant));
        var shown = scenery.Object.Children.ToArray();
        foreach (var layer in layers)
        {
            // One layer at a time, since Quads gathers everything that is drawn and a layer behind
            // would hide a gap.
            foreach (var child in shown) child.SetActive(child.Name.StartsWith($"place/{name}_{layer}"));
            foreach (var x in new[] { 0, 12.345f, 28.25f, 4680.127f, 37440.55f })
            {
                camera.Position = new(x, 0, 0);
                Play();
                var quads = Quads();
                // The picture reaches 8 units to each side of the camera; a hundredth is allowed
                // for rounding.
                Assert.True(quads[0].Left <= x - 7.99f && quads[^1].Right >= x + 7.99f, $"{layer} ends at {x}");
                // The edges must be exactly equal. At 37440 neighbouring float values lie about
                // 0.004 apart, so two edges calculated in different ways could leave a visible
                // seam.
                Assert.All(quads.Zip(quads.Skip(1)), pair => Assert.Equal(pair.First.Right, pair.Second.Left));
            }
        }
    }

    /// <summary>The place keeps its height. Half a unit beyond each edge of the usual picture, there is still something to see.</summary>
    [Theory]
    [MemberData(nameof(Looks))]
    public void A_camera_that_dips_or_shakes_sees_no_bare_edge(string name, string variant)
    {
        Scenery.Make(Place.Get(name), Place.Get(name).Variant(variant), height: -0.4f);
        var eye = new SceneObject("Eye") { Position = new(100, -0.4f, 0) };
        // As a child of the eye the camera can be shaken by its local position alone, while the
        // eye stays level with the scenery.
        camera.SetParent(eye, keepWorld: false);
        foreach (var (x, y) in new[] { (0f, 0f), (0, 0.5f), (0, -0.5f), (0.5f, 0), (-0.5f, 0) })
        {
            camera.LocalPosition = new(x, y, 0);
            Play();
            var (painter, view) = (new Painter(), Camera.Main!.View);
            painter.Collect();
            var seen = painter.Seen().Where(s => s.Graphic.Shown.StartsWith("place/")).Select(s => s.Where).Aggregate((a, b) => a.Or(b));
            // Adding the view to what is seen must change nothing, which means that the view lies
            // within it.
            Assert.True(seen.Or(view) == seen, $"From {x}, {y} {view} shows {seen}");
        }
    }

    [Fact]
    public void Dragons_rise_over_one_stage_in_four()
    {
        var looks = Enumerable.Range(0, 2000).CountBy(_ => Place.Get("dosan").DrawLook().Name).ToDictionary();
        Assert.Equal(3, looks.Count);
        // One in four of 2000 is 500. The bounds are about four standard deviations away, so
        // chance alone hardly ever fails this.
        Assert.InRange(looks["moon"], 420, 580);
    }

    /// <summary>A player who falls back by a stage sees the same background again. The next stage has another.</summary>
    [Fact]
    public void Each_stage_has_a_view_of_its_own_and_keeps_it()
    {
        var holder = new SceneObject("Background");
        var road = Enumerable.Range(1, 12).Select(ViewOf).ToArray();
        Assert.Equal(road.Length, road.Distinct().Count());
        // Walking the road backwards must give the same views, so a view may depend on its stage
        // but not on the stages shown before.
        Assert.Equal(road.Reverse(), Enumerable.Range(1, 12).Reverse().Select(ViewOf));

        string ViewOf(int stage)
        {
            holder.DestroyChildren();
            BackgroundGenerator.In.GenerateBackground(stage, holder, "dosan");
            Play();
            // Only the far and middle layers are compared, by their pictures and by how far these
            // are shifted.
            return string.Join(' ', holder.FindAllDown<SpriteGraphic>().Where(g => g.Shown.Contains("_far_") || g.Shown.Contains("_middle"))
                .Select(g => $"{g.Shown} {g.Offset.X}"));
        }
    }

    (float Left, float Right)[] Quads()
    {
        var painter = new Painter();
        painter.Collect();
        // Four vertices make one tile, the first at its left edge and the second at its right.
        // Sorting by the left edge puts neighbours side by side, whatever the order of drawing.
        return [.. painter.Vertices.ToArray().Chunk(4).Select(q => (q[0].Position.X, q[1].Position.X)).Order()];
    }
}
