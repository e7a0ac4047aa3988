using LanternMarch.Desktop;
using Microsoft.Xna.Framework;

namespace LanternMarch.Gallery;

/// <summary>
/// Saves pictures of all that the gallery shows, or only of those whose names begin with one of some words, as a window of some size shows it.
/// </summary>
sealed class Album(string folder, Point window, string[] wanted)
{
    internal static readonly Point UsualWindow = new(1280, 720);

    readonly Studio studio = new();
    int taken;

    internal void Save()
    {
        Directory.CreateDirectory(folder);
        SavePages("", SystemLanguage.English, ListIn(() => Showcase.Pages));
        SavePages("ko_", SystemLanguage.Korean, ListIn(() => ScreenPages.All));
        SavePages("place_", SystemLanguage.English, PlacePage.All);
        foreach (var figure in ContentFolder.Nearest.Skeletons.Values)
        {
            var name = "fighter_" + figure.Name;
            if (!IsWanted(name)) continue;
            using var world = Showcase.Begin();
            var (width, height) = FighterStrips.Build(figure);
            Take(name, width, height);
        }
        studio.Dispose();
        Console.WriteLine($"{taken} pictures");
    }

    /// <summary>Each page as it looks after a second.</summary>
    void SavePages(string kind, SystemLanguage language, IEnumerable<(string Name, Action Build)> pages)
    {
        foreach (var (name, build) in pages)
        {
            if (!IsWanted(kind + name)) continue;
            using var world = Showcase.Begin(language);
            Engine.Screen.Size = new(window.X, window.Y);
            world.Scenes.Register(name, () => Showcase.Show(build));
            world.Scenes.Load(name);
            for (var i = 0; i < 60; i++) world.Step(1 / 60f);
            Take(kind + name, window.X, window.Y);
        }
    }

    /// <summary>Only a running game knows which screens there are.</summary>
    static (string Name, Action Build)[] ListIn(Func<IEnumerable<(string Name, Action Build)>> pages)
    {
        using var world = Showcase.Begin();
        return [.. pages()];
    }

    bool IsWanted(string name) => wanted.Length == 0 || wanted.Any(word => name.StartsWith(word, StringComparison.Ordinal));

    void Take(string name, int width, int height)
    {
        using var picture = studio.Take(width, height);
        using var file = File.Create(Path.Combine(folder, name + ".png"));
        picture.SaveAsPng(file, width, height);
        taken++;
    }
}
