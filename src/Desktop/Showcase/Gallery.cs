using LanternMarch.Engine;

namespace LanternMarch.Desktop.Showcase;

/// <summary>The pages that show what the engine can do. Each builds a scene of its own; a camera stands there already.</summary>
static class Gallery
{
    static readonly (string Name, Action Build)[] pages =
    [
        ("march", MarchPage.Build),
        ("sprites", SpritesPage.Build),
        ("particles", ParticlesPage.Build),
        ("text", TextPage.Build),
        ("widgets", WidgetsPage.Build),
        ("layout", LayoutPage.Build),
        ("field", FieldPage.Build),
        ("shop", ShopPage.Build),
        ("popup", () => PopupPage.Build(Weapon.Some())),
        ("popup_empty", () => PopupPage.Build([])),
        ("popup_long", () => PopupPage.Build(PopupPage.LongNames())),
    ];

    internal static IEnumerable<string> Names => pages.Select(p => p.Name);

    /// <summary>Shows the first page; the left and right keys turn them.</summary>
    public static void Open(WorldWindow window, World world)
    {
        var shown = 0;
        Register(world);
        world.Scenes.Load(pages[0].Name);
        window.Input.OtherKey += key =>
        {
            var step = key switch { Key.Left => -1, Key.Right => 1, _ => 0 };
            if (step == 0) return;
            shown = (shown + step + pages.Length) % pages.Length;
            world.Scenes.Load(pages[shown].Name);
        };
    }

    /// <summary>Saves each page as a picture, as it stands after two seconds.</summary>
    public static void Save(string folder)
    {
        Directory.CreateDirectory(folder);
        using var studio = new Studio();
        foreach (var name in Names)
        {
            using var world = new World(seed: 1);
            Log.Follow(world);
            Register(world);
            world.Scenes.Load(name);
            for (var i = 0; i < 120; i++) world.Step(1 / 60f);
            using var picture = studio.Take();
            using var file = File.Create(Path.Combine(folder, name + ".png"));
            picture.SaveAsPng(file, picture.Width, picture.Height);
        }
    }

    internal static void Register(World world)
    {
        foreach (var (name, build) in pages)
            world.Scenes.Register(name, () =>
            {
                new SceneObject("Camera").Add<Camera>();
                build();
            });
    }
}
