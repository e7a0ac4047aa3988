using System.Numerics;

namespace LanternMarch.Desktop.Tests;

public class PictureTests
{
    const string Ink = "#14121B", White = "#FFFFFF", Red = "#FF0000", Green = "#00FF00", Blue = "#0000FF";

    /// <summary>A picture of 40 by 40: red corners of 10, green edges, a blue middle.</summary>
    static Sprite MakeFrame()
    {
        var page = new LivePage(0, 40, 40) { Version = 1 };
        for (var i = 0; i < 1600; i++)
        {
            var outside = (i % 40 is < 10 or >= 30 ? 1 : 0) + (i / 40 is < 10 or >= 30 ? 1 : 0);
            page.Pixels[i * 4 + (2 - outside)] = page.Pixels[i * 4 + 3] = 255;
        }
        return new Sprite
        {
            Name = "frame", Page = page, Source = new(0, 0, 40, 40), Size = new(40), TrimSize = new(40), Pivot = new(20), Slice = new(10, 10, 10, 10),
        };
    }

    static SpriteGraphic Show(float x, float y, Action<SpriteGraphic> setUp) =>
        new SceneObject("it") { LocalPosition = new Vector3(x, y, 0) }.Add<SpriteGraphic>(g => { g.Sprite = MakeFrame(); setUp(g); });

    [ScreenFact]
    public void Margins_keep_their_size_on_the_screen() => DrawingThread.Run((_, studio) =>
    {
        new SceneObject("camera").Add<Camera>();
        Show(0, 0, g => g.Size = new(400, 200));
        var at = studio.TakeColours();
        Assert.Equal([Ink, Red, Red, Green, Green, Red, Ink], new[] { 438, 441, 448, 452, 828, 832, 842 }.Select(x => at(x, 262)));
        Assert.Equal([Green, Blue, Green], new[] { 265, 360, 455 }.Select(y => at(640, y)));
    });

    [ScreenFact]
    public void Looks_reach_the_screen_as_they_are_meant() => DrawingThread.Run((_, studio) =>
    {
        new SceneObject("camera").Add<Camera>(c => c.Background = new Colour(0, 0, 1));
        Look[] looks = [default, new(Grey: 1), new(Fill: Colour.White), new(Blend.Additive)];
        for (var i = 0; i < looks.Length; i++) Show(i, 0, g => g.Look = looks[i]);
        Show(4, 0, g => g.Colour = Colour.White.WithAlpha(0.5f));
        var at = studio.TakeColours();
        // Each one's green edge, over blue.
        Assert.Equal([Green, "#969696", White, "#00FFFF", "#008080"], Enumerable.Range(0, 5).Select(i => at(640 + 80 * i, 344)), Near);
    });

    /// <summary>Two pictures as one figure, of which the front one covers half of the other.</summary>
    sealed class Pair : Graphic
    {
        internal Look Look { get; set; }

        protected override void Paint(Painter painter)
        {
            var start = painter.BeginFigure();
            foreach (var x in new[] { 0, 0.25f })
                painter.Add(MakeFrame(), Matrix3x2.CreateScale(1 / 80f) * Matrix3x2.CreateTranslation(x, 0) * Object.WorldMatrix, Colour.White, default);
            Assert.True(painter.EndFigure(start, Colour, Look));
        }
    }

    [ScreenFact]
    public void A_figure_fades_and_glows_as_one() => DrawingThread.Run((_, studio) =>
    {
        new SceneObject("camera").Add<Camera>(c => c.Background = new Colour(0, 0, 0));
        var pale = new SceneObject("pale").Add<Opacity>(o => o.Value = 0.5f).Object;
        new SceneObject("faded", pale).Add<Pair>().Colour = Colour.White.WithAlpha(0.5f);
        new SceneObject("glowing") { LocalPosition = new(2, 0, 0) }.Add<Pair>(p => p.Look = new Look(Blend.Additive));
        var at = studio.TakeColours();
        // Edge and middle of the one behind, then of the front one.
        Assert.Equal(["#004000", "#000040", "#004000", "#000040"], new[] { 625, 635, 645, 655 }.Select(x => at(x, 360)), Near);
        Assert.Equal([Green, Blue, Green, Blue], new[] { 785, 795, 805, 815 }.Select(x => at(x, 360)), Near);
    });

