using LanternMarch.Desktop;

namespace LanternMarch.Gallery;

/// <summary>Films a fight as a row of pictures, to look at frame by frame.</summary>
static class Film
{
    /// <summary>Times are in seconds; every is the time from one picture to the next.</summary>
    internal static void Save(string folder, string kind, float speed, float from, float to, float every, params string[] hunters)
    {
        Directory.CreateDirectory(folder);
        using var studio = new Studio();
        using var world = Showcase.Begin();
        world.Scenes.Register(kind, () => Showcase.Show(() => FightPage.Build(kind, speed, hunters)));
        world.Scenes.Load(kind);
        var frame = 0;
        for (var next = from; next <= to + 0.001f; next += every)
        {
            for (; frame < next * 60 - 0.01f; frame++) world.Step(1 / 60f);
            using var picture = studio.Take();
            using var file = File.Create(Path.Combine(folder, $"{kind.Replace(' ', '_')}_{(int)MathF.Round(next * 1000):D6}.png"));
            picture.SaveAsPng(file, 1280, 720);
        }
    }
}
