/*
 * Draws 10,000 copies of one sprite in two ways, through world objects and through a plain
 * SpriteBatch, and compares the times. Both ways share the same random places on a 1280 by 720
 * picture. Sixty turns alternate between them, and the result is the ratio of one time from each
 * sorted list.
 */
using System.Diagnostics;
using LanternMarch.Desktop;
using Microsoft.Xna.Framework.Graphics;
using Vector2 = Microsoft.Xna.Framework.Vector2;

namespace LanternMarch.Benchmark;

/// <summary>The same picture of many small sprites, from objects in a world and from the library's own batch.</summary>
static class SpriteFigure
{
    const int Sprites = 10_000;

    /// <summary>How many times as many sprites a second we draw.</summary>
    internal static double Measure(Studio studio)
    {
        using var world = new World();
        new SceneObject("Camera").Add<Camera>();
        var sprite = world.Content.Sprites.Find("fx/star/0")!;
        var random = new Random(1);
        var places = Enumerable.Range(0, Sprites).Select(_ => new Vector2(random.Next(1280), random.Next(720))).ToArray();
        // Pixels become world units, 80 to a unit, with the centre at zero and y turned upwards:
        // (1280, 0) becomes (8, 4.5).
        foreach (var place in places)
            new SceneObject("Star") { LocalPosition = new(place.X / 80 - 8, 4.5f - place.Y / 80, 0) }.Add<SpriteGraphic>(g => g.Sprite = sprite);

        using var batch = new SpriteBatch(studio.GraphicsDevice);
        var page = studio.Renderer.Pages.Get(sprite.Page);
        var source = new Microsoft.Xna.Framework.Rectangle(sprite.Source.X, sprite.Source.Y, sprite.Source.Width, sprite.Source.Height);
        var scale = sprite.TrimSize.X / sprite.Source.Width;
        // SpriteBatch takes the origin in source pixels and scales it itself, hence the division.
        var origin = (sprite.Pivot - sprite.TrimOffset) / scale;

        // In turns, so that whatever else the machine does hits both alike.
        var (ours, plain) = (new List<double>(), new List<double>());
        for (var i = 0; i < 60; i++)
        {
            ours.Add(Time(studio.Show));
            plain.Add(Time(ShowPlain));
        }
        // The 21st fastest of 60 leaves slow outliers out. Times are inverse to rates, so plain
        // goes on top: 9 ms against our 10 gives 0.9.
        return plain.Order().ElementAt(20) / ours.Order().ElementAt(20);

        void ShowPlain()
        {
            studio.GraphicsDevice.Clear(Microsoft.Xna.Framework.Color.Black);
            batch.Begin();
            foreach (var place in places)
                batch.Draw(page, place, source, Microsoft.Xna.Framework.Color.White, 0, origin, scale, SpriteEffects.None, 0);
            batch.End();
            studio.GraphicsDevice.Present();
        }
    }

    static double Time(Action action)
    {
        var watch = Stopwatch.StartNew();
        action();
        return watch.Elapsed.TotalMilliseconds;
    }
}
