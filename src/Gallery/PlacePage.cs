
namespace LanternMarch.Gallery;

/// <summary>A team meets its foes in a place.</summary>
static class PlacePage
{
    static readonly string[] foes = ["skeleton", "demonFighter", "ghoul"];

    /// <summary>Each place in each of its looks, as "dosan_moon".</summary>
    internal static IEnumerable<(string Name, Action Build)> All =>
        from place in Place.All
        from variant in place.Variants
        select ($"{place.Name}_{variant.Name}".TrimEnd('_'), (Action)(() => Build(place, variant)));

    static void Build(Place place, PlaceVariant variant)
    {
        Scenery.Make(place, variant);
        for (var i = 0; i < 5; i++) Figures.Add(Figures.Hunters[i * 2 + 1], -1.2f - i * 1.25f, i % 3 * -0.5f - 0.7f, "idle_01");
        for (var i = 0; i < foes.Length; i++) Figures.Add(foes[i], 1.6f + i * 1.9f, i % 2 * -0.7f - 0.9f, "idle_01", isFoe: true);
    }
}