    [ScreenFact]
    public void The_next_scene_can_come_out_of_the_last() => DrawingThread.Run((world, studio) =>
    {
        var camera = new SceneObject("camera").Add<Camera>();
        var old = Show(0, 0, g => g.Size = new(400, 200));
        var sheet = new SceneObject("sheet").Add<Canvas>(c => c.Layer = "UI_0");
        var keeper = new SceneObject("keeper", sheet.Object).Add<Afterimage>();
        var image = keeper.Object.Add<Image>(i => i.Sprite = Afterimage.Sprite).Fill();
        image.SetAlpha(0);
        // What lies above the afterimage isn't kept, and the camera's move doesn't shift it.
        new SceneObject("above", sheet.Object).Add<Image>().Size(20, 20).At(Align.Centre, 0, 40);
        Assert.Equal([Blue, White], At(studio.TakeColours()));

        keeper.Keep();
        old.Object.Destroy();
        camera.Object.Position = new Vector3(30, 0, 0);
        image.SetAlpha(0.5f);
        world.Step(1 / 60f);
        Assert.Equal(["#0A0988", White], At(studio.TakeColours()), Near);
        image.SetAlpha(1);
        Assert.Equal([Blue, White], At(studio.TakeColours()));

        static string[] At(Func<int, int, string> picture) => [picture(640, 360), picture(640, 320)];
    });

    [ScreenFact]
    public void A_figure_that_begins_to_fade_stays_as_sharp_as_it_was() => DrawingThread.Run((world, studio) =>
    {
        new SceneObject("camera") { LocalPosition = new(0.123f, 0.377f, 0) }.Add<Camera>();
        var figure = new SceneObject("figure") { LocalPosition = new(0.531f, -1.013f, 0) }
            .Add<SkeletonAnimation>(f => f.Skeleton = world.Content.Skeletons["darkKnight"]);
        foreach (var (width, height) in new[] { (1280, 720), (1366, 768), (1281, 701) })
        {
            figure.Colour = Colour.White;
            var solid = studio.TakeColours(width, height);
            figure.Colour = Colour.White.WithAlpha(0.999f);
            var fading = studio.TakeColours(width, height);
            for (var x = width / 2; x < width * 5 / 8; x++)
                for (var y = height / 2; y < height * 3 / 4; y++) Assert.Equal(solid(x, y), fading(x, y), Near);
        }
    });

    static bool Near(string a, string b) => Colour.Hex(a) is var x && Colour.Hex(b) is var y
        && Math.Abs(x.R - y.R) + Math.Abs(x.G - y.G) + Math.Abs(x.B - y.B) < 0.02f;

    sealed class Window : Component, IPaintScope
    {
        public void Enter(Painter painter) => painter.State.Clip = Box.Around(Vector2.Zero, Vector2.One);
    }

    [ScreenFact]
    public void A_clip_cuts_turned_sprites_too_in_a_window_of_any_shape() => DrawingThread.Run((_, studio) =>
    {
        new SceneObject("camera").Add<Camera>();
        var graphic = Show(0, 0, g => g.Size = new(400, 400));
        graphic.Object.Add<Window>();
        graphic.Object.LocalRotation = 30;
        foreach (var (width, height, half) in new[] { (1280, 720, 40), (640, 720, 20), (1280, 360, 20) })
        {
            var at = studio.TakeColours(width, height);
            int[] steps = [-half - 2, -half + 1, half - 2, half + 1];
            Assert.Equal([Ink, Blue, Blue, Ink], steps.Select(x => at(width / 2 + x, height / 2)));
            Assert.Equal([Ink, Blue, Blue, Ink], steps.Select(y => at(width / 2, height / 2 + y)));
        }
    });

    [ScreenFact]
    public void What_leaves_the_view_does_not_show_beside_it() => DrawingThread.Run((_, studio) =>
    {
        new SceneObject("camera").Add<Camera>();
        Show(0, 0, g => g.Size = new(3000, 3000));
        var at = studio.TakeColours(1280, 1000);
        Assert.Equal([Ink, Blue, Blue, Ink], new[] { 138, 141, 858, 861 }.Select(y => at(640, y)));
    });
}
